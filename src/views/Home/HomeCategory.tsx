/*
 * Lets the student pick an exam category and goes back once the choice is kept. The layout follows
 * the number of root categories in the store: none gives a retry, one a column of pills, several a
 * column of roots beside the children of the opened one. Both lists hand the tapped category to
 * the same choose function.
 */
import {useState} from 'react';
import {ScrollView, Text, View} from 'react-native';

import {createStyles, shade} from '../../components/createStyles';
import Icon from '../../components/Icon';
import NoNetwork from '../../components/NoNetwork';
import {shades} from '../../components/shades';
import Touchable from '../../components/Touchable';
import {useApp, useAppDispatch} from '../../hooks/useApp';
import {useRequest} from '../../hooks/useRequest';
import {useStatusBar} from '../../hooks/useStatusBar';
import type {ExamCategory} from '../../models/app/types';
import {goBack} from '../../navigation';
import {fromHere} from '../../navigation/fromHere';
import {marginTop} from '../../utils/device/statusBarRoom';
import {harmless} from '../../utils/harmless';
import {Storage} from '../../utils/storage/Storage';
import {categoryStore} from '../../utils/storage/stores';
import {useChooseCategory} from './category';

/** Asks for the exam that the student prepares for. */
export default function HomeCategory() {
  const styles = useStyles();
  const dispatch = useAppDispatch();
  const roots = useApp((app) => app.category);
  // The function below calls fromHere() at the tap itself and not when saving is done, so the way
  // back is fixed while this screen is in front. A failed save goes to harmless and skips goBack.
  const chooseCategory = useChooseCategory();
  useStatusBar();

  // What can't be kept was not chosen: the screen stays.
  const choose = (category: ExamCategory) => chooseCategory(category).then(fromHere().goBack, harmless);
  // The three cases exclude each other. A retry that succeeds needs no further step here: once
  // roots are in the store, the screen draws one of the lists.
  return (
    <View style={styles.page}>
      <View style={styles.header}>
        <Touchable aria-label="关闭" style={styles.close} onPress={goBack}>
          <Icon type="EvilIcons" name="close" style={styles.cross} />
        </Touchable>
      </View>
      <View style={styles.body}>
        {roots.length === 0 && <NoNetwork retry={() => void dispatch({type: 'app/getCategory'}).catch(harmless)} />}
        {roots.length === 1 && <OneColumn root={roots[0]!} onChoose={choose} />}
        {roots.length > 1 && <TwoColumns roots={roots} onChoose={choose} />}
      </View>
    </View>
  );
}

function OneColumn({root, onChoose}: {root: ExamCategory; onChoose: (category: ExamCategory) => unknown}) {
  const styles = useStyles();
  const {data: kept} = useRequest(() => categoryStore.get(), [], {quiet: true});
  const [tapped, setTapped] = useState<number>();
  // The tap of this visit wins over what was stored. Until the store has answered, or if it holds
  // nothing, the 0 leaves the pills unmarked unless a category has that id.
  const chosen = tapped ?? (kept ? kept.id : 0);
  return (
    <ScrollView contentContainerStyle={styles.column}>
      <Text style={styles.wish}># 请君先选一个目标，祝君考运昌荣 #</Text>
      {(root.children ?? []).map((category) => (
        <Touchable
          key={category.id}
          role="radio"
          aria-checked={category.id === chosen}
          style={[styles.pill, category.id === chosen && styles.chosenPill]}
          onPress={() => {
            // Marked before saving starts, so the pill answers at once.
            setTapped(category.id);
            void onChoose(category);
          }}
        >
          <Text style={[styles.pillText, category.id === chosen && styles.chosenText]}>{category.name}</Text>
        </Touchable>
      ))}
    </ScrollView>
  );
}

