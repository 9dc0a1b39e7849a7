/*
 * Loads one question and the student's notes on it by two separate requests, and draws the
 * question with the renderers of the answering screen. `LoadState` holds the place of the question
 * until its data is there. `Explained` then starts the discussion and fills the two contexts
 * around the renderers. The header button toggles the notes panel, which lies beside the question
 * in the tree and so does not depend on its loading.
 */
import {useEffect, useState} from 'react';

import {Card} from '../../../components/Card';
import {HeaderButton} from '../../../components/HeaderButton';
import {LoadState} from '../../../components/LoadState';
import {Page} from '../../../components/Page';
import {useParams} from '../../../hooks/useParams';
import {useRequest} from '../../../hooks/useRequest';
import {navigate} from '../../../navigation';
import {CommentTarget} from '../../../services/commentApi';
import type {Question} from '../../../services/questionRecords';
import {tikuApi} from '../../../services/tikuApi';
import {useDiscussion} from '../DoQuestion/discussion/useDiscussion';
import {prepare} from '../DoQuestion/engine/paper';
import {QuestionBody} from '../DoQuestion/parts';
import {useReadingSize} from '../DoQuestion/readingSize';
import {QuestionContext, SlideContext} from '../DoQuestion/renderer';
import {SubQuestions} from '../DoQuestion/renderers/SubQuestion';
import {NotesPanel} from './NotesPanel';

/** A question with its explanation, its discussion and the student's notes on it. Here it is only read. */
export default function QuestionDetail() {
  const {id = 0, subjectID = 0} = useParams<'QuestionDetail'>();
  const [hasNotes, setNotes] = useState(false);
  const question = useRequest(() => tikuApi.getQuestionDetail({subjectID, questionID: id}), [subjectID, id], {quiet: true});
  // Notes that are still loading or have failed count as an empty list below, so they never hold
  // back the question.
  const notes = useRequest(() => tikuApi.getMyQuestionNote({subjectId: subjectID, questionId: id}), [subjectID, id], {quiet: true});

  return (
    <Page title="我的笔记" action={<HeaderButton label="查看笔记" onPress={() => setNotes(!hasNotes)} />}>
      {question.data ? <Explained key={id} question={prepare(question.data)} subjectID={subjectID} /> : <LoadState {...question} />}
      <NotesPanel isVisible={hasNotes} notes={notes.data ?? []} onClose={() => setNotes(false)} />
    </Page>
  );
}

/**
 * Fills the callbacks that `useDiscussion` and the slide context ask for but that have no effect
 * on this screen.
 */
const nothing = () => undefined;

/**
 * Mounted only once the question is there, so that `useDiscussion` starts with a loaded question's
 * id; a hook could not be skipped inside the parent while the data is missing. The parent's `key`
 * mounts it anew for another id, which drops the state of the earlier discussion.
 */
function Explained({question, subjectID}: {question: Question; subjectID: number}) {
  const {id} = question;
  const {fontSize, lineHeight} = useReadingSize();
  const {discussion, published} = useDiscussion({
    target: CommentTarget.Question,
    fk: id,
    fkSub: subjectID,
    isMoreByPage: true,
    scrollTo: nothing,
    showBar: nothing,
  });
  // `void` turns the result into undefined, since React takes whatever an effect returns for its
  // cleanup function. The discussion loads again if the hook hands out another `discussion`
  // object.
  useEffect(() => void discussion.load(), [discussion]);

  const settings = {isExamMock: false, allAnalysisMode: true, autoAnalysisToggle: false, subjectID, fontSize, lineHeight, canCopy: false, questionTypeIds: []};
  const redirectVideoPlayer = (videoId: number) => navigate('VideoAnalysisPage', {videoId, questionId: id, subjectID, isComprehensive: false});
  return (
    <QuestionContext value={settings}>
      <SlideContext value={{_question: question, ...published, redirectWrongFeedback: nothing, redirectVideoPlayer}}>
        <Card>
          <QuestionBody question={question} isDetail />
          {question.subQuests && <SubQuestions subQuestions={question.subQuests} isDetail />}
        </Card>
      </SlideContext>
    </QuestionContext>
  );
}
