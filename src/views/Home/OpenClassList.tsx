/*
 * Lists free classes, filtered by an exam category and a time type that the student picks from two
 * tabs in the header. The two choices are state of the screen and also the dependencies of the
 * paged list, so a new choice loads the list anew. A third state says which of the two option
 * panels is open, if any. Both panels are drawn by Options over the list, which stays mounted
 * beneath them.
 */
import {useState} from 'react';
import {Pressable, ScrollView, StyleSheet, Text, View} from 'react-native';

import {createStyles} from '../../components/createStyles';
import {Page} from '../../components/Page';
import {shades} from '../../components/shades';
import Touchable from '../../components/Touchable';
import {useBackKey} from '../../hooks/useBackKey';
import {usePagedList} from '../../hooks/usePagedList';
import {useParams} from '../../hooks/useParams';
import {freeListApi} from '../../services/publicLiveApi';
import {useCategories} from './category';
import {LivePages} from './LivePages';
import {ReserveButton} from './ReserveButton';

/**
 * The position serves as the id, so '直播中' is 2. The request sends this number as `timeType` and
 * the tab finds its title by `times[timeType]`, so the order of the names must not change.
 */
const times = ['全部时间段', '预告中', '直播中', '直播回放'].map((name, id) => ({id, name}));
/**
 * Stands first among the categories and is the fallback for an unknown one; its id 0 also goes to
 * the request as `examId`.
 */
const all = {id: 0, name: '全部品类', simpleName: '全部'};

/** Free classes for everybody, by exam and time. */
export default function OpenClassList() {
  const styles = useStyles();
  const {examID} = useParams<'OpenClassList'>();
  const categories = [all, ...useCategories()];
  // A missing or unreadable exam id becomes NaN, which `||` turns into 0, the entry for all
  // categories.
  const [chosen, setChosen] = useState(Number(examID) || all.id);
  const [timeType, setTimeType] = useState(0);
  const [open, setOpen] = useState<'category' | 'time'>();
  // A link may name an exam that the school no longer has.
  const category = categories.find(({id}) => id === chosen) ?? all;
  // The request takes the id of the category that was found, not `chosen`. With `chosen` 99 and no
  // such category, title and request both fall back to 0; since `chosen` keeps its 99, the exam
  // applies as soon as its category is in the list.
  const examId = category.id;
  const list = usePagedList(
    (page) => freeListApi.freeList({strTime: '', endTime: '', examId, pageSize: 6, page, timeType}),
    [examId, timeType],
  );

  const close = () => setOpen(undefined);
  // One state holds the open panel, so two can't be open at once: a tap on the open tab closes it,
  // a tap on the other tab switches over directly.
  const toggle = (panel: typeof open) => setOpen(open === panel ? undefined : panel);
  // While a panel is open, the back key closes it; returning true marks the key as handled, so the
  // screen is not left as well.
  useBackKey(() => {
    close();
    return true;
  }, open !== undefined);
  // `as const` keeps the panel names as literal types, which `toggle` needs.
  const tabs = [
    {panel: 'category', title: category.name},
    {panel: 'time', title: times[timeType]?.name},
  ] as const;
  return (
    <Page
      isFixed
      header={{
        middleComponent: () => (
          <View style={styles.tabs}>
            {tabs.map(({panel, title}) => (
              <Touchable key={panel} aria-expanded={open === panel} style={styles.tab} onPress={() => toggle(panel)}>
                <Text numberOfLines={1} style={[styles.title, open === panel && styles.open]}>
                  {title}
                </Text>
                <View style={[styles.triangle, open === panel && styles.turned]} />
              </Touchable>
            ))}
          </View>
        ),
        rightComponent: <ReserveButton />,
      }}
    >
      <LivePages list={list} categoryList={categories} empty="暂无公开课" />
      {open === 'category' && <Options options={categories} chosen={examId} onChoose={setChosen} onClose={close} />}
      {open === 'time' && <Options options={times} chosen={timeType} onChoose={setTimeType} onClose={close} />}
    </Page>
  );
}

interface OptionsProps {
  options: readonly {id: number; name: string}[];
  chosen: number;
  onChoose: (id: number) => void;
  onClose: () => void;
}

/** Hangs under the header until the student has chosen. */
function Options({options, chosen, onChoose, onClose}: OptionsProps) {
  // The panel grows with its options up to 60% of the height and scrolls beyond that. The dimmed
  // area takes the rest, so there is always room to tap for closing.
  const styles = useStyles();
  return (
    <View style={StyleSheet.absoluteFill}>
      <ScrollView style={styles.panel} contentContainerStyle={styles.options}>
        {options.map(({id, name}) => (
          <Touchable
            key={id}
            role="radio"
            aria-checked={id === chosen}
            style={[styles.option, id === chosen && styles.chosen]}
            onPress={() => {
              // Picking the option that is already chosen leaves the state as it is, so the panel
              // closes without a new request.
              onChoose(id);
              onClose();
            }}
          >
            <Text numberOfLines={1} style={[styles.optionText, id === chosen && styles.chosenText]}>
              {name}
            </Text>
          </Touchable>
        ))}
      </ScrollView>
      <Pressable role="button" aria-label="关闭筛选" style={styles.dim} onPress={onClose} />
    </View>
  );
}

/**
 * The triangle is a view without content, built from its borders: 4 + 4 wide and 5 high, pointing
 * down, and turned by 180 degrees while its panel is open.
 */
const useStyles = createStyles({
  tabs: {flexDirection: 'row', justifyContent: 'center', gap: 8},
  tab: {flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 5, maxWidth: 124, height: 44},
  title: {flexShrink: 1, fontSize: 15, fontWeight: '500', color: shades.text},
  open: {color: shades.accentText},
  triangle: {borderTopWidth: 5, borderLeftWidth: 4, borderRightWidth: 4, borderLeftColor: 'transparent', borderRightColor: 'transparent', borderTopColor: '#B0B6C0'},
  turned: {transform: [{rotate: '180deg'}]},
  panel: {flexGrow: 0, maxHeight: '60%', backgroundColor: shades.surface},
  options: {flexDirection: 'row', flexWrap: 'wrap', gap: 10, padding: 15},
  option: {alignItems: 'center', justifyContent: 'center', width: 108, height: 40, paddingHorizontal: 6, borderWidth: StyleSheet.hairlineWidth, borderRadius: 6, borderColor: shades.border},
  chosen: {borderColor: shades.accent, backgroundColor: shades.accent},
  optionText: {fontSize: 14, color: shades.softText},
  chosenText: {color: 'white'},
  dim: {flex: 1, backgroundColor: '#00000080'},
});
