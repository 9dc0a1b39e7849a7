/*
 * Builds the study tab around one SubjectTab, the store that the header, the subject bar, the
 * category drawer and the sections share. Choosing a subject or a category goes through that
 * store, and the components that subscribe to it draw themselves again. What is shown depends on
 * the student: a visitor view, a reading placeholder, or the tab itself. Inside the tab, a subject
 * that he owns adds his menu and sections, while the free trial is told to hide. Scrolling travels
 * apart from the store, in a shared value that moves the header and its surroundings.
 */
import {useState} from 'react';
import {ScrollView, Text, View} from 'react-native';
import Animated, {useAnimatedScrollHandler, useSharedValue} from 'react-native-reanimated';

import {createStyles, shade} from '../../components/createStyles';
import Loading from '../../components/loading';
import {useInSight} from '../../components/Pager/useInSight';
import {shades} from '../../components/shades';
import Touchable from '../../components/Touchable';
import {useStatusBar} from '../../hooks/useStatusBar';
import {navigate} from '../../navigation';
import {goLogin} from '../../navigation/signInGate';
import {useStore} from '../../utils/Store';
import {Toast} from '../../utils/Toast';
import {ReminderDialogs} from './reminders/ReminderDialogs';
import {SubscribeBar, SubscribedChip} from './reminders/SubscribeEntry';
import {useReminders} from './reminders/useReminders';
import {CategoryBadge} from './tab/CategoryBadge';
import {FreeTrial} from './tab/FreeTrial';
import {open, openQuestions, topMenu} from './tab/menu';
import {MoreButton} from './tab/MoreButton';
import {NewStudyCategoryMenu} from './tab/NewStudyCategoryMenu';
import {goLatelyLive, handleClickHandoutMaterials} from './tab/ownClasses';
import {openRecorded} from './tab/RecordCourseCard';
import {SectionPage} from './tab/SectionPage';
import {SectionPager} from './tab/SectionPager';
import {isFilled, placeOf, sectionNames, type SectionName} from './tab/sections';
import {SideDrawer} from './tab/SideDrawer';
import {StudentReading} from './tab/StudentReading';
import {Sky, StudyHeader} from './tab/StudyHeader';
import {StudyTour} from './tab/StudyTour';
import {SubjectContinueRow} from './tab/SubjectContinueRow';
import {SubjectTab} from './tab/SubjectTab';
import {TopMenu} from './tab/TopMenu';
import {useStudyTab} from './tab/useStudyTab';
import {useTabFoot} from './tab/useWayOut';
import {VersionSwitch} from './tab/VersionSwitch';
import {useStudent, useTabVisits, Visitor} from './tab/Visitor';

/** The study tab: everything that a student has bought, by exam category and subject. */
export default function NewStudy() {
  // Three cases are kept apart: undefined means that nobody is signed in, another falsy value
  // shows StudentReading, and a real id opens the tab. Both hooks stand above the first return,
  // because React needs the same hooks on every render.
  const uid = useStudent();
  useTabVisits();
  if (uid === undefined) return <Visitor gotoLogin={() => goLogin()} />;
  // Another student starts with a tab of his own.
  return uid ? <SubjectStudy key={uid} uid={uid} /> : <StudentReading />;
}

