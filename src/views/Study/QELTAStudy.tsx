/*
 * Builds the study tab for students of a partner around one ClassTab, a store shared by the page,
 * the product drawer and the dialogs. Recorded courses, the question bank and practice courses
 * appear only when their lists in that store have something in them. The question bank has two
 * faces: a strip of subjects while none has been practised, and afterwards the progress in the
 * current one with a button to go on. Section headings lead to the full lists, and cards to a
 * single course or subject.
 */
import {useState} from 'react';
import {FlatList, Image, ScrollView, Text, View} from 'react-native';

import {Boundary} from '../../components/Boundary';
import {Card} from '../../components/Card';
import {createStyles} from '../../components/createStyles';
import Icon from '../../components/Icon';
import Loading from '../../components/loading';
import {shades} from '../../components/shades';
import Touchable from '../../components/Touchable';
import {WideButton} from '../../components/WideButton';
import {useApp} from '../../hooks/useApp';
import {useDarkMode} from '../../hooks/useDarkMode';
import {useStatusBar} from '../../hooks/useStatusBar';
import ImageRes from '../../image/ImageRes';
import {navigate} from '../../navigation';
import {goLogin} from '../../navigation/signInGate';
import type {Subject} from '../../services/tikuRecords';
import {screenW} from '../../utils/device/deviceUtils';
import {useStore} from '../../utils/Store';
import {ClassDialogs} from './tab/ClassDialogs';
import {ClassReading} from './tab/ClassReading';
import {ClassTab} from './tab/ClassTab';
import {continuePractice, openTikuHome} from './tab/classTiku';
import {open} from './tab/menu';
import {PracticeCourseCard} from './tab/PracticeCourseCard';
import {openRecorded, RecordCourseCard} from './tab/RecordCourseCard';
import {SideDrawer} from './tab/SideDrawer';
import {StudentReading} from './tab/StudentReading';
import {StudyHeader} from './tab/StudyHeader';
import {StudyProductMenu} from './tab/StudyProductMenu';
import {useAskedParams} from './tab/useAskedParams';
import {useStudyTab} from './tab/useStudyTab';
import {useStudent, Visitor} from './tab/Visitor';

/** The study tab of a partner's students: their class, without what only the school's own students have. */
export default function QELTAStudy() {
  // As in NewStudy, undefined leads to the visitor view and another falsy value to the reading
  // placeholder. Signing in from here names this screen as the route to go to, with refresh set in
  // its params.
  const uid = useStudent();
  if (uid === undefined) return <Visitor gotoLogin={() => goLogin({routeName: 'QELTAStudy', routeParams: {refresh: true}})} />;
  return uid ? <PartnerStudy key={uid} uid={uid} /> : <StudentReading />;
}

/**
 * It is mounted with uid as its key, so the store made below never passes from one student to
 * another.
 */
