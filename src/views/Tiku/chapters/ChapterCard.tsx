/*
 * Draws a chapter and, while it is unfolded, its sections in the same card. The card holds no
 * state of its own: it reads what is unfolded, checked and loaded from the shared cards store, and
 * sends toggles and checks back to it. Presses to practise go up to the caller with their kind and
 * id.
 */
import {useWindowDimensions, View, type StyleProp, type ViewStyle} from 'react-native';

import {Card} from '../../../components/Card';
import DashLine from '../../../components/DashLine';
import {PageLoading} from '../../../components/PageLoading';
import type {ChapterEntry} from '../../../services/tikuRecords';
import {useStore} from '../../../utils/Store';
import type {ChapterCards} from './ChapterCards';
import {ChapterItem} from './ChapterItem';

interface Props {
  scene: 'Normal' | 'Cleanup';
  data: ChapterEntry;
  /** Knows what is unfolded and chosen. */
  cards: ChapterCards;
  style?: StyleProp<ViewStyle>;
  /**
   * Says which kind the id belongs to, since chapters and sections come through the same callback.
   */
  handleDoExercise: (kind: 'Chapter' | 'Section', id: number) => void;
}

/** A chapter that unfolds into its sections. */
export function ChapterCard({scene, data, cards, style, handleDoExercise}: Props) {
  const {id} = data;
  // Looked up by id, so the state outlives a card that the list unmounts while scrolling.
  const isUnfolded = useStore(cards, ({unfolded}) => unfolded.includes(id));
  const isChecked = useStore(cards, ({checkedChapters}) => checkedChapters.includes(id));
  return (
    <Card style={[{padding: 0}, style]}>
      <ChapterItem
        scene={scene}
        data={data}
        toggle={isUnfolded}
        isChecked={isChecked}
        handleToggle={() => void cards.toggle(data)}
        handleChange={(_, checked) => void cards.checkChapter(id, checked)}
        handleDoExercise={() => handleDoExercise('Chapter', id)}
      />
      {isUnfolded && <Sections scene={scene} chapterID={id} cards={cards} handleDoExercise={handleDoExercise} />}
    </Card>
  );
}

function Sections({scene, chapterID, cards, handleDoExercise}: Omit<Props, 'data'> & {chapterID: number}) {
  const {width} = useWindowDimensions();
  const sections = useStore(cards, (state) => state.sections[chapterID]);
  const checkedSections = useStore(cards, (state) => state.checkedSections);
  // No entry means that the sections haven't arrived yet. An empty array is a result and gets past
  // this line, to draw nothing.
  if (!sections) return <PageLoading />;
  // Drops a section only when both numbers are 0 or missing: 0 of 5 stays, and so does one with
  // finished questions but no total.
  const shown = sections.filter(({finishQuestion, totalQuestion}) => finishQuestion || totalQuestion);
  // The comparison yields false for an empty list, which React skips; a bare length would yield 0,
  // which React Native can't draw outside a Text. The line's width takes off 58, equal to the
  // list's side padding in Chapter (2 × 15) plus its own margins (2 × 14), so a window of 390
  // gives 332.
  return (
    shown.length > 0 && (
      <View style={{paddingBottom: 6, overflow: 'hidden'}}>
        <DashLine sWidth={width - 58} style={{marginHorizontal: 14, marginBottom: 6}} />
        {shown.map((section) => (
          <ChapterItem
            key={section.id}
            type="Section"
            scene={scene}
            data={section}
            isChecked={checkedSections.includes(section.id)}
            handleChange={(id, isChecked) => cards.checkSection(chapterID, id, isChecked)}
            handleDoExercise={(id) => handleDoExercise('Section', id)}
          />
        ))}
      </View>
    )
  );
}
