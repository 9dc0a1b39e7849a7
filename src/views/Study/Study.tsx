/*
 * Draws the study tab by class. The uid chooses between the visitor's view, StudentReading and
 * ClassStudy, which makes one ClassTab and one StudyTour for the student. The ClassTab is the
 * store that the header, drawer, dialogs and content share: they read its state and call its
 * methods to change it. OwnClass derives from that state the sections, the top menu and what the
 * "more" button opens, then lets a pager draw a page for each section. Without sections
 * ClassReading takes the pager's place.
 */
import {useState} from 'react';
import {Image, ScrollView, View} from 'react-native';
import {useSharedValue} from 'react-native-reanimated';

import {createStyles} from '../../components/createStyles';
import Loading from '../../components/loading';
import {shades} from '../../components/shades';
import {useApp} from '../../hooks/useApp';
import {useStatusBar} from '../../hooks/useStatusBar';
import {AppSet} from '../../host/AppSet';
import ImageRes from '../../image/ImageRes';
import {navigate} from '../../navigation';
import {goLogin} from '../../navigation/signInGate';
import {useStore} from '../../utils/Store';
import {ReminderDialogs} from './reminders/ReminderDialogs';
import {SubscribeBar} from './reminders/SubscribeEntry';
import {useReminders} from './reminders/useReminders';
import {ClassDialogs} from './tab/ClassDialogs';
import {ClassReading} from './tab/ClassReading';
import {ClassTab} from './tab/ClassTab';
import {continuePractice, openTikuHome} from './tab/classTiku';
import {ContinueRow} from './tab/ContinueRow';
import {open, openQuestions, topMenu} from './tab/menu';
import {MoreButton} from './tab/MoreButton';
import {openRecorded} from './tab/RecordCourseCard';
import {SectionPage} from './tab/SectionPage';
import {SectionPager} from './tab/SectionPager';
import {isFilled, placeOf, sectionsOfClass, type SectionName} from './tab/sections';
import {SideDrawer} from './tab/SideDrawer';
import {StudentReading} from './tab/StudentReading';
import {Sky, StudyHeader} from './tab/StudyHeader';
import {StudyProductMenu} from './tab/StudyProductMenu';
import {StudyTour} from './tab/StudyTour';
import {TopMenu} from './tab/TopMenu';
import {useAskedParams} from './tab/useAskedParams';
import {useStudyTab} from './tab/useStudyTab';
import {useTabFoot} from './tab/useWayOut';
import {VersionSwitch} from './tab/VersionSwitch';
import {useStudent, useTabVisits, Visitor} from './tab/Visitor';

/** The earlier form of the study tab, by class. */
export default function Study() {
  const uid = useStudent();
  // Stands before the first return because hooks must run in the same order on each render, for
  // visitors too.
  useTabVisits();
  // Tested against undefined and not for falsiness: an empty uid has to reach the next return,
  // where it gives StudentReading.
  if (uid === undefined) return <Visitor gotoLogin={() => goLogin({routeName: 'Study', routeParams: {refresh: true}})} />;
  // Another student starts with a tab of his own.
  return uid ? <ClassStudy key={uid} uid={uid} /> : <StudentReading />;
}

/**
 * Relies on its parent keying it by uid. The store and the tour are made once per mount, so
 * without the key they would keep the former student's uid.
 */
function ClassStudy({uid}: {uid: string}) {
  const styles = useStyles();
  // The function form builds the store on the first render alone; a bare `new ClassTab(uid)` would
  // make another on each render and drop it.
  const [tab] = useState(() => new ClassTab(uid));
  const [tour] = useState(() => new StudyTour(uid));
  // What comes back is the ref of the ScrollView below.
  const page = useStudyTab(tab, tour);
  // Held here, above both users: the bar inside the scrolling content and the dialogs outside it
  // must share the same reminders.
  const reminders = useReminders();
  const foot = useTabFoot();
  const offset = useSharedValue(0);
  const {title, showMenu, loading, manageModule, classID, curClass} = useStore(tab, (state) => state);
  useStatusBar();
  useAskedParams(tab);

  // While the drawer is open, aria-hidden takes the content behind it from screen readers. The
  // drawer, the switch and the dialogs are therefore siblings of that view and not its children,
  // or they would be hidden with it.
  return (
    <View style={[styles.page, {paddingBottom: foot}]}>
      <View style={styles.fill} aria-hidden={showMenu}>
        <Sky offset={offset} />
        <StudyHeader
          title={title}
          mark={manageModule === 1 && <Image aria-label="VIP" source={ImageRes.studyVipIcon} style={styles.vip} />}
          onPress={tab.toggleMenu}
          tour={tour}
        />
        <ScrollView ref={page} bounces={false} contentContainerStyle={styles.body}>
          <OwnClass tab={tab} tour={tour} reminders={reminders} />
        </ScrollView>
        <Loading isVisible={loading} />
      </View>
      <SideDrawer isOpen={showMenu}>
        <StudyProductMenu tab={tab} classID={Number(curClass?.id) || 0} />
      </SideDrawer>
      {/* Who has no class cannot close the drawer: this is his only way back to the form that has something for him. */}
      {(!showMenu || !curClass) && <VersionSwitch to="new" />}
      <ClassDialogs tab={tab} />
      <ReminderDialogs reminders={reminders} classID={classID} />
    </View>
  );
}