function PartnerStudy({uid}: {uid: string}) {
  const styles = useStyles();
  const isDark = useDarkMode();
  // The function form makes the store once; a plain new ClassTab here would build and discard one
  // on every render.
  const [tab] = useState(() => new ClassTab(uid, true));
  const page = useStudyTab(tab);
  // The sections below read their lists from this one snapshot, so they agree with each other
  // within a render.
  const {title, showMenu, loading, manageModule, classID, studyRecordList, subjectInfoList, practiceList} = useStore(tab, (state) => state);
  // The header is blue, the drawer is not.
  useStatusBar(showMenu && !isDark ? 'dark-content' : 'light-content');
  // The tab is handed over here as well, so it has to exist before this hook runs.
  useAskedParams(tab);

  // The recorded courses scroll sideways inside the vertical page, so the FlatList does not
  // compete with the outer ScrollView for the same direction. Each card has a Boundary of its own,
  // given the record that it draws. The drawer lies outside the view with aria-hidden and so stays
  // readable while open.
  return (
    <View style={styles.page}>
      <View style={styles.fill} aria-hidden={showMenu}>
        <StudyHeader
          title={title}
          mark={manageModule === 1 && <Image aria-label="VIP" source={ImageRes.studyVipIcon} style={styles.vip} />}
          onPress={tab.toggleMenu}
          isBlue
        />
        <ScrollView ref={page} contentContainerStyle={styles.body}>
          <ClassReading tab={tab} />
          {studyRecordList.length > 0 && (
            <View>
              <StudySectionHeader title="在线录播课" click={() => open('UserMyClassCourse', {classID})} />
              <FlatList
                horizontal
                showsHorizontalScrollIndicator={false}
                data={studyRecordList}
                keyExtractor={({id}) => String(id)}
                contentContainerStyle={styles.strip}
                renderItem={({item}) => (
                  <Boundary of={item}>
                    <RecordCourseCard item={item} onPress={(course) => openRecorded(course, classID)} style={styles.course} />
                  </Boundary>
                )}
              />
            </View>
          )}
          {subjectInfoList.length > 0 && <QuestionBank tab={tab} />}
          {practiceList.length > 0 && (
            <View>
              <StudySectionHeader title="实训课程" click={() => navigate('PracticeCourse', {data: practiceList})} />
              {practiceList.map((course, index) => (
                <Boundary key={index} of={course}>
                  <PracticeCourseCard item={course} isLast={index === practiceList.length - 1} />
                </Boundary>
              ))}
            </View>
          )}
        </ScrollView>
        <Loading isVisible={loading} />
      </View>
      <SideDrawer isOpen={showMenu} onClose={tab.closeMenu}>
        <StudyProductMenu tab={tab} />
      </SideDrawer>
      <ClassDialogs tab={tab} />
    </View>
  );
}

/**
 * The whole row is one button, so its label joins the section title with the words for viewing
 * all; a screen reader hears which list it opens.
 */
function StudySectionHeader({title, click}: {title: string; click: () => void}) {
  const styles = useStyles();
  return (
    <Touchable aria-label={`${title}，查看全部`} style={styles.head} onPress={click}>
      <Text style={styles.title}>{title}</Text>
      <Text style={styles.all}>查看全部</Text>
      <Icon type="Entypo" name="chevron-small-right" style={styles.arrow} />
    </Touchable>
  );
}

/**
 * Rounds down, so 199 of 200 gives 99 and not 100. A total of 0 gives 0 instead of the NaN of a
 * division by zero.
 */
const percent = (some = 0, all = 0) => (all > 0 ? Math.floor((some * 100) / all) : 0);

/** How far the student is with the subject that he practised last; before that, the subjects to begin with. */
function QuestionBank({tab}: {tab: ClassTab}) {
  // PartnerStudy mounts this only when subjectInfoList has entries. The non-null assertion on the
  // first subject below depends on that check.
  const styles = useStyles();
  // Taken from the app state through a hook here, because continuePractice is a plain function and
  // gets it as an argument.
  const access = useApp((app) => app.access);
  const shown = useStore(tab, (state) => state);
  const {subjectID, subjectInfoList, classID, examInfo, tikuTitle, staticData} = shown;
  // Without statistics all three counts are 0, and the figures then read 0%, 0 and 0%.
  const {totalQuestion = 0, doneQuestion = 0, rightQuestion = 0} = staticData ?? {};
  // Completion is measured against all questions, accuracy only against those done. With 200
  // questions, 50 done and 40 right, the card shows 25%, 50 and 80%.
  const figures = [
    {label: '完成率', value: `${percent(doneQuestion, totalQuestion)}%`},
    {label: '做题总数', value: `${doneQuestion}道`},
    {label: '准确率', value: `${percent(rightQuestion, doneQuestion)}%`},
  ];
  // A subjectID of 0 means that no subject is current: the heading then opens the first subject,
  // and up to six are offered to begin with. Otherwise the heading opens the current one. The
  // button to go on needs a lastPracticeName, since its label is made from it.
  return (
    <View>
      <StudySectionHeader title="在线题库" click={() => void openTikuHome(shown, subjectID ? {id: subjectID} : subjectInfoList[0]!)} />
      {subjectID === 0 ? (
        <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.strip}>
          {subjectInfoList.slice(0, 6).map((subject, index) => (
            <QELTATikuCard key={subject.id} item={subject} index={index} onPress={() => navigate('Tiku', {subjectID: subject.id, classID})} />
          ))}
        </ScrollView>
      ) : (
        <Card style={styles.progress}>
          <View style={styles.last}>
            <Image source={ImageRes.keepOn} style={styles.sign} />
            <Text numberOfLines={1} style={styles.lastName}>{`上次练习：${tikuTitle}`}</Text>
          </View>
          <View style={styles.figures}>
            {figures.map(({label, value}) => (
              <View key={label} style={styles.figure}>
                <Text style={styles.value}>{value}</Text>
                <Text style={styles.label}>{label}</Text>
              </View>
            ))}
          </View>
          {examInfo?.lastPracticeName && (
            <WideButton label={`继续练习：${examInfo.lastPracticeName}`} onPress={() => continuePractice(examInfo, subjectID, access)} />
          )}
        </Card>
      )}
    </View>
  );
}

