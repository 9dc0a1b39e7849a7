/*
 * Draws one page of the pager and ties it to the session. The question at the page's index comes
 * out of the session's store, and answers, sub-answers and analysis toggles go back to the session
 * under that same index. The option area gets the question as it stands, while progress, tools and
 * the slide's context get a deferred copy that may lag a render behind. Once the analysis shows,
 * its statistic and discussion are loaded, and the discussion bar can take the place of the tools.
 */
import {useDeferredValue, useEffect, useEffectEvent, useRef, type ComponentRef, type ReactNode} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';

import {Boundary} from '../../../components/Boundary';
import {createStyles} from '../../../components/createStyles';
import {navigate} from '../../../navigation';
import {CommentTarget} from '../../../services/commentApi';
import {Entry, QuestionTypeEnum} from '../../../services/questionEnums';
import {useStore} from '../../../utils/Store';
import {DiscussionAssistant, DiscussionBar} from './discussion/DiscussionBar';
import {useCommentBar} from './discussion/useCommentBar';
import {useDiscussion} from './discussion/useDiscussion';
import {resultMark} from './engine/card';
import {isPaper} from './engine/entries';
import {askToHandIn} from './engine/handIn';
import {redo} from './engine/moves';
import {useSession} from './engine/useSession';
import {QuestionBody} from './parts';
import {SlideContext} from './renderer';
import SubQuestion from './renderers/SubQuestion';
import {SubmitPointer} from './SubmitPointer';
import BottomTools from './tools/BottomTools';
import QuestionIndex from './tools/QuestionIndex';
import type {Question} from './types';
import {useFavourite} from './useFavourite';

/**
 * In milliseconds.
 */
const DOUBLE_TAP = 200;

/** The page of one question. */
export default function Slide({index, total}: {index: number; total: number}) {
  // An index outside the list gives undefined, and the page stays empty instead of failing on a
  // missing question.
  const question = useStore(useSession(), ({questions}) => questions[index]);
  return question ? (
    <Boundary of={question}>
      <QuestionPage question={question} index={index} total={total} />
    </Boundary>
  ) : null;
}

/** Takes no touch while its page turns up: a double tap on the question before must not answer one that nobody has read. */
function Answerable({children}: {children: ReactNode}) {
  const isTurning = useStore(useSession(), (state) => state.isTurning);
  return <View style={[layout.answerable, isTurning && layout.untouchable]}>{children}</View>;
}

/**
 * `index` counts from 0 and is the place in the session's `questions`; the session's calls find
 * the question by it, so it must not be swapped for the question's id.
 */
interface Props {
  question: Question;
  index: number;
  total: number;
}

/**
 * Hooks come in a fixed order here: `useCommentBar` yields the `moves` that `useDiscussion` needs,
 * and what that publishes goes into the slide's context for the renderers below.
 */
function QuestionPage({question, index, total}: Props) {
  const styles = useStyles();
  const session = useSession();
  const {params, subjectID} = session;
  const isShown = useStore(session, ({curIndex}) => curIndex === index);
  // Taken from the current question, not the deferred one, so that the sub-questions change over
  // together with the answer. Memorization doesn't count here, though it does for `showsAnalysis`.
  const isAnalysed = Boolean(question.isAnalysisMode || params.isAnalysisMode);
  const {id, questTypeID, subQuests} = question;
  // A tap colours its option first; what stands around it follows.
  const later = useDeferredValue(question);
  const showsAnalysis = Boolean(later.isAnalysisMode || later.isMemorizationMode || params.isAnalysisMode);

  const content = useRef<ComponentRef<typeof ScrollView>>(null);
  const subContent = useRef<ComponentRef<typeof ScrollView>>(null);
  // The scroller is handed over as a function because both refs are still empty during the first
  // render. With sub-questions their inner list is the one that scrolls to the discussion, so it
  // is preferred; `scrolling` likewise goes to the outer ScrollView only when there are no
  // sub-questions.
  const {isNear, handleDiscussionRef, scrolling, hideCallback, ...moves} = useCommentBar(() => subContent.current ?? content.current);
  const {discussion, published} = useDiscussion({target: CommentTarget.Question, fk: id, fkSub: subjectID, ...moves});
  const forDiscussion = {handleDiscussionRef, onLayoutCallback: discussion.onLayoutCallback};

  // An effect event reads the latest `index` and session without being a dependency, so `restore`
  // runs when the page mounts and not again at later renders.
  const onOpen = useEffectEvent(() => void session.restore(index));
  useEffect(() => onOpen(), []);
  // Runs when `showsAnalysis` turns true, or at mount if it already is. A new `discussion` object
  // from a later render doesn't load everything again, because the effect depends on the flag
  // alone.
  const onAnalysis = useEffectEvent(() => {
    void session.loadStatistic(index);
    void discussion.load();
  });
  useEffect(() => {
    if (showsAnalysis) onAnalysis();
  }, [showsAnalysis]);
  // Whoever comes back to a question starts at its top.
  useEffect(() => () => {
    // As a cleanup this runs whenever `isShown` flips, on leaving as well as on arriving, and at
    // unmount. By then the refs may be null, and `subContent` is empty without sub-questions,
    // hence the `?.`. The jump isn't animated, so no scrolling is seen while the page turns.
    content.current?.scrollTo({y: 0, animated: false});
    subContent.current?.scrollTo({y: 0, animated: false});
  }, [isShown]);

  // The bar replaces the tools only while the analysis shows and the discussion is near.
  // DiscussionAssistant stands outside that choice, so scrolling back and forth doesn't unmount
  // it.
  return (
    <SlideContext
      value={{
        _question: later,
        ...published,
        // A chapter is named only for a list that was entered by chapter; other entries send
        // undefined.
        redirectWrongFeedback: () =>
          navigate('WrongFeedback', {chapterid: params.entry === Entry.Chapter ? params.chapterID : undefined, subjectID, question_id: id, content: plainStem(later)}),
        redirectVideoPlayer: (videoId) =>
          navigate('VideoAnalysisPage', {videoId, questionId: id, subjectID, isComprehensive: questTypeID === QuestionTypeEnum.Comprehensive}),
      }}
    >
      <View style={styles.page}>
        <Progress question={later} index={index} total={total} />
        <ScrollView
          ref={content}
          style={styles.content}
          contentContainerStyle={styles.inside}
          showsVerticalScrollIndicator={false}
          keyboardShouldPersistTaps="handled"
          automaticallyAdjustKeyboardInsets
          scrollEventThrottle={16}
          {...(!subQuests?.length && scrolling)}
        >
          <Answerable>
            <QuestionBody question={question} handleAnswer={(_, answers) => session.answer(index, answers)} {...forDiscussion} />
          </Answerable>
        </ScrollView>
        {subQuests?.length ? (
          <Answerable>
            <SubQuestion
              subQuestions={subQuests}
              isAnalysisMode={isAnalysed}
              handleAnswer={(all, place) => session.answerSub(index, all, place)}
              handleScrollEnable={(isEnabled) => session.set({isLocked: !isEnabled})}
              listRef={subContent}
              scrolling={scrolling}
              {...forDiscussion}
            />
          </Answerable>
        ) : null}
        {showsAnalysis && isNear ? <DiscussionBar discussion={discussion} hideCallback={hideCallback} /> : <Tools question={later} index={index} />}
        <DiscussionAssistant discussion={discussion} />
      </View>
    </SlideContext>
  );
}

