/*
 * Draws the first tab and decides when its parts are read anew. The chosen exam type selects the
 * content, which the sections get as lists, while exam type, categories and tap gate reach deeper
 * parts through HomePlaceContext. load() is the common way to read everything again, used by pull
 * to refresh, retry, a regained network and a tap on the current category. The hooks below Home
 * tie popups, network and launch report to its life.
 */
import {useDeferredValue, useEffect, useEffectEvent, useRef, useState, type ComponentRef} from 'react';
import {ScrollView, View} from 'react-native';
import {useStore} from 'react-redux';

import {Boundary} from '../../components/Boundary';
import {createStyles} from '../../components/createStyles';
import {late} from '../../components/late';
import Loading from '../../components/loading';
import NoNetwork from '../../components/NoNetwork';
import {RefreshControl} from '../../components/RefreshControl';
import {shades} from '../../components/shades';
import {useApp} from '../../hooks/useApp';
import {useDarkMode} from '../../hooks/useDarkMode';
import {useFresh} from '../../hooks/useFresh';
import {useReturn} from '../../hooks/useReturn';
import {useStatusBar} from '../../hooks/useStatusBar';
import {useTapGate} from '../../hooks/useTapGate';
import {useWebPageClosed} from '../../hooks/useWebPageClosed';
import {AppSet} from '../../host/AppSet';
import type {AppModelState} from '../../models/app/state';
import type {ExamCategory} from '../../models/app/types';
import {appApi} from '../../services/appApi';
import {reportVisit} from '../../services/reportVisit';
import {useDress} from '../../shared/festival/Dress';
import {runHomeConfig} from '../../shared/festival/HomeConfigUtils';
import {deviceFacts, isIOS} from '../../utils/device/deviceUtils';
import {marginTop} from '../../utils/device/statusBarRoom';
import {useAppEvent} from '../../utils/events';
import {harmless} from '../../utils/harmless';
import {Storage} from '../../utils/storage/Storage';
import {BottomBar} from './bars/BottomBar';
import {OrderPayTip} from './bars/OrderPayTip';
import {PlusBulletBox} from './bars/PlusBulletBox';
import {ServiceButton} from './bars/ServiceButton';
import {everything, useCategories} from './category';
import {useHomeContent} from './content';
import {useLocationReport} from './location';
import {HomePlaceContext} from './place';
import {HomePopups} from './popups/HomePopups';
import {PopupChain} from './popups/PopupChain';
import {visits} from './reports';
import {ExperienceClasses, QuestionBanks, RecommendedGoodsCards, RecommendedTeachers, VideoLessons} from './sections/Courses';
import {FamousTeacherTeam} from './sections/FamousTeacherTeam';
import {FreeOpenClasses, TeacherLives} from './sections/Lives';
import {homeDress} from './skin';
import {AntiFraudBar} from './top/AntiFraudBar';
import {ExamCountdownBar} from './top/ExamCountdownBar';
import {ExclusiveAdView} from './top/ExclusiveAdView';
import {HomeBanner} from './top/HomeBanner';
import {HomeHeader} from './top/HomeHeader';
import {HomeMenu} from './top/HomeMenu';
import {useExamType} from './useExamType';
import {useHomeFocus} from './useHomeFocus';
import {useScrollWay} from './useScrollWay';

/**
 * The pause given to useTapGate. One gate is made from it and shared through the context, so the
 * sections use the same one.
 */
const TAP_PAUSE = 2000;

/** Its code loads later: the news stand at the foot of the page. */
const HotNews = late(async () => (await import('./sections/HotNews')).HotNews);