/**
 * Six pictures for the six cards that the strip shows at most; raising the limit of the slice
 * would repeat the first picture.
 */
const grounds = [ImageRes.tiku_bg1, ImageRes.tiku_bg2, ImageRes.tiku_bg3, ImageRes.tiku_bg4, ImageRes.tiku_bg5, ImageRes.tiku_bg6];

/**
 * The position in the strip picks the picture, so a subject may change its ground when the order
 * of the list changes. The short name wins over the full one unless it is empty.
 */
function QELTATikuCard({item, index, onPress}: {item: Subject; index: number; onPress: () => void}) {
  const styles = useStyles();
  const isDark = useDarkMode();
  return (
    <Touchable style={styles.bank} onPress={onPress}>
      <Image source={grounds[index] ?? ImageRes.tiku_bg1} style={[styles.ground, isDark && styles.dimmed]} />
      <Text numberOfLines={2} style={styles.bankName}>
        {item.shortName || item.name}
      </Text>
    </Touchable>
  );
}

/**
 * A course card takes three quarters of the screen but at least 280: a width of 360 would give 270
 * and is raised to 280, while 400 gives 300. The picture of a bank card has the same 260 by 100 as
 * the card and lies behind the name. That name keeps one dark colour in both themes, since it
 * stands on the picture, which is merely dimmed in the dark.
 */
const useStyles = createStyles({
  page: {flex: 1, overflow: 'hidden', backgroundColor: shades.page},
  fill: {flex: 1},
  body: {paddingBottom: 28},
  vip: {width: 34, height: 16},
  head: {flexDirection: 'row', alignItems: 'center', height: 56, paddingHorizontal: 15},
  title: {flex: 1, fontSize: 18, fontWeight: '500', color: shades.text},
  all: {fontSize: 12, color: shades.quietText},
  arrow: {marginRight: -6, fontSize: 18, color: shades.quietText},
  strip: {gap: 12, paddingHorizontal: 15},
  course: {width: Math.max(280, screenW * 0.75), marginHorizontal: 0, marginBottom: 8},
  progress: {gap: 16, marginHorizontal: 15},
  last: {flexDirection: 'row', alignItems: 'center', gap: 8},
  sign: {width: 20, height: 20},
  lastName: {flex: 1, fontSize: 14, lineHeight: 20, color: shades.text},
  figures: {flexDirection: 'row'},
  figure: {flex: 1, alignItems: 'center', gap: 4},
  value: {fontSize: 20, lineHeight: 28, fontWeight: '600', color: shades.text, fontVariant: ['tabular-nums']},
  label: {fontSize: 12, lineHeight: 18, color: shades.quietText},
  bank: {justifyContent: 'center', width: 260, height: 100, paddingLeft: 18, paddingRight: 90},
  ground: {position: 'absolute', top: 0, left: 0, width: 260, height: 100, borderRadius: 10},
  dimmed: {opacity: 0.8},
  bankName: {fontSize: 16, lineHeight: 23, fontWeight: '500', color: '#2B2B2B'},
});
