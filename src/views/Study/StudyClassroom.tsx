/*
 * Opens a class to its students and to those who may buy it. StudyClassroom reads the class and,
 * separately, whether it belongs to the reader; Classroom is mounted once the class is there and
 * the access read has ended. The answer shapes the layout: a managed class gets its own header and
 * a notice, another a film or picture, and a reader without access also an introduction and a bar
 * to buy. Returning to the page can repeat the reads and raise `visit`, which brings up the notice
 * again.
 */
import {useState} from 'react';
import {Image, ScrollView, Text, View} from 'react-native';

import {ArticleText} from '../../components/ArticleText';
import {createStyles} from '../../components/createStyles';
import {LoadState} from '../../components/LoadState';
import {Tabs} from '../../components/Pager/Tabs';
import {shades} from '../../components/shades';
import {usePlayerBox, VideoPlayer} from '../../components/VideoPlayer/VideoPlayerIndex';
import {useApp} from '../../hooks/useApp';
import type {Failure} from '../../hooks/useFailure';
import {useFresh} from '../../hooks/useFresh';
import {useParams} from '../../hooks/useParams';
import {useRequest} from '../../hooks/useRequest';
import {useReturn} from '../../hooks/useReturn';
import {useStatusBar} from '../../hooks/useStatusBar';
import {enterRecordLesson, goBack, navigate} from '../../navigation';
import {askFirst} from '../../navigation/askFirst';
import {goLogin} from '../../navigation/signInGate';
import {openWallet} from '../../navigation/wallet';
import {classApi} from '../../services/classApi';
import type {ClassroomCourse, ClassroomInfo} from '../../services/classRecords';
import {courseApi} from '../../services/courseApi';
import {StudyingCourseList} from '../../shared/courses/StudyingCourseList';
import {isIOS} from '../../utils/device/deviceUtils';
import {marginTop} from '../../utils/device/statusBarRoom';
import {isRefusal} from '../../utils/request/mayPass';
import {Toast} from '../../utils/Toast';
import {BackButton} from './classroom/BackButton';
import {BulletinModal} from './classroom/BulletinModal';
import {ClassroomBuyBar} from './classroom/ClassroomBuyBar';
import {ManagedHeader} from './classroom/ManagedHeader';
import {PriceView} from './classroom/PriceView';

/** A class: what it is about and costs, its courses, and for its students the notices and questions. */
export default function StudyClassroom() {
  const {classID = 0} = useParams<'StudyClassroom'>();
  const login = useApp((app) => app.login);
  // Keeps the value of the first render, so that the return handler can tell who signed in later
  // from who was signed in at the start.
  const [openedSignedIn] = useState(login);
  const read = useRequest(() => classApi.getClassroomInfo({id: classID}), [classID], {quietLater: true});
  // Only the school's refusal says that the class isn't his: on a bad line, or with an expired sign-in, nobody is asked to buy his own class.
  const access = useRequest(
    () => courseApi.checkClassAccess(classID).then(() => true, (failure: Failure) => (isRefusal(failure) ? false : Promise.reject(failure))),
    [classID],
    {quiet: true},
  );
  // Has three values: true for his own class, false after a refusal, undefined as long as no
  // answer has come. The tests below keep false and undefined apart.
  const isOwn = access.data;
  const [visit, setVisit] = useState(0);
  // He may buy the class elsewhere.
  useFresh(() => login && isOwn === false && access.reload());
  // For who came as a visitor, or with an expired sign-in, the class opens anew each time.
  useReturn(() => {
    // Opened signed in and with an answer, true or false, it ends here. Opened as a visitor and
    // signed in since, it goes on at each return, whatever the answer.
    if (!login || (openedSignedIn && isOwn !== undefined)) return;
    // The count becomes the key of BulletinModal, so raising it mounts the notice anew.
    setVisit(visit + 1);
    void read.reload();
    // An answer already given isn't asked for again here; a refusal is left to useFresh above.
    if (isOwn === undefined) void access.reload();
  });
  useStatusBar();
  const {classroomInfo: info, courseList = []} = read.data ?? {};
  // Waits for access as well: until a refusal came, the fallback in the next return would treat
  // any signed-in reader as a student of the class.
  if (!info || access.loading) return <LoadState {...read} loading={read.loading || access.loading} title="我的班级" />;
  // Without an answer the sign-in decides: a signed-in reader gets access and no offer to buy, a
  // visitor the opposite. The key puts another class back on its first tab.
  return <Classroom key={classID} {...{classID, visit, info, courseList}} hasAccess={isOwn ?? login} askAccess={access.pull} />;
}

interface Props {
  classID: number | string;
  /** Each one shows the notice of the class. */
  visit: number;
  info: ClassroomInfo['classroomInfo'];
  courseList: ClassroomCourse[];
  hasAccess: boolean;
  /** Asks the school anew whether the class is his. */
  askAccess: () => Promise<boolean | undefined>;
}

