/*
 * Lists what the student owns in up to three groups and passes a tapped row to the tab, which
 * makes the choice. Everything shown comes from the tab's store, so a new list or a failed reading
 * renders the menu again. Waiting, failure and emptiness are left to `MenuPanel`, which gets
 * `listing` and `isEmpty` for it.
 */
import {Image, Text, View} from 'react-native';

import {createStyles, shade} from '../../../components/createStyles';
import {shades} from '../../../components/shades';
import Touchable from '../../../components/Touchable';
import ImageRes from '../../../image/ImageRes';
import {useStore} from '../../../utils/Store';
import type {ClassTab, DrawerItem} from './ClassTab';
import {isNew} from './drawerClasses';
import {MenuPanel} from './MenuPanel';

/**
 * The keys are the `type` of the rows, from which each group takes its heading.
 */
const titles = {class: '系统班级', course: '单项课程', tiku: '单项题库'};

/** The drawer of the tabs by class: classes, single courses and single question banks. */
export function StudyProductMenu({tab, classID}: {tab: ClassTab; classID?: number}) {
  const styles = useStyles();
  const {studyClass, studyCourse, studyTiku, title, listing} = useStore(tab, (state) => state);
  // Sets the order of the groups. The `type` beside each item lets later code tell a class from a
  // course or question bank.
  const groups: DrawerItem[][] = [
    studyClass.map((item) => ({type: 'class', item})),
    studyCourse.map((item) => ({type: 'course', item})),
    studyTiku.map((item) => ({type: 'tiku', item})),
  ];
  const filled = groups.filter(({length}) => length > 0);
  // An empty list proves nothing while it is still loading or after it failed; it counts once a
  // reading has ended without error.
  const ownsNothing = filled.length === 0 && !listing.loading && !listing.error;
  // Closing is offered when there is a title to go back to and the student isn't known to own
  // nothing. A row is chosen by type and id together, as a course could carry the same number as
  // the class. For the keys the id is enough, because each group holds one type.
  return (
    <MenuPanel
      title="选择要学习的产品"
      onClose={title && !ownsNothing ? tab.closeMenu : undefined}
      listing={listing}
      onRetry={tab.toggleMenu}
      isEmpty={filled.length === 0}
    >
      {filled.map((rows) => (
        <View key={rows[0]?.type} role="radiogroup" style={styles.group}>
          <Text role="heading" style={styles.title}>
            {rows[0] && titles[rows[0].type]}
          </Text>
          {rows.map((row) => (
            <ProductRow key={row.item.id} row={row} isChosen={row.type === 'class' && row.item.id === classID} onPress={() => tab.categoryClicked(row)} />
          ))}
        </View>
      ))}
    </MenuPanel>
  );
}

function ProductRow({row: {type, item}, isChosen, onPress}: {row: DrawerItem; isChosen: boolean; onPress: () => void}) {
  const styles = useStyles();
  // VIP mark, ended look and "新" belong to classes; for other rows this is undefined and all three
  // drop out. An ended class never shows "新", even if `isNew` would agree.
  const own = type === 'class' ? item : undefined;
  return (
    <Touchable
      role="radio"
      aria-checked={isChosen}
      style={[styles.row, own?.isBottom && styles.endedRow, isChosen && styles.chosen]}
      onPress={onPress}
    >
      {own?.manageModule === 1 && <Image aria-label="VIP" source={ImageRes.studyVipIcon} style={styles.vip} />}
      <Text numberOfLines={2} style={[styles.name, own?.isBottom && styles.ended]}>
        {item.title}
      </Text>
      {own && !own.isBottom && isNew(own) && <Text style={styles.fresh}>新</Text>}
    </Touchable>
  );
}

/**
 * The row has a transparent border from the start, so choosing it changes a colour and doesn't
 * shift the text by a point.
 */
const useStyles = createStyles({
  group: {gap: 12, marginBottom: 6},
  title: {fontSize: 15, fontWeight: '500', color: shades.softText},
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 60,
    paddingVertical: 10,
    paddingHorizontal: 14,
    borderWidth: 1,
    borderColor: 'transparent',
    borderRadius: 10,
    backgroundColor: shades.surface,
  },
  endedRow: {backgroundColor: shade('#EBEEF4', '#2A2A2A')},
  chosen: {borderColor: shade('#9DBDFF', '#7A7A7A')},
  vip: {width: 34, height: 16},
  name: {flex: 1, fontSize: 14, lineHeight: 20, color: shades.text},
  ended: {color: shades.quietText},
  fresh: {
    width: 22,
    borderRadius: 9,
    borderBottomLeftRadius: 3,
    fontSize: 12,
    lineHeight: 20,
    fontWeight: '600',
    textAlign: 'center',
    overflow: 'hidden',
    color: 'white',
    backgroundColor: '#C2500A',
  },
});