/** What was chosen among several roots: the root's place, and the category. */
interface KeptChoice {
  /**
   * The place of the root in the list, counted from 0, not its id.
   */
  selectId?: number;
  /**
   * The id of the chosen category, not a place.
   */
  secondId?: number;
  item?: ExamCategory;
}
/**
 * The storage key under which TwoColumns reads and writes; with another one, choices kept earlier
 * would no longer be found.
 */
const KEY = 'category';

function TwoColumns({roots, onChoose}: {roots: ExamCategory[]; onChoose: (category: ExamCategory) => unknown}) {
  const styles = useStyles();
  // The inner {} stands for nothing stored, the default for an answer that is still on its way.
  // Either way the fields below can be read.
  const {data: kept = {}} = useRequest(async () => (await Storage.get<KeptChoice>(KEY)) ?? {}, [], {quiet: true});
  const [opened, setOpened] = useState<number>();
  // Uses ?? because 0 is a real place: with 2 stored and the first root tapped, opened is 0 and
  // must win. Without either, the first root is open.
  const selectId = opened ?? kept.selectId ?? 0;
  // Without a stored id this is NaN, which equals no id, so no cell is marked.
  const secondId = Number(kept.secondId);
  // The place and id are written first, because onChoose leads away from the screen. If this write
  // fails the choice still goes on; only the mark for the next visit is lost.
  const choose = async (item: ExamCategory) => {
    await Storage.set(KEY, {selectId, secondId: item.id, item}).catch(harmless);
    await onChoose(item);
  };
  // Roots are compared by place and children by id, so the stored mark shows only under a root
  // that contains that category. A stored place beyond the end of the list gives an empty right
  // column.
  return (
    <View style={styles.columns}>
      <ScrollView style={styles.left}>
        {roots.map(({id, name}, place) => (
          <Touchable key={id} role="radio" aria-checked={place === selectId} style={[styles.root, place === selectId && styles.chosenCell]} onPress={() => setOpened(place)}>
            <Text style={[styles.cellText, place === selectId && styles.chosenText]}>{name}</Text>
          </Touchable>
        ))}
      </ScrollView>
      <ScrollView style={styles.right}>
        {(roots[selectId]?.children ?? []).map((category) => (
          <Touchable
            key={category.id}
            role="radio"
            aria-checked={category.id === secondId}
            style={[styles.cell, category.id === secondId && styles.chosenCell]}
            onPress={() => void choose(category)}
          >
            <Text style={[styles.cellText, category.id === secondId && styles.chosenText]}>{category.name}</Text>
          </Touchable>
        ))}
      </ScrollView>
    </View>
  );
}

/**
 * Shared by all three components. The chosen styles stand last in their arrays, so their colours
 * override the plain ones.
 */
const useStyles = createStyles({
  page: {flex: 1, paddingTop: marginTop, backgroundColor: shades.surface},
  body: {flex: 1},
  header: {height: 48, borderBottomWidth: 1, borderColor: shades.line},
  close: {alignItems: 'center', justifyContent: 'center', width: 52, height: 48},
  cross: {fontSize: 30, color: shades.accentText},
  column: {gap: 15, padding: 24},
  wish: {marginBottom: 9, fontSize: 15, lineHeight: 22, textAlign: 'center', color: shade('#3A7683', '#8FB4FF')},
  pill: {alignItems: 'center', justifyContent: 'center', height: 50, borderRadius: 25, backgroundColor: shades.inset},
  chosenPill: {backgroundColor: shades.accent},
  pillText: {fontSize: 18, color: shades.softText},
  chosenText: {color: 'white'},
  columns: {flex: 1, flexDirection: 'row'},
  left: {flexGrow: 0, width: 115, backgroundColor: shades.inset},
  right: {flex: 1},
  root: {justifyContent: 'center', height: 70, paddingHorizontal: 12},
  cell: {justifyContent: 'center', height: 52, paddingHorizontal: 16},
  chosenCell: {backgroundColor: shades.accent},
  cellText: {fontSize: 15, color: shades.text},
});
