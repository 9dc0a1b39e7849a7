/*
 * Plays the film for a question and puts two tabs below it, the discussion and the evaluations.
 * `Explanation` owns the shared state: which tab and dialog are open, whether a comment is being
 * written, and the answers given so far. Requests for the film and the knowledge points run by
 * question id; `lessonOf` turns the latter into the lesson that decides whether evaluating is
 * offered. After an evaluation is sent, the page closes the dialog, shows the evaluations tab,
 * thanks the student and loads the data anew.
 */
import {useEffect, useRef, useState, type ComponentRef} from 'react';
import {Keyboard, ScrollView, Text, View} from 'react-native';

import {createStyles} from '../../../components/createStyles';
import {LoadState} from '../../../components/LoadState';
import NormalHeader from '../../../components/NormalHeader';
import {Tabs} from '../../../components/Pager/Tabs';
import {shades} from '../../../components/shades';
import {usePlayerBox, VideoPlayer} from '../../../components/VideoPlayer/VideoPlayerIndex';
import {useParams} from '../../../hooks/useParams';
import {useRequest} from '../../../hooks/useRequest';
import {useStatusBar} from '../../../hooks/useStatusBar';
import {goBack} from '../../../navigation';
import {appApi} from '../../../services/appApi';
import {CommentTarget} from '../../../services/commentApi';
import {eduApi} from '../../../services/eduApi';
import {marginTop} from '../../../utils/device/statusBarRoom';
import {useStore} from '../../../utils/Store';
import {CommentCard} from '../DoQuestion/discussion/CommentCard';
import {DiscussionAssistant, DiscussionBar} from '../DoQuestion/discussion/DiscussionBar';
import {useDiscussion} from '../DoQuestion/discussion/useDiscussion';
import type {VideoAnalysisPageParams} from '../params';
import {AskBar} from './AskBar';
import {EvaluatedDialog} from './EvaluatedDialog';
import {asksAtEnd, evaluationStep, lessonOf, type PointAnswers} from './evaluation';
import {EvaluationList} from './EvaluationList';
import {showMyEvaluations} from './showMyEvaluations';
import {StartEvaluationDialog} from './StartEvaluationDialog';
import {useEvaluations} from './useEvaluations';
import {VideoRating} from './VideoRating';

/** The film that explains a question, with its discussion and what students say of the lesson. */
export default function VideoAnalysisPage() {
  const {videoId = 0, questionId = 0, subjectID = 0} = useParams<'VideoAnalysisPage'>();
  // Another video or question gives another key and so a fresh `Explanation`. Without it, the
  // `VideoRating` made once in `useState`, the answers and an open dialog would carry over to the
  // next film. The space keeps pairs such as 1 and 23 apart from 12 and 3.
  return <Explanation key={`${videoId} ${questionId}`} videoId={videoId} questionId={questionId} subjectID={subjectID} />;
}

const TABS = ['问答', '评价'];
/**
 * The place of '评价' in `TABS`; the two have to change together.
 */
const EVALUATIONS = 1;
/** Until the dialog that asked has gone. */
const THANKS = 300;