/** The first tab: the school's offers, lessons and news for the exam that the student has chosen. */
export default function Home() {
  const styles = useStyles();
  // examtype can be null as long as no category is known; the code below either waits for it or
  // falls back to everything.
  const {examtype, isCovered, needCategories, readExamType, choose} = useExamType();
  const categories = useCategories();
  const content = useHomeContent(examtype);
  // What lies below the first screenful waits until that is drawn.
  const later = useDeferredValue(content);
  const theme = useDress(homeDress);
  const isDark = useDarkMode();
  // Has to come before useLocationReport, which is given chain.remind.
  const chain = usePopupChain(examtype);
  const scroller = useRef<ComponentRef<typeof ScrollView>>(null);
  // The scroll direction: BottomBar is collapsed for 'first' and 'down', and ServiceButton gets
  // the value as it is.
  const {way, onScroll} = useScrollWay();
  const [isRefreshing, setRefreshing] = useState(false);
  const [isMenuOpen, setMenuOpen] = useState(false);
  const debouncePress = useTapGate((act: () => unknown) => act(), TAP_PAUSE);
  const hasNetwork = useApp((app) => app.hasNetwork);

  // Light text is needed on a dark page and also on a festive header colour, which can be there in
  // light mode too.
  useStatusBar(isDark || theme.navBgColor ? 'light-content' : 'dark-content');
  useLaunchReport(examtype, categories);
  const {submitLocationInfo, setLocation} = useLocationReport(chain.remind);
  // Only after another screen, which may have chosen another category. An iPhone may ask for a review here, which would
  // disturb a student each time he looks into another app.
  const lookAgain = () => {
    // The optional call skips hosts whose AppSet has no such method.
    if (isIOS()) void AppSet.checkoutReview?.();
    void readExamType();
  };
  useAppEvent('changeCategory', lookAgain);
  useReturn(
    () => {
      lookAgain();
      setLocation();
      // visits.back is spread last, so a pl_id of its own would win over the exam type.
      reportVisit({pl_id: examtype, ...visits.back});
    },
    {onLeave: submitLocationInfo},
  );
  // Another category is read anew anyway.
  useFresh(content.refresh);
  useHomeFocus(runHomeConfig);

  // Starts everything side by side and waits for the content alone. The version check may fail
  // unnoticed, and the other calls marked void go on by themselves, so a caller that awaits load()
  // is not held up by them.
  const load = async () => {
    appApi.versionInfo({versionCode: deviceFacts.appVersion}).catch(harmless);
    needCategories();
    void readExamType();
    void runHomeConfig();
    // Before a category is known the dialogs start with the id of everything.
    void chain.start(examtype ?? everything.id);
    await content.reload();
  };
  // A page that already shows banners is left as it is; only one that came up empty is loaded when
  // the network returns.
  useNetworkReturn(() => {
    if (content.banner.length === 0) void load();
  });
  // The wheel turns until load() is done, which means until the content is there, not the dialogs
  // or the festival settings.
  const refresh = async () => {
    setRefreshing(true);
    await load();
    setRefreshing(false);
  };
  // A tap on the current category leaves examtype unchanged, so nothing would be read by itself
  // and load() is called. Another category changes examtype, and useHomeContent gets the new one.
  // The list jumps to the top in both cases.
  const handleCategoryItem = (category: ExamCategory) => {
    reportVisit(visits.category(category));
    scroller.current?.scrollTo({y: 0, animated: false});
    if (category.id === examtype) void load();
    choose(category);
  };

  // The top parts take content and the sections further down take later, so a change shows at the
  // top first. Each lower section has a Boundary of its own, given the same list that it draws.
  // HotNews needs both its columns and its groups. NoNetwork appears when the content was lost, or
  // when the phone is offline and there is no banner; banners already read stay usable offline.
  return (
    <HomePlaceContext value={{examtype, categories, debouncePress}}>
      <View style={styles.page}>
        <HomeHeader navBgColor={theme.navBgColor} onChoose={handleCategoryItem} onAdd={() => setMenuOpen(true)} />
        <AntiFraudBar />
        <OrderPayTip />
        <View style={styles.fill}>
          <ScrollView
            ref={scroller}
            style={styles.fill}
            contentContainerStyle={styles.content}
            scrollEventThrottle={200}
            overScrollMode="never"
            onScroll={onScroll}
            refreshControl={<RefreshControl refreshing={isRefreshing} onRefresh={() => void refresh()} title="正在刷新" titleColor="grey" tintColor="grey" />}
          >
            <HomeBanner items={content.banner} background={theme.swiperBg} />
            <HomeMenu theme={theme} diamonds={content.homeDiamondDataList} />
            {content.examNotice.length > 0 && <ExamCountdownBar key={examtype} exams={content.examNotice} />}
            <ExclusiveAdView adverts={content.exclusive} />
            <Boundary of={later.freePublicClass}>
              <FreeOpenClasses adverts={later.freePublicClass} />
            </Boundary>
            <Boundary of={later.lessonCourseList}>
              <VideoLessons courses={later.lessonCourseList} />
            </Boundary>
            <Boundary of={later.subjectInfoList}>
              <QuestionBanks subjects={later.subjectInfoList} />
            </Boundary>
            <Boundary of={later.experienceClass}>
              <ExperienceClasses adverts={later.experienceClass} cornerMarkerBg={theme.cornerMarkerBg} />
            </Boundary>
            <Boundary of={later.recommendList}>
              <RecommendedGoodsCards goods={later.recommendList} />
            </Boundary>
            <Boundary of={later.recommendTeacherList}>
              <FamousTeacherTeam data={later.recommendTeacherList} />
            </Boundary>
            <Boundary of={later.teacherRecommendation}>
              <RecommendedTeachers adverts={later.teacherRecommendation} cornerMarkerBg={theme.cornerMarkerBg} />
            </Boundary>
            <Boundary of={later.preLiveData}>
              <TeacherLives lives={later.preLiveData} />
            </Boundary>
            <Boundary of={later.hotNewsList}>
              {later.hotNewsTypeList.length > 0 && later.hotNewsList.length > 0 && (
                <HotNews columns={later.hotNewsTypeList} groups={later.hotNewsList} />
              )}
            </Boundary>
          </ScrollView>
          <BottomBar isCollapsed={way === 'first' || way === 'down'} />
          <ServiceButton way={way} />
        </View>
        {(content.isLost || (!hasNetwork && content.banner.length === 0)) && <NoNetwork retry={() => void load()} />}
        <Loading isVisible={isCovered && content.isLoading} height={marginTop + HEADER} />
        <PlusBulletBox isVisible={isMenuOpen} onClose={() => setMenuOpen(false)} />
        <HomePopups chain={chain} />
      </View>
    </HomePlaceContext>
  );
}