/**
 * The result mark is worked out only when this question or the whole list is in analysis. Until
 * then an empty mark is passed, so that the result isn't given away early.
 */
function Progress({question, index, total}: Props) {
  const session = useSession();
  const {params} = session;
  const name = useStore(session, (state) => state.name);
  return (
    <QuestionIndex
      info={name}
      qIndex={index}
      qId={question.id}
      total={total}
      entry={params.entry}
      mode={params.mode}
      isExamMock={isPaper(params)}
      startPracticingMode={Boolean(params.startPracticingMode)}
      isRight={question.isAnalysisMode || params.isAnalysisMode ? resultMark(question) : ''}
    />
  );
}

function Tools({question, index}: Omit<Props, 'total'>) {
  const session = useSession();
  const {params, panels, isPractice} = session;
  const {isCollected, toggleCollect} = useFavourite(question.id);
  // A ref, because remembering the time must not cause a render. It starts at 0, so the first tap
  // always passes.
  const lastToggle = useRef(0);
  const toggleAnalysis = () => {
    // Only an accepted tap moves the mark. With taps at 0, 150 and 250 ms the second is dropped,
    // and the third passes because it is measured from the first. Without this a double tap would
    // open the analysis and close it again.
    if (Date.now() - lastToggle.current < DOUBLE_TAP) return;
    lastToggle.current = Date.now();
    session.toggleAnalysis(index);
  };
  return (
    <>
      <BottomTools
        routeParams={params}
        isAnalysisMode={Boolean(question.isAnalysisMode)}
        startPracticingMode={Boolean(params.startPracticingMode)}
        startMemorizationMode={Boolean(question.isMemorizationMode)}
        isCollect={isCollected}
        handleToggleAnswerCard={() => panels.toggle('answerCard')}
        handleToggleCalculator={() => panels.toggle('calculator')}
        handleToggleExam={() => askToHandIn(session)}
        handleToggleAnalysisMode={toggleAnalysis}
        handleToggleCollect={toggleCollect}
        handleRedo={() => redo(session)}
      />
      {isPractice && <SubmitPointer question={question} />}
    </>
  );
}

/** A comprehensive question is reported by its first sub-question. */
const plainStem = ({questTypeID, content, subQuests}: Question): string => {
  // A missing or empty list of sub-questions gives undefined here, which the next line turns into
  // an empty text.
  const stem = questTypeID === QuestionTypeEnum.Comprehensive ? subQuests?.[0]?.content : content;
  // Only the tags go: `<p>1 + <b>2</b></p>` becomes `1 + 2`. Entities stay as they are written.
  return (stem ?? '').replace(/<[^<>]+>/g, '');
};

/**
 * React Native doesn't shrink views by default; with `flexShrink` a long question stays within the
 * page and scrolls.
 */
const layout = StyleSheet.create({answerable: {flexShrink: 1}, untouchable: {pointerEvents: 'none'}});

const useStyles = createStyles({
  page: {flex: 1},
  content: {flex: 1},
  inside: {paddingVertical: 15, paddingHorizontal: 15},
});