function Explanation({videoId, questionId, subjectID}: Omit<VideoAnalysisPageParams, 'isComprehensive'>) {
  const styles = useStyles();
  const list = useRef<ComponentRef<typeof ScrollView>>(null);
  const [tab, setTab] = useState(0);
  const [isWriting, setWriting] = useState(false);
  // Undefined means that no dialog is open; a single value also keeps both from being open at
  // once.
  const [dialog, setDialog] = useState<'start' | 'evaluated'>();
  // Held here because the dialog is unmounted when it closes.
  const [answers, setAnswers] = useState<PointAnswers>({});
  useStatusBar('light-content');

  const film = useRequest(() => appApi.GetQuestionVideoInfo({id: questionId}), [questionId], {quiet: true});
  const {player, isFullScreen, onLayout} = usePlayerBox(Boolean(film.data?.playURL));
  const points = useRequest(() => eduApi.getLessonKnowledgePoints({resourceId: questionId, resourceType: '2'}), [questionId], {quiet: true});
  // Until the points arrive, `lessonOf(undefined)` gives no teacher and an empty list, so
  // `isOffered` is false and no button for evaluating shows.
  const lesson = lessonOf(points.data);
  const {evaluations, star} = useEvaluations(questionId);
  // The initializer runs once for each mount, so likes and pending writes stay with one
  // `VideoRating` across renders.
  const [rating] = useState(() => new VideoRating(videoId));
  const like = useStore(rating, (state) => state.like);
  const {discussion, published} = useDiscussion({
    target: CommentTarget.Video,
    fk: videoId,
    fkSub: questionId,
    fkSub2: subjectID,
    isMoreByPage: true,
    openingDelay: 300,
    confirmsAll: true,
    // The discussion doesn't own the `ScrollView`, so it scrolls through this callback; the
    // optional chaining covers the time when the list isn't mounted.
    scrollTo: (y) => list.current?.scrollTo({y}),
    showBar: () => setWriting(true),
  });
  useEffect(() => {
    void rating.load();
    void discussion.load();
  }, [rating, discussion]);

  // The tab changes too, since a question asked from the evaluations would otherwise be written
  // out of sight of the discussion.
  const ask = () => {
    setWriting(true);
    setTab(0);
  };
  // A lesson still open for evaluation leads to the form, one already evaluated to the thanks with
  // the way to the student's ratings.
  const evaluate = () => setDialog(evaluationStep(lesson));
  // The form has to go before the thanks come, so the second dialog waits 300 milliseconds.
  // Reloading the evaluations brings in the new one, and reloading the points refreshes
  // `isEvaluate`, by which `evaluate` and `onEnd` choose what to open.
  const sendEvaluationCompleted = () => {
    setDialog(undefined);
    setAnswers({});
    setTab(EVALUATIONS);
    setTimeout(() => setDialog('evaluated'), THANKS);
    void evaluations.reload();
    void points.reload();
  };

  // Without a film address, a header takes the player's place, with the loading or error state
  // below it. Full screen hides both bottom bars but leaves `isWriting` alone, so the comment bar
  // is back afterwards. The end of the film opens the form only if `asksAtEnd` agrees, which
  // leaves out students who have evaluated already.
  return (
    <View style={styles.page} onLayout={onLayout}>
      {film.data?.playURL ? (
        <View style={[styles.film, !isFullScreen && {paddingTop: marginTop}]}>
          <VideoPlayer
            ref={player}
            videoURL={film.data.playURL}
            showShareBtn={false}
            isKeyBoardShow={() => Keyboard.isVisible()}
            onChangeOrientation={(toFullScreen) => toFullScreen && Keyboard.dismiss()}
            onTapBackButton={goBack}
            onEnd={() => asksAtEnd(lesson) && setDialog('start')}
            showEvaluation={lesson.isOffered}
            onClickEvaluation={evaluate}
          />
        </View>
      ) : (
        <>
          <NormalHeader title="视频解析" bgColor="black" arrowColor="white" needDark={false} />
          {(film.loading || film.error) && <LoadState {...film} />}
        </>
      )}
      <View style={styles.tabs}>
        <View style={styles.titles}>
          <Tabs titles={TABS} index={tab} onChange={setTab} />
        </View>
        <Text style={styles.count}>{film.data && `播放次数：${film.data.playNum ?? 0}`}</Text>
      </View>
      <ScrollView ref={list} style={styles.list} contentContainerStyle={styles.inside} keyboardShouldPersistTaps="handled">
        {tab === EVALUATIONS ? (
          <EvaluationList evaluations={evaluations} lesson={lesson} star={star} />
        ) : (
          <CommentCard {...published} onLayoutCallback={discussion.onLayoutCallback} />
        )}
      </ScrollView>
      {!isFullScreen && isWriting && <DiscussionBar autoFocus discussion={discussion} hideCallback={() => setWriting(false)} />}
      {!isFullScreen && !isWriting && (
        <AskBar onAsk={ask} onEvaluate={lesson.isOffered ? evaluate : undefined} like={like} handleUseful={rating.toggleLike} />
      )}
      <DiscussionAssistant discussion={discussion} />
      {dialog === 'start' && (
        <StartEvaluationDialog
          lesson={lesson}
          questionId={questionId}
          answers={answers}
          onAnswer={(knowledgeId, answer) => setAnswers({...answers, [knowledgeId]: answer})}
          sendEvaluationCompleted={sendEvaluationCompleted}
          dismiss={() => setDialog(undefined)}
        />
      )}
      {dialog === 'evaluated' && (
        <EvaluatedDialog
          dismiss={() => setDialog(undefined)}
          myEvaluationHistory={() => {
            // Closed first, because `showMyEvaluations` may turn the phone and wait half a second
            // before it opens the list; the dialog would stay up meanwhile.
            setDialog(undefined);
            showMyEvaluations();
          }}
        />
      )}
    </View>
  );
}

const useStyles = createStyles({
  page: {flex: 1, backgroundColor: shades.paper},
  film: {backgroundColor: 'black'},
  tabs: {flexDirection: 'row', alignItems: 'center', borderBottomWidth: 1, borderColor: shades.line, backgroundColor: shades.surface},
  titles: {width: 160},
  count: {flex: 1, paddingRight: 15, fontSize: 12, textAlign: 'right', color: shades.quietText},
  list: {flex: 1},
  inside: {flexGrow: 1, paddingHorizontal: 15, paddingBottom: 20},
});