/** What the student has in his class. */
function OwnClass({tab, tour, reminders}: {tab: ClassTab; tour: StudyTour; reminders: ReturnType<typeof useReminders>}) {
  // The whole state is taken, since the helpers for sections, menu and questions each receive it
  // whole.
  const shown = useStore(tab, (state) => state);
  const access = useApp((app) => app.access);
  const {curClass, classID, userLevel, subjectInfoList, subjectID, practiceList, examInfo, tikuTitle, section} = shown;
  // Without a class these become 0 and an empty string, which leaves the handouts below without an
  // action.
  const {serviceClassId = 0, groupId = ''} = curClass ?? {};
  const labels = sectionsOfClass(shown);
  // The store keeps the chosen section by name, and its place is worked out anew on each render,
  // so the choice can hold when sections before it come or go. With no labels `current` is
  // undefined.
  const index = placeOf(labels, section);
  const current = labels[index];

  // An action whose need isn't met is passed as undefined. Handouts need a group and a class id
  // above 0: '12' passes, as Number('12') is 12. Make-up lessons need a userLevel of exactly 1. A
  // missing or non-numeric catId gives a reportOn of 0.
  const entries = topMenu(shown, {
    params: {classID},
    openHandouts:
      Number(serviceClassId) > 0 && groupId
        ? () => AppSet.goGroupFilesPage?.({groupId, classroomId: serviceClassId, classroomType: 2})
        : undefined,
    reportOn: Number(curClass?.catId) || 0,
    hasHomework: subjectInfoList[0]?.level === 4,
    // Inside the arrow the name means the imported function, not this property, so it doesn't call
    // itself.
    openQuestions: () => openQuestions(shown),
    openMakeup: userLevel === 1 ? () => open('MakeupSchedule', {classroom_id: classID}) : undefined,
  });
  // Record demands an action for each SectionName: a name added to that type won't compile until
  // it has one here. Live lessons and replays share a screen and differ in tabActive, 0 or 1.
  const openAll: Record<SectionName, () => unknown> = {
    直播: () => navigate('LiveAndBackList', {classId: classID, tabActive: 0}),
    回放: () => navigate('LiveAndBackList', {classId: classID, tabActive: 1}),
    录播: () => open('UserMyClassCourse', {classID}),
    // When the subject list is empty, an object with just the chosen subjectID takes the place of
    // its first entry.
    题库: () => openTikuHome(shown, subjectInfoList[0] ?? {id: subjectID}),
    实训: () => navigate('PracticeCourse', {data: practiceList}),
  };
  // False for subject 0, which draws nothing. For another subject the row is there, but it has a
  // press action only when examInfo names a last practice.
  const continuing = subjectID !== 0 && (
    <ContinueRow title={tikuTitle} onPress={examInfo?.lastPracticeName ? () => continuePractice(examInfo, subjectID, access) : undefined} />
  );

  // The pager speaks in places and the store in names, so onChange translates by `labels`. The `!`
  // in renderPage holds as long as the pager asks for places within `labels`.
  return (
    <>
      <TopMenu entries={entries} isManaged={shown.manageModule === 1} tour={tour} />
      <SubscribeBar reminders={reminders} />
      {current ? (
        <SectionPager
          labels={labels}
          width={55}
          index={index}
          onChange={(place) => tab.select(labels[place])}
          more={isFilled(shown, current) && <MoreButton name={current} tour={tour} onPress={openAll[current]} />}
          renderPage={(place) => (
            <SectionPage
              name={labels[place]!}
              sections={shown}
              continuing={continuing}
              openCourse={(course) => openRecorded(course, classID)}
              openTiku={(id) => navigate('Tiku', {subjectID: id, classID})}
              onRetry={tab.refresh}
            />
          )}
        />
      ) : (
        <ClassReading tab={tab} />
      )}
    </>
  );
}

const useStyles = createStyles({
  page: {flex: 1, overflow: 'hidden', backgroundColor: shades.page},
  fill: {flex: 1},
  body: {paddingBottom: 24},
  vip: {width: 34, height: 16},
});