function Classroom({classID, visit, info, courseList, hasAccess, askAccess}: Props) {
  const styles = useStyles();
  const login = useApp((app) => app.login);
  // manageModule counts only together with access; without it a managed class shows its film or
  // picture like any other.
  const isManaged = hasAccess && info.manageModule > 0;
  // Whatever isn't live goes to the recorded list, exams included: one course each of live, normal
  // and exam gives 1 live and 2 recorded.
  const live = courseList.filter(({type}) => type === 'live');
  const normal = courseList.filter(({type}) => type !== 'live');

  // The argument repeats the two conditions under which the player is drawn below; keep them in
  // step. As a hook it has to be called even when there is no film.
  const {player, isFullScreen, onLayout} = usePlayerBox(!isManaged && Boolean(info.playURL));

  // Pauses the film first, so that it doesn't play on behind the next screen; the optional call
  // covers a class with a picture only. An exam needs a subjectID above 0, and a missing one
  // counts as 0 and ends in the toast.
  const openCourse = ({id, type, subjectID = 0}: ClassroomCourse) => {
    player.current?.pause();
    if (type === 'normal') return void enterRecordLesson({courseID: id});
    if (type !== 'exam') return navigate('StudyLiveCourse', {courseID: id});
    if (subjectID > 0) navigate('Tiku', {subjectID});
    else Toast.show({text: '提示：当前课程未关联题库', position: 'top'});
  };
  // A visitor goes to sign in, with this class as the page to come back to. For others the
  // callback stops when the answer is true; false and undefined both lead on, to the wallet on iOS
  // and to ChatOnline elsewhere.
  const goBuy = () => {
    if (!login) return goLogin({routeName: 'StudyClassroom', pageParams: {classID}});
    // The school may have booked it only now.
    return askFirst(askAccess, (isOwn) => isOwn || (isIOS() ? openWallet() : navigate('ChatOnline')));
  };

  // A tab whose condition fails is false and is filtered out. A reader without access to a class
  // of 3 recorded and 0 live courses gets the introduction and the recorded tab, marked (3).
  const tabs = [
    !hasAccess && {title: '介绍', content: <Introduction info={info} courses={courseList.length} />},
    normal.length > 0 && {title: `录播课程(${normal.length})`, content: <StudyingCourseList data={normal} onPress={openCourse} />},
    live.length > 0 && {title: `直播课程(${live.length})`, content: <StudyingCourseList data={live} onPress={openCourse} />},
  ].filter((tab) => tab !== false);
  const [index, setIndex] = useState(0);
  // The list can shrink, as when access arrives and the introduction goes: index 2 with two tabs
  // left becomes 1. With no tabs it is -1, and `tabs[-1]?.content` draws nothing.
  const chosen = Math.min(index, tabs.length - 1);

  // Full screen drops the tabs and the bar but leaves the player at the same place in the tree, so
  // React keeps it mounted through the change.
  return (
    <View style={styles.page} onLayout={onLayout}>
      {isManaged ? (
        <ManagedHeader classID={classID} />
      ) : (
        <View style={!isFullScreen && styles.top}>
          {info.playURL ? (
            <VideoPlayer ref={player} videoURL={info.playURL} videoCover={info.picture} videoTitle={info.title} initIsPaused onTapBackButton={goBack} />
          ) : (
            <>
              <Image source={{uri: info.picture}} style={styles.picture} />
              <BackButton onPress={goBack} />
            </>
          )}
        </View>
      )}
      {!isFullScreen && (
        <>
          {tabs.length > 0 && <Tabs titles={tabs.map(({title}) => title)} index={chosen} onChange={setIndex} />}
          <View style={styles.content}>{tabs[chosen]?.content}</View>
          {!hasAccess && <ClassroomBuyBar price={Number(info.discountPrice) || 0} onBuy={goBuy} />}
        </>
      )}
      {isManaged && <BulletinModal key={visit} classID={classID} />}
    </View>
  );
}

function Introduction({info, courses}: {info: Props['info']; courses: number}) {
  const styles = useStyles();
  const {expiryDay, memberStart, studentNum, price, discountPrice} = info;
  // An expiryDay of 30 reads 30天, while 0 or less reads 永久有效. The head count adds two figures, 200
  // and 35 giving 235人, and a missing one counts as 0. The texts serve as keys, which works
  // because their labels differ.
  const facts = [
    `课程:${courses}门 `,
    `学习期:${expiryDay > 0 ? `${expiryDay}天` : '永久有效'}`,
    `学员数:${(memberStart || 0) + (studentNum || 0)}人`,
  ];
  return (
    <ScrollView contentContainerStyle={styles.introduction}>
      <Text role="heading" style={styles.title}>
        {info.title}
      </Text>
      <View style={styles.facts}>
        {facts.map((fact) => (
          <Text key={fact} style={styles.fact}>
            {fact}
          </Text>
        ))}
      </View>
      <PriceView price={Number(price)} discountPrice={Number(discountPrice)} />
      <View style={styles.rule} />
      <ArticleText html={info.about} />
    </ScrollView>
  );
}

/**
 * The rule's margin of -16 undoes the introduction's padding of 16 to reach both edges; change
 * them together.
 */
const useStyles = createStyles({
  page: {flex: 1, backgroundColor: shades.page},
  top: {paddingTop: marginTop, backgroundColor: 'black'},
  picture: {width: '100%', height: 210},
  content: {flex: 1},
  introduction: {gap: 10, padding: 16, backgroundColor: shades.surface},
  title: {fontSize: 18, lineHeight: 26, fontWeight: '600', color: shades.text},
  facts: {flexDirection: 'row', justifyContent: 'space-between'},
  fact: {fontSize: 12, lineHeight: 18, color: shades.quietText},
  rule: {height: 5, marginHorizontal: -16, backgroundColor: shades.page},
});
