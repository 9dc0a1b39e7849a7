import {useDeferredValue, useEffect} from 'react';
import {View} from 'react-native';

import {createStyles} from '../../../components/createStyles';
import Loading from '../../../components/loading';
import {Pager} from '../../../components/Pager/Pager';
import {shades} from '../../../components/shades';
import {UnLogin} from '../../../components/UnLogin';
import {useApp} from '../../../hooks/useApp';
import {useParams} from '../../../hooks/useParams';
import {goLogin} from '../../../navigation/signInGate';
import {QuestionTypeEnum} from '../../../services/questionEnums';
import {harmless} from '../../../utils/harmless';
import {useStore} from '../../../utils/Store';
import {Countdown} from '../components/Countdown';
import type {DoQuestionParams} from '../params';
import {isPaper} from './engine/entries';
import {holds} from './engine/opening';
import type {Session} from './engine/Session';
import {SessionContext, useNewSession} from './engine/useSession';
import {AllPanels} from './panels/AllPanels';
import {loadRenderer, loadRenderers} from './parts';
import {useReadingSize} from './readingSize';
import {QuestionContext} from './renderer';
import Slide from './Slide';
import {SwipeTip} from './SwipeTip';
import HeaderTools from './tools/HeaderTools';
import {useCopyPermission} from './useCopyPermission';
import {useScreenLife} from './useScreenLife';

// Most lists begin with a choice: its code comes along with the screen's.
loadRenderer(QuestionTypeEnum.SingleChoice).catch(harmless);

/** By then the first question shows: the code of the others doesn't hold it up. */
const SHOWN = 1000;

/** Answers or reviews any list of questions; `entry` names where they come from. */
export default function DoQuestion() {
  // Not a copy: `start` remembers this very record, so that a list is cleared only once.
  const params = useParams<'DoQuestion'>() as DoQuestionParams;
  // A link, a notice or a dialog can put other params under the open screen.
  return <QuestionList key={JSON.stringify(params)} params={params} />;
}

/** One opening of the screen. */
function QuestionList({params: given}: {params: DoQuestionParams}) {
  const styles = useStyles();
  const session = useNewSession(given);
  useScreenLife(session);
  const {params, subjectID} = session;
  const {fontLevel, handleChangeFontSize, ...readingSize} = useReadingSize();
  const permission = useCopyPermission(subjectID);
  const autoAnalysisToggle = useStore(session, ({isAutoNext}) => isAutoNext);
  const isLoading = useStore(session, (state) => state.isLoading);
  const isHandingIn = useStore(session, (state) => state.isHandingIn);

  const settings = {
    isExamMock: isPaper(params),
    allAnalysisMode: Boolean(params.isAnalysisMode),
    autoAnalysisToggle,
    subjectID,
    ...readingSize,
    ...permission,
  };
  return (
    <SessionContext value={session}>
      <QuestionContext value={settings}>
        <View style={styles.page}>
          <Header session={session} />
          <View style={styles.body}>
            <Questions session={session} />
            <Loading isVisible={isLoading} />
          </View>
          <Loading isVisible={isHandingIn} />
        </View>
        <AllPanels fontLevel={fontLevel} handleChangeFontSize={handleChangeFontSize} />
      </QuestionContext>
    </SessionContext>
  );
}

function Header({session}: {session: Session}) {
  const {params, panels, memorize, toggleMore} = session;
  const isDone = useDeferredValue(useStore(session, ({questions, curIndex}) => Boolean(questions[curIndex]?.isDone)));
  const isMemorizationMode = useStore(session, (state) => state.isMemorizationMode);
  return (
    <HeaderTools
      routeParams={params}
      startPracticingMode={Boolean(params.startPracticingMode)}
      startMemorizationMode={isMemorizationMode}
      isAnalysisMode={isDone}
      handleToggleMyNote={() => panels.toggle('notes')}
      handleToggleMoreFunction={toggleMore}
      handleToggleMemorizationMode={memorize}
    />
  );
}

function Questions({session}: {session: Session}) {
  const styles = useStyles();
  const {panels, goTo, params} = session;
  const count = useStore(session, ({questions}) => questions.length);
  const curIndex = useStore(session, (state) => state.curIndex);
  const timer = useStore(session, (state) => state.timer);
  const isHeld = useStore(session, (state) => holds(state.questions[state.curIndex], params));
  const isLocked = useStore(session, (state) => state.isLocked);
  const isLoading = useStore(session, (state) => state.isLoading);
  const isSignedIn = useApp((app) => app.login);
  useEffect(() => {
    const timer = setTimeout(() => loadRenderers(session.state.questions), SHOWN);
    return () => clearTimeout(timer);
  }, [count, session]);
  // The host doesn't tell when its sign-in page was closed: who hasn't signed in there finds a button for it.
  if (curIndex < 0) return isSignedIn || isLoading ? null : <UnLogin gotoLogin={() => goLogin()} />;

  const onRefused = (index: number) => {
    if (index === count) panels.open('lastQuestion');
    else if (isHeld) panels.open('oneChoice');
  };
  return (
    <>
      <Pager
        count={count}
        index={curIndex}
        onChange={goTo}
        lock={isHeld ? 'all' : undefined}
        isStill={isLocked}
        onRefused={onRefused}
        renderPage={(index) => <Slide index={index} total={count} />}
      />
      {session.isSat && (
        <View pointerEvents="none" style={styles.clock}>
          <Countdown secondTimer={timer} handleTimer={session.tick} />
        </View>
      )}
      <SwipeTip />
    </>
  );
}

const useStyles = createStyles({
  page: {flex: 1, backgroundColor: shades.paper},
  body: {flex: 1},
  // Level with the line that tells the place in the list.
  clock: {position: 'absolute', top: -5, left: 0, right: 15},
});
