/*
 * Renders the comment bar and the assistant dialog against a make-believe school and checks what
 * they report to their owner. The bar's tests type and press as a student would, and the dialog's
 * tests also move a fake clock. Where the order of answers matters, `answerLate` holds the
 * requests until a test releases them by their place.
 */
import {act, fireEvent, screen, waitFor} from '@testing-library/react';
import {useState} from 'react';

import {phone} from '../../../../host/phone';
import {renderView} from '../../../../testing/renderView';
import {useSchool, type TestSchool} from '../../../../testing/school';
import {AssistantDialog} from './AssistantDialog';
import {Comment, type CommentProps} from './Comment';

let school: TestSchool;
beforeEach(() => void (school = useSchool()));
/** Answers such requests one by one, when the test says so. */
function answerLate(part: string) {
  // Keeps the resolver of each request in order of arrival: place 0 is the first request, and a
  // test may answer place 1 before it. The test has to wait until the request is there, or there
  // is no resolver to call.
  const waiting: ((answer: unknown) => void)[] = [];
  school.reply(part, () => new Promise((resolve) => waiting.push(resolve)));
  return (place: number, answer: unknown) => act(async () => waiting[place]!(answer));
}
/**
 * The async `act` also lets promises that the click has started settle, so that a test can look at
 * the result right after it.
 */
const press = (name: string) => act(async () => void fireEvent.click(screen.getByRole('button', {name})));

describe('the comment bar', () => {
  const reports = {
    handleSubmitComment: jest.fn(),
    onHandleReplyComment: jest.fn(() => Promise.resolve()),
    ResetReplyStatus: jest.fn(),
    clickSimilarQuestion: jest.fn(),
  };
  // This forgets the calls but keeps the implementations: `onHandleReplyComment` still returns a
  // promise that resolves.
  beforeEach(() => jest.clearAllMocks());

  // The bar is a controlled field, so this owner holds its text. Without it a typed value would
  // not stay, nor could the field be seen to empty itself after sending.
  function Bar(props: Partial<CommentProps>) {
    const [text, setText] = useState('');
    return <Comment {...reports} text={text} onChangeText={setText} pageSource="QuestionType" fk={1234} fkSub={9239} {...props} />;
  }
  const field = () => screen.getByRole<HTMLTextAreaElement>('textbox', {name: '评论'});
  const write = (value: string) => {
    fireEvent.focus(field());
    fireEvent.change(field(), {target: {value}});
  };

  // The length is taken after trimming: the first text has four characters without its spaces and
  // is refused, the second has exactly five and goes out trimmed. A space inside counts and stays,
  // as in "IFRS 15". A reply has no lower limit, so even an empty one is passed on.
  test.each([
    ['  四个字啊  ', false, undefined, undefined],
    ['  五个字了吧  ', false, '五个字了吧', undefined],
    ['IFRS 15', false, 'IFRS 15', undefined],
    ['好', true, undefined, '好'],
    ['', true, undefined, ''],
  ])('"%s" as an answer: %s', async (text, isReply, comment, reply) => {
    renderView(<Bar isReply={isReply} placeholder={isReply ? '小满' : undefined} />);
    write(text);
    await press('发送');
    expect(reports.handleSubmitComment.mock.calls.flat()).toEqual(comment === undefined ? [] : [comment]);
    expect(reports.onHandleReplyComment.mock.calls.flat()).toEqual(reply === undefined ? [] : [reply]);
    const isRefused = comment === undefined && reply === undefined;
    expect(phone.calls.some(({args}) => args[0] === '评论内容不能少于5个字符哦')).toBe(isRefused);
  });

  // The rejection holds for one call. The first press keeps text and reply target, and the second
  // meets the resolving default, which empties the field and resets the reply.
  test('an answer that fails stays in the open bar', async () => {
    reports.onHandleReplyComment.mockRejectedValueOnce({msg: '不行'});
    renderView(<Bar isReply placeholder="小满" />);
    expect(field().placeholder).toBe('回复：小满');
    write('谢谢');
    await press('发送');
    expect(field().value).toBe('谢谢');
    expect(reports.ResetReplyStatus).not.toHaveBeenCalled();
    await press('发送');
    expect(field().value).toBe('');
    expect(reports.ResetReplyStatus).toHaveBeenCalled();
  });

  test('suggestions follow the newest text, and nothing but their words is drawn', async () => {
    const suggestion = (content: string) => ({comment_question_list: [{id: 1, comment_question: {id: 88, content}}]});
    const answer = answerLate('/getSimilarQuestion');
    const {container} = renderView(<Bar />);
    write('折');
    write('折旧');
    await waitFor(() => expect(school.sent('/getSimilarQuestion')).toHaveLength(2));
    expect(school.sent('/getSimilarQuestion')[1]!.body).toMatchObject({content: '折旧', scene: 'QuestionType', fk: 1234, fkSub: 9239});
    // The second request is answered before the first, so 折扣 must not replace 折旧. The content
    // mixes a font tag, an image, an escaped bracket and a script: the words remain, and `&lt;` is
    // shown as a plain character.
    await answer(1, suggestion('<p><font color="red">折旧</font>怎么<img src="x" onerror="alert(1)">算&lt;年&gt;</p><script>alert(2)</script>'));
    await answer(0, suggestion('折扣'));
    expect(container.querySelector('script, [onerror], [src="x"]')).toBeNull();

    // The button's name is the text of its runs joined. The report carries 88, the id of the
    // comment, and not 1, the id of the row.
    await press('折旧怎么算<年>');
    expect(reports.clickSimilarQuestion).toHaveBeenCalledWith(88);
    expect(screen.queryByText('相似问题')).toBeNull();
  });
});