function SubjectStudy({uid}: {uid: string}) {
  const styles = useStyles();
  // The initializer function runs on the first render only, so one store lives as long as this
  // component. The key on uid in NewStudy is what replaces it: a changed id mounts the component
  // anew, and with it a new SubjectTab and StudyTour.
  const [tab] = useState(() => new SubjectTab(uid));
  const [tour] = useState(() => new StudyTour(uid));
  const page = useStudyTab(tab, tour);
  const reminders = useReminders();
  const foot = useTabFoot();
  // The scroll handler writes the vertical offset here, and Sky, StudyHeader and VersionSwitch
  // receive the same shared value. Reanimated can follow it without a React render for each scroll
  // event.
  const offset = useSharedValue(0);
  const onScroll = useAnimatedScrollHandler(({contentOffset}) => offset.set(contentOffset.y));
  const {selectedCategory, selectedSubject, choices, showMenu, loading, classID} = useStore(tab, (state) => state);
  const isSubscribed = useStore(reminders, ({subscribeInfo}) => subscribeInfo?.is_subscribe === 1);
  useStatusBar();

  // Number lets user_type arrive as a string, so '2' counts like 2. Without a category it yields
  // NaN, which is in no list, and the subject is then not owned. Both halves are needed: a type of
  // 1 or 2 with isBuy false still gets the free trial.
  const isOwner = [1, 2].includes(Number(selectedCategory?.user_type)) && selectedSubject?.isBuy === true;
  // The drawer and the dialogs are siblings of the filled view, not children, so aria-hidden on
  // that view leaves them within reach of a screen reader. FreeTrial stays mounted for an owner
  // and only gets isHidden; a new value of choices is what mounts it afresh.
  return (
    <View style={[styles.page, {paddingBottom: foot}]}>
      <View style={styles.fill} aria-hidden={showMenu}>
        <Sky offset={offset} />
        <StudyHeader
          title={selectedCategory?.name ?? ''}
          mark={selectedCategory && <CategoryBadge type={selectedCategory.user_type} />}
          chip={isSubscribed && <SubscribedChip reminders={reminders} />}
          onPress={tab.toggleMenu}
          tour={tour}
          offset={offset}
        >
          <SubjectBar tab={tab} />
        </StudyHeader>
        <Animated.ScrollView ref={page} bounces={false} scrollEventThrottle={16} onScroll={onScroll} contentContainerStyle={!isSubscribed && styles.overBar}>
          {isOwner && <OwnSubject tab={tab} tour={tour} />}
          <FreeTrial key={choices} tab={tab} isHidden={isOwner} />
        </Animated.ScrollView>
        {!isSubscribed && <SubscribeBar reminders={reminders} isFloating />}
        <Loading isVisible={loading} />
        <VersionSwitch to="old" offset={offset} />
      </View>
      <SideDrawer isOpen={showMenu}>
        <NewStudyCategoryMenu tab={tab} />
      </SideDrawer>
      <ReminderDialogs reminders={reminders} classID={classID} />
    </View>
  );
}

/** The other subjects of the category. */
function SubjectBar({tab}: {tab: SubjectTab}) {
  // The strip ref and the onLayout handlers from useInSight belong together: each tab reports its
  // place under its subjectID, the same id that is passed in for the chosen subject.
  const styles = useStyles();
  const {selectedCategory, selectedSubject} = useStore(tab, (state) => state);
  const {strip, placeOf} = useInSight(selectedSubject?.subjectID);
  return (
    <ScrollView ref={strip} horizontal role="tablist" showsHorizontalScrollIndicator={false} style={styles.subjects} contentContainerStyle={styles.subjectRow}>
      {selectedCategory?.subjects.map((subject) => {
        const isChosen = subject.subjectID === selectedSubject?.subjectID;
        return (
          <Touchable
            key={subject.subjectID}
            role="tab"
            aria-selected={isChosen}
            style={[styles.subject, isChosen && styles.chosen]}
            onPress={() => tab.chooseSubject(subject)}
            onLayout={placeOf(subject.subjectID)}
          >
            <Text style={[styles.word, isChosen && styles.chosenWord]}>{subject.subjectShortName}</Text>
          </Touchable>
        );
      })}
    </ScrollView>
  );
}

