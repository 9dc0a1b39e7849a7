import {useContext, type ComponentRef, type Ref} from 'react';
import {ScrollView, Text, View, type ScrollViewProps} from 'react-native';

import {createStyles, shade} from '../../../../components/createStyles';
import {shades} from '../../../../components/shades';
import {QuestionTypeEnum, QuestionTypeString} from '../../../../services/questionEnums';
import {getUserAnswerCorrect} from '../engine/questionUtils';
import {QuestionBody} from '../parts';
import {QuestionContext, type RendererProps} from '../renderer';
import type {Question, QuestionOption} from '../types';
import {useSheetHeight} from './useSheetHeight';

interface SubQuestionProps extends Pick<RendererProps, 'handleDiscussionRef' | 'onLayoutCallback'> {
  subQuestions: Question[];
  /** The parent shows its analysis. */
  isAnalysisMode: boolean;
  /** With the whole new list and the place of the one that was answered. Records are replaced, never written to. */
  handleAnswer: (subQuestions: Question[], subIndex: number) => void;
  /** false while the sheet is dragged: the page must not turn. */
  handleScrollEnable: (isEnabled: boolean) => void;
  /** The list inside: the page scrolls it to the top when it is left. */
  listRef?: Ref<ComponentRef<typeof ScrollView>>;
  /** Of the list inside: the page decides by it whether the comment bar shows. */
  scrolling?: ScrollViewProps;
}

/** The sub-questions below the case. It stands in the page's column, between the case and the bottom tools. */
export default function SubQuestion({handleScrollEnable, listRef, scrolling, ...list}: SubQuestionProps) {
  const styles = useStyles();
  const {height, handle} = useSheetHeight((isDragged) => handleScrollEnable(!isDragged));
  return (
    <View style={[styles.sheet, {height}]}>
      <View {...handle} role="separator" aria-label="拖动调整高度" style={styles.handle}>
        <View style={styles.grip} />
      </View>
      <ScrollView
        ref={listRef}
        scrollEventThrottle={4}
        {...scrolling}
        keyboardShouldPersistTaps="handled"
        automaticallyAdjustKeyboardInsets
        showsVerticalScrollIndicator={false}
      >
        <SubQuestions {...list} />
      </ScrollView>
    </View>
  );
}

interface ListProps extends Pick<SubQuestionProps, 'subQuestions' | 'handleDiscussionRef' | 'onLayoutCallback'>, Pick<RendererProps, 'isDetail'> {
  handleAnswer?: SubQuestionProps['handleAnswer'];
}

/** The sub-questions one after the other, without the sheet. */
export function SubQuestions({subQuestions, handleAnswer, ...more}: ListProps) {
  const styles = useStyles();
  const collect = (id: number, answers: QuestionOption[]) =>
    handleAnswer?.(
      subQuestions.map((sub) => (sub.id === id ? {...sub, answers, isDone: 1} : sub)),
      Math.max(0, subQuestions.findIndex((sub) => sub.id === id)),
    );
  return subQuestions.map((sub, index) => (
    <View key={sub.id}>
      <Band sub={sub} index={index} count={subQuestions.length} isDetail={more.isDetail} />
      <View style={styles.body}>
        <QuestionBody {...more} question={sub} isComprehensive handleAnswer={collect} />
      </View>
    </View>
  ));
}

/** A sub-question's title. Once the analysis shows, its colour tells right from wrong. */
function Band({sub, index, count, isDetail}: {sub: Question; index: number; count: number; isDetail?: boolean}) {
  const styles = useStyles();
  const {allAnalysisMode} = useContext(QuestionContext);
  const look = !isDetail && (sub.isAnalysisMode || allAnalysisMode) ? bandOf(sub) : 'plain';
  const type = QuestionTypeString[sub.questTypeID] ?? '';
  return <Text style={[styles.band, styles[look]]}>{`第 ${index + 1} 小题  ${type}  ${index + 1}/${count}`}</Text>;
}

const bandOf = (sub: Question) => {
  if (sub.questTypeID === QuestionTypeEnum.ShortAnswer || sub.questTypeID === QuestionTypeEnum.Journalizing) return 'reference';
  return getUserAnswerCorrect(sub) === 'right' ? 'right' : 'wrong';
};

const useStyles = createStyles({
  sheet: {
    flexShrink: 1,
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    backgroundColor: shades.panel,
    boxShadow: shade('0 -4px 16px #2F55A81F', '0 -4px 16px #00000066'),
  },
  handle: {alignItems: 'center', justifyContent: 'center', height: 28, cursor: 'pointer'},
  grip: {width: 40, height: 5, borderRadius: 3, backgroundColor: shades.border},
  band: {paddingVertical: 8, paddingHorizontal: 15, fontSize: 14, lineHeight: 20, fontWeight: '600'},
  plain: {color: shades.accentText, backgroundColor: shade('transparent', '#323232')},
  reference: {color: shades.accentText, backgroundColor: shade('#F0F4FF', '#323232')},
  right: {color: shade('#2C8B4C', '#D1D1D1'), backgroundColor: shade('#E7F9ED', '#3F652F')},
  wrong: {color: shade('#F75345', '#D1D1D1'), backgroundColor: shade('#FFF5F4', '#71413B')},
  body: {paddingTop: 10, paddingBottom: 24, paddingHorizontal: 15},
});