/**
 * Added to marginTop for the height that Loading gets. Standing below Home is fine, since it is
 * read only when Home renders.
 */
const HEADER = 56;

/** The dialogs over Home: they begin with each category, and go on by what happens elsewhere. */
function usePopupChain(examtype: number | null): PopupChain {
  // The chain gets a function that reads the store, not a copy of the state, so it sees the app's
  // state at the moment it asks.
  const store = useStore<{app: AppModelState}>();
  // Made in the initializer of useState, so renders share one chain and its queue survives a
  // change of category.
  const [chain] = useState(() => new PopupChain(() => store.getState().app));
  // Runs again for each new exam type, and waits while there is none.
  useEffect(() => {
    if (examtype !== null) void chain.start(examtype);
  }, [chain, examtype]);
  // Kept apart from the effect above: its cleanup must run when Home goes away, not with each
  // change of category.
  useEffect(() => () => chain.queue.end(), [chain]);
  // Consent, login, the skip button and a closed web page each move the chain on. chain.skip and
  // chain.webPageClosed are passed without their object, so they must stay bound to it.
  useAppEvent('agreement', () => void chain.queue.grant());
  useAppEvent('Login', (uid) => void chain.checkReview(uid));
  useAppEvent('clickSkipImmediately', chain.skip);
  useWebPageClosed(chain.webPageClosed);
  return chain;
}

/** Calls back when the phone is online again. */
function useNetworkReturn(onReturn: () => void) {
  const hasNetwork = useApp((app) => app.hasNetwork);
  // Starts as false, so opening the page online is not taken for a return. Going online, offline,
  // online calls back once, at the last step.
  const wasOffline = useRef(false);
  // Keeps the effect tied to hasNetwork alone, while the callback still sees the exam type and
  // banners of the latest render.
  const handleReturn = useEffectEvent(onReturn);
  useEffect(() => {
    if (hasNetwork && wasOffline.current) handleReturn();
    wasOffline.current = !hasNetwork;
  }, [hasNetwork]);
}

/** Tells once in a run which category the app has started with. */
function useLaunchReport(examtype: number | null, categories: ExamCategory[]) {
  // The categories are needed to find the one that belongs to the id, so both must have arrived.
  const isReady = examtype !== null && categories.length > 0;
  const tell = useEffectEvent(async () => {
    // Nothing is reported unless the stored agreement is '1'. It is read when the report is due,
    // not when the page opens.
    if ((await Storage.getStorageValue('Agreement')) !== '1') return;
    // An id that is not among the categories is reported as everything.
    reportVisit(visits.launch(categories.find(({id}) => id === examtype) ?? everything));
  });
  // Depends on isReady alone: as long as that stays true, choosing another category sends no
  // second launch report.
  useEffect(() => {
    if (isReady) tell().catch(harmless);
  }, [isReady]);
}

const useStyles = createStyles({
  page: {flex: 1, backgroundColor: shades.page},
  fill: {flex: 1},
  content: {paddingBottom: 72},
});