/** What the student has of a subject that he owns. */
function OwnSubject({tab, tour}: {tab: SubjectTab; tour: StudyTour}) {
  // The whole state is taken, not a part of it, because topMenu, isFilled and SectionPage all work
  // on the full set of sections.
  const shown = useStore(tab, (state) => state);
  const {selectedCategory, selectedSubject, subjectID, subjectInfoList, practiceList, section} = shown;
  const exam_type_id = selectedCategory?.examID ?? 0;
  const subject_id = selectedSubject?.subjectID ?? 0;
  // Only the 实训 section disappears when it has nothing in it; the others keep their label even
  // when empty. The position of a section therefore depends on this filtered list, and index,
  // onChange and renderPage must all count in labels, not in sectionNames.
  const labels = sectionNames.filter((name) => name !== '实训' || isFilled(shown, name));
  const index = placeOf(labels, section);
  const current = labels[index]!;

  // inClass is called without its object from here on, so it must not rely on being called as
  // tab.inClass. The same goes for toggleMenu and refresh, which are handed over as plain
  // callbacks.
  const {inClass} = tab;
  // These params make MakeupSchedule ask by category and subject; it then does not use the
  // classroom_id sent along with them.
  const ofSubject = {isNewStudy: true, exam_type_id, subject_id};
  const entries = topMenu(shown, {
    openHandouts: () => handleClickHandoutMaterials(tab),
    reportOn: exam_type_id,
    hasHomework: subjectInfoList.length > 0,
    // The state is read from the tab when the callback runs, not from the render that made the
    // menu. The make-up entry below gets an action only for user_type 1; for other types it is
    // undefined.
    openQuestions: () => inClass(() => openQuestions(tab.state)),
    openMakeup: Number(selectedCategory?.user_type) === 1 ? () => inClass((classroom_id) => open('MakeupSchedule', {classroom_id, ...ofSubject})) : undefined,
  });
  // The question bank opens without the class, too.
  const openTiku = (id: number) => navigate('Tiku', {categoryID: exam_type_id, subjectID: id, classID: shown.classID});
  // The Record type demands an action for every SectionName, so a new section cannot be added
  // without one. The question bank takes the first listed subject and falls back to subjectID when
  // the list is empty. The practice section opens its page only with courses to pass along, and
  // otherwise shows a toast.
  const openAll: Record<SectionName, () => unknown> = {
    直播: () => goLatelyLive(tab, 0),
    回放: () => goLatelyLive(tab, 1),
    录播: () => inClass((classID) => open('UserMyClassCourse', {classID, ...ofSubject})),
    题库: () => openTiku(subjectInfoList[0]?.id ?? subjectID),
    实训: () => (practiceList.length ? navigate('PracticeCourse', {data: practiceList}) : Toast.show({text: '暂无更多实训'})),
  };

  return (
    <>
      <TopMenu entries={entries} isManaged={shown.manageModule === 1} tour={tour} />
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
            continuing={<SubjectContinueRow tab={tab} />}
            openCourse={(course) => inClass((classID) => openRecorded(course, classID))}
            openTiku={openTiku}
            onRetry={tab.refresh}
          />
        )}
      />
    </>
  );
}

/**
 * Each subject carries a transparent border of 1, so choosing it only colours the border and does
 * not shift the text. The 64 of overBar keeps the end of the list clear of the floating subscribe
 * bar, and is applied only while that bar is shown.
 */
const useStyles = createStyles({
  page: {flex: 1, overflow: 'hidden', backgroundColor: shades.page},
  fill: {flex: 1},
  overBar: {paddingBottom: 64},
  subjects: {flexGrow: 0, height: 44},
  subjectRow: {gap: 10, paddingHorizontal: 16},
  subject: {
    alignItems: 'center',
    justifyContent: 'center',
    height: 32,
    paddingHorizontal: 14,
    borderWidth: 1,
    borderRadius: 16,
    borderColor: 'transparent',
    backgroundColor: shade('#FFFFFFB3', '#323232'),
  },
  chosen: {borderColor: shade('#9DBDFF', '#5A7FD0'), backgroundColor: shade('#E7EFFF', '#2B3550')},
  word: {fontSize: 13, color: shades.text},
  chosenWord: {fontWeight: '500', color: shade('#1656D6', '#A3C0FF')},
});
