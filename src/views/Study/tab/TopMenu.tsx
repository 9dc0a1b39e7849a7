/*
 * Lays out menu entries as a wrapping grid of pictures with titles, each opening its own target.
 * The caller decides which entries there are and in what order; this code only picks the day or
 * night picture and the mark in the corner. Entries with a zone also hand their view to the
 * `StudyTour`, which measures it later to point at it.
 */
import {Image, Text, View} from 'react-native';

import {createStyles} from '../../../components/createStyles';
import {shades} from '../../../components/shades';
import Touchable from '../../../components/Touchable';
import {useDarkMode} from '../../../hooks/useDarkMode';
import ImageRes from '../../../image/ImageRes';
import {isPad} from '../../../utils/device/deviceUtils';
import type {MenuEntry} from './menu';
import type {StudyTour} from './StudyTour';

/** By day and by night. */
const pictures: Record<MenuEntry['picture'], [number, number]> = {
  app_optimize_sign: [require('./image/app_optimize_sign.png'), require('./image/app_optimize_sign_dark.png')],
  app_optimize_plan: [require('./image/app_optimize_plan.png'), require('./image/app_optimize_plan_dark.png')],
  app_optimize_recently_learned: [
    require('./image/app_optimize_recently_learned.png'),
    require('./image/app_optimize_recently_learned_dark.png'),
  ],
  app_optimize_materials: [require('./image/app_optimize_materials.png'), require('./image/app_optimize_materials_dark.png')],
  app_optimize_offline_course: [
    require('./image/app_optimize_offline_course.png'),
    require('./image/app_optimize_offline_course_dark.png'),
  ],
  app_optimize_learning_report: [
    require('./image/app_optimize_learning_report.png'),
    require('./image/app_optimize_learning_report_dark.png'),
  ],
  app_optimize_class_QA: [require('./image/app_optimize_class_QA.png'), require('./image/app_optimize_class_QA_dark.png')],
  app_optimize_class_work: [require('./image/app_optimize_class_work.png'), require('./image/app_optimize_class_work_dark.png')],
  makeup_schedule_icon: [require('./image/makeup_schedule_icon.png'), require('./image/makeup_schedule_icon_dark.png')],
};

interface Props {
  /**
   * Titles serve as React keys, so no two entries may share one.
   */
  entries: MenuEntry[];
  /** The class is a managed one. */
  isManaged: boolean;
  /**
   * Without it the columns register no view, and the menu works just the same.
   */
  tour?: StudyTour;
}

/** The ways to what belongs to a student's classes: four to a row, all in one on a tablet. */
export function TopMenu({entries, isManaged, tour}: Props) {
  const styles = useStyles();
  return (
    <View style={styles.panel}>
      {entries.map((entry) => (
        <MenuColumn key={entry.title} entry={entry} isManaged={isManaged} tour={tour} />
      ))}
    </View>
  );
}

/**
 * Registers the outer `View` with the tour if the entry has a zone. `collapsable={false}` matters
 * for that: Android may otherwise flatten the view away, and there would be nothing to measure.
 * When the column goes, React passes null to the same ref, so the tour keeps no stale view.
 */
function MenuColumn({entry, isManaged, tour}: {entry: MenuEntry; isManaged: boolean; tour?: StudyTour}) {
  const styles = useStyles();
  const isDark = useDarkMode();
  // The corner holds one mark at most. A badge above 0 comes first, shown as it is up to 99 and as
  // `99+` from 100. Only without a badge can the VIP sign appear, and then both the entry must be
  // VIP and the class managed.
  const {title, picture, zone, badge = 0, isVip = false, open} = entry;
  return (
    <View ref={zone && tour?.at(zone)} collapsable={false} style={styles.column}>
      <Touchable style={styles.cell} onPress={() => void open()}>
        <View>
          <Image source={pictures[picture][isDark ? 1 : 0]} style={styles.picture} />
          {badge > 0 ? (
            <Text style={styles.badge}>{badge > 99 ? '99+' : badge}</Text>
          ) : (
            isVip && isManaged && <Image aria-label="VIP" source={ImageRes.studyVipIcon} style={styles.vip} />
          )}
        </View>
        <Text numberOfLines={1} style={styles.title}>
          {title}
        </Text>
      </Touchable>
    </View>
  );
}

/**
 * The column width sets the grid: 25% gives four to a row, 12.5% on a tablet gives eight, and
 * further entries wrap. Badge and VIP sign are positioned absolutely, so they never shift the
 * picture or title.
 */
const useStyles = createStyles({
  panel: {flexDirection: 'row', flexWrap: 'wrap', marginHorizontal: 15, paddingVertical: 10, borderRadius: 12, backgroundColor: shades.panel},
  column: {width: isPad ? '12.5%' : '25%'},
  cell: {alignItems: 'center', paddingVertical: 6},
  picture: {width: 48, height: 48},
  title: {marginTop: 5, fontSize: 12, lineHeight: 17, fontWeight: '500', color: shades.text},
  badge: {
    position: 'absolute',
    top: -3,
    right: -6,
    minWidth: 18,
    paddingHorizontal: 4,
    borderRadius: 9,
    fontSize: 10,
    lineHeight: 18,
    fontWeight: '600',
    textAlign: 'center',
    overflow: 'hidden',
    color: 'white',
    backgroundColor: '#D93A2B',
  },
  vip: {position: 'absolute', top: -5, right: -16, width: 34, height: 16},
});