describe('the assistant', () => {
  const reports = {waitTeacherAnswer: jest.fn(), solved: jest.fn(), dismiss: jest.fn()};
  let answer: ReturnType<typeof answerLate>;
  // The fake clock has to be in place before the dialog is rendered, or its timers would run on
  // real time. Each test then starts four seconds after the student has asked for the assistant,
  // with the request still open.
  beforeEach(async () => {
    jest.useFakeTimers();
    jest.clearAllMocks();
    answer = answerLate('/getChatGpt');
    renderView(<AssistantDialog {...reports} questionID={1234} pageSource="questionReply" commentString="为什么选A呢" />);
    await press('Pelimor智能学习助手解答无需等待，立即识别并回答您的问题立即体验');
    await act(async () => jest.advanceTimersByTimeAsync(4000));
  });
  afterEach(() => jest.useRealTimers());
  // A button with a label is known by it, others by their text, in the order of the page.
  const buttons = () => screen.getAllByRole('button').map((button) => button.getAttribute('aria-label') ?? button.textContent);

  test('an answer in time is shown and handed back', async () => {
    expect(school.sent('/getChatGpt')[0]!.body).toEqual({ask: '为什么选A呢', scene: 'questionReply', sceneKey: '1234'});
    await answer(0, '因为B不对');
    await act(async () => jest.advanceTimersByTimeAsync(7000));
    expect(screen.getByText('因为B不对')).toBeVisible();
    await press('解决了');
    expect(reports.solved).toHaveBeenCalledWith('因为B不对');
  });

  // With the four seconds of the setup, 5900 ms make 9.9 seconds, and the dialog still offers to
  // stop waiting. Another 100 ms complete ten seconds and bring the excuse, which the answer then
  // replaces.
  test('a late answer takes the place of the excuse', async () => {
    await act(async () => jest.advanceTimersByTimeAsync(5900));
    expect(buttons()).toEqual(['不再等待']);
    await act(async () => jest.advanceTimersByTimeAsync(100));
    expect(buttons()).toEqual(['不等了，希望老师来回答']);
    await answer(0, '因为B不对');
    expect(buttons()).toEqual(['解决了', '没解决，希望老师来回答']);
  });

  // An empty result is treated alike whether its code says success or failure: no button claims
  // that the question is solved. The remaining one reports 2, where `DiscussionAssistant` posts 1
  // for a solved question.
  test.each([200, 500])('no answer has solved nothing: a teacher is to answer (%i)', async (code) => {
    await answer(0, Response.json({code, result: null}));
    expect(screen.getByText('请求失败，请返回重试!')).toBeVisible();
    expect(buttons()).toEqual(['没解决，希望老师来回答']);
    await press('没解决，希望老师来回答');
    expect(reports.waitTeacherAnswer).toHaveBeenCalledWith(2);
  });

  // The 500 ms give the dialog time to close before the report is counted.
  test('the back key closes it without a decision', async () => {
    act(phone.back);
    await act(async () => jest.advanceTimersByTimeAsync(500));
    expect(reports.dismiss).toHaveBeenCalledTimes(1);
    expect(reports.waitTeacherAnswer).not.toHaveBeenCalled();
  });
});
