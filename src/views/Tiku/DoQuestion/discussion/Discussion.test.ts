/*
 * Runs Discussion against a simulated school and checks its state, the requests sent, the toasts
 * shown and the offsets scrolled to. Each test signs in to a new school, and open() fills it with
 * comments and loads the first page. The refusal of a request has to be set up before the call
 * that it should hit. No component is rendered, so the tests report layouts and write drafts
 * themselves.
 */
import {SUBJECT} from '../../../../../school/data/ids';
import {phone} from '../../../../host/phone';
import {CommentTarget} from '../../../../services/commentApi';
import {signInAs, useSchool, type TestSchool} from '../../../../testing/school';
import {Discussion, draftOf, type DiscussionOptions} from './Discussion';

/**
 * Used both as `fk` and in the target of each seeded comment, which ties the comments to the
 * discussion under test.
 */
const QUESTION = 9239001;
let school: TestSchool;
beforeEach(() => {
  school = useSchool();
  // The seeded authors start at 5000, so at first no comment belongs to the student who is signed
  // in.
  signInAs(school, '1001');
});
/** The school refuses the next such request. */
function refuseNext(part: string) {
  const speak = school.reply(part, () => {
    // Takes the refusal away before rejecting, so one request fails and a retry gets through.
    speak();
    return Promise.reject({code: 500, msg: '老师正在备课'});
  });
}

/**
 * Shared by all tests, so open() empties it. It does so in place, because scrollTo pushes into
 * this same array.
 */
const offsets: number[] = [];
/**
 * Ids run from 1 to count and the list comes newest first: with 12 comments the first page holds
 * 12 to 8. The ids in `picked` go to topComments and are left out of the list.
 */
async function open(count: number, options: Partial<DiscussionOptions> = {}, picked: number[] = []) {
  school.state.bank.comments = Array.from({length: count}, (_, index) => ({
    id: index + 1,
    userID: 5000 + index,
    avatar: '',
    nickname: `同学${index + 1}`,
    username: '',
    createdAt: '',
    content: `第${index + 1}条`,
    target: `3:${QUESTION}`,
    isPicked: picked.includes(index + 1),
    likes: [],
    children: [],
  }));
  offsets.length = 0;
  const scrollTo = (offset: number) => offsets.push(offset);
  const discussion = new Discussion({
    target: CommentTarget.Question,
    fk: QUESTION,
    fkSub: SUBJECT.accounting,
    scrollTo,
    showBar: () => undefined,
    openingDelay: 0,
    ...options,
  });
  // Waits for the first page but not for the picked comments, which load() requests on the side.
  await discussion.load();
  return discussion;
}
const shown = ({state}: Discussion) => [state.comments.length, state.hasMore];
const toasts = () => phone.calls.filter(({operation}) => operation === 'showToast').map(({args}) => args[0]);

// Ten comments tell the two modes apart. By the school's count, 10 > 10 is false and the second
// page ends the list. By full pages, that page brought 5 of 5 and promises another, so it takes a
// third, empty one to end it.
test.each([
  [12, false, [[5, true], [10, true], [12, false]]],
  [10, false, [[5, true], [10, false]]],
  [10, true, [[5, true], [10, true], [10, false]]],
  [0, true, [[0, false]]],
])('%i comments, more by full pages: %s', async (count, isMoreByPage, steps) => {
  const discussion = await open(count, {isMoreByPage});
  for (const step of steps) {
    expect(shown(discussion)).toEqual(step);
    await discussion.handleMore();
  }
});

test('until the first page has come, nobody knows whether there are comments', async () => {
  refuseNext('/comment/list');
  const discussion = await open(3);
  expect(discussion.state).toMatchObject({loading: false, error: {msg: '老师正在备课'}, comments: []});
  // Not awaited yet, because load() sets `loading` before its first wait and that moment is what
  // the next line checks. A second load() does something only because the first one failed.
  const again = discussion.load();
  expect(discussion.state.loading).toBe(true);
  await again;
  expect(discussion.state).toMatchObject({loading: false, error: undefined, comments: [{}, {}, {}]});
});

test('a page that fails is asked for again, and a new comment moves nothing out of the list', async () => {
  const discussion = await open(12);
  refuseNext('/comment/list');
  await discussion.handleMore();
  // The page number hasn't moved, so the next handleMore() asks for page 2 again.
  expect([...shown(discussion), toasts()]).toEqual([5, true, ['老师正在备课']]);

  await ask(discussion, '请问这里为什么选A');
  await discussion.post(0);
  // The new comment 13 shifts the school's pages: page 2 is now 8 to 4, and 8 is already held. It
  // is dropped as a duplicate, which leaves 13 to 4; page 3 then adds 3 to 1, and 13 > 13 ends the
  // list.
  await discussion.handleMore();
  await discussion.handleMore();
  expect(discussion.state.comments.map(({id}) => id)).toEqual([13, 12, 11, 10, 9, 8, 7, 6, 5, 4, 3, 2, 1]);
  expect(discussion.state.hasMore).toBe(false);
});

/**
 * Writes the draft and submits it as the bar would. submit() passes the question on by a timer,
 * set to 0 in open(), so the 5 ms wait lets it fire first.
 */
async function ask(discussion: Discussion, question: string) {
  discussion.write(question);
  discussion.submit(question);
  await new Promise((resolve) => setTimeout(resolve, 5));
}

const question = '请问这里为什么选A';
// Each row gives the status, the assistant's answer, the request to refuse and the outcome. A
// refused question keeps its draft and adds nothing. A refused answer comes after the question was
// taken, so the question stays in the list and the draft is gone. Without an assistant id the
// answer is still posted, but under the student's own name.
test.each([
  ['a teacher is to answer', 0, undefined, '', {draft: '', comments: [question], replies: [], toasts: []}],
  ['the answer helped', 1, '因为B不对', '', {draft: '', comments: [question], replies: ['Pelimor智能学习助手：因为B不对'], toasts: ['发送成功']}],
  ['the school refuses the question', 2, undefined, '/create', {draft: question, comments: [], replies: [], toasts: ['老师正在备课']}],
  ['the school refuses the answer', 1, '因为B不对', '/reply', {draft: '', comments: [question], replies: [], toasts: ['老师正在备课']}],
  ['the assistant has no id', 1, '因为B不对', '/getRobot', {draft: '', comments: [question], replies: ['林小夏：因为B不对'], toasts: ['发送成功']}],
] as const)('asking: %s', async (_, status, answer, refused, expected) => {
  const discussion = await open(0);
  await ask(discussion, question);
  // Submitting leaves the draft in place; it goes once the school has taken the question.
  expect([discussion.state.commentString, draftOf(discussion.state)]).toEqual([question, question]);
  if (refused) refuseNext(refused);
  await discussion.post(status, answer);

  const {comments} = discussion.state;
  const replies = comments.flatMap(({children = []}) => children.map(({nickname, content}) => `${nickname}：${content}`));
  expect({draft: draftOf(discussion.state), comments: comments.map(({content}) => content), replies, toasts: toasts()}).toEqual(expected);
  // Holds for every row: the question is sent exactly once, with the status, even when it is
  // refused.
  expect(school.sent('/create')).toMatchObject([{body: {content: question, device: 2, robot_deal_status: status}}]);
});

test('on a slow line a question goes out once', async () => {
  const discussion = await open(0);
  await ask(discussion, question);
  // The first call marks itself as posting before it waits, so the second returns without a
  // request.
  const sending = [discussion.post(0), discussion.post(0)];
  discussion.dismissAssistant();
  // Submitting is refused while the post is under way, which is why commentString stays empty
  // below.
  await ask(discussion, question);
  expect(discussion.state.commentString).toBe('');
  await Promise.all(sending);
  expect(discussion.state.comments).toHaveLength(1);

  // With the post finished, the next question goes through as usual.
  await ask(discussion, '那么为什么不选B');
  await discussion.post(0);
  expect(discussion.state.comments).toHaveLength(2);
});

test('a question and each answer are written apart', async () => {
  const discussion = await open(2);
  const [first, second] = discussion.state.comments;
  // Files the text under whoever is being answered at that moment, or under the question when
  // there is nobody.
  const write = (text: string) => discussion.write(text, discussion.state.replyTo);
  write(question);
  discussion.handleReply(first!.id, first!);
  // Kept as the same object, because resetReply() compares targets by identity.
  const {replyTo} = discussion.state;
  expect(draftOf(discussion.state)).toBe('');
  write('谢谢');
  discussion.handleReply(second!.id, second!);
  expect(draftOf(discussion.state)).toBe('');

  // The first answer has arrived while the second is being written.
  discussion.write('', replyTo);
  // The target is now the second comment, so ending the first answer leaves it alone.
  discussion.resetReply(replyTo);
  expect(discussion.state.replyTo?.entry).toBe(second);
  discussion.resetReply(discussion.state.replyTo);
  // With no target left, the draft of the question shows again, untouched by both answers.
  expect(draftOf(discussion.state)).toBe(question);
});

test('an answer to an answer goes under the comment and names the student who is answered', async () => {
  const discussion = await open(2);
  discussion.handleReply(2, discussion.state.comments[0]!);
  await discussion.submitReply('同问');
  // Read from the state again, since adding an answer replaces the comment with a new object.
  discussion.handleReply(2, discussion.state.comments[0]!.children![0]!);
  await discussion.submitReply('懂了');
  expect(discussion.state.comments[0]!.children).toMatchObject([{targetNickname: '同学2'}, {targetNickname: '林小夏', content: '懂了'}]);
  // The answered entry is the student's own '同问', hence user 1001 and that text, while commentID
  // stays 2, the comment above both.
  expect(school.sent('/reply').at(-1)?.body).toEqual({content: '懂了', targetUserID: 1001, commentID: 2, device: 2, commentContent: '同问'});

  refuseNext('/reply');
  await expect(discussion.submitReply('再问')).rejects.toMatchObject({msg: '老师正在备课'});
  expect(discussion.state.comments[0]!.children).toHaveLength(2);
});

test('a like counts when the school takes it', async () => {
  const discussion = await open(1);
  const like = async (): Promise<unknown> => {
    await discussion.handleLike(1);
    const {like: mine, likeNum} = discussion.state.comments[0]!;
    return [mine, likeNum];
  };
  expect(await like()).toEqual([1, 1]);
  expect(await like()).toEqual([0, 0]);
  refuseNext('/likeComment');
  expect(await like()).toEqual([0, 0]);
  // Makes the comment the student's own. The school then answers with a refusal and its message
  // instead of failing, so a different toast appears.
  school.state.bank.comments[0]!.userID = 1001;
  expect(await like()).toEqual([0, 0]);
  expect(toasts()).toEqual(['点赞失败', '不能给自己点赞哦']);
});

test('a picked comment shows the like and the answer that it got', async () => {
  const discussion = await open(2, {}, [1]);
  // Comment 1 is not in the ordinary list, so the like and the answer have to reach topComments as
  // well.
  await discussion.handleLike(1);
  discussion.handleReply(1, discussion.state.topComments[0]!);
  await discussion.submitReply('谢谢');
  expect(discussion.state.topComments).toMatchObject([{id: 1, like: 1, likeNum: 1, children: [{content: '谢谢'}]}]);
  expect(discussion.state.comments).toMatchObject([{id: 2, like: 0, children: []}]);
});

test('an earlier comment is scrolled to once it is laid out; all others load when it is missing', async () => {
  const discussion = await open(12);
  // Comment 9 is on the first page and has an offset, so showComment(9) scrolls at once.
  discussion.onLayoutCallback(9, 400);
  await discussion.showComment(9);
  // Comment 2 isn't held, so all 12 are fetched; it has no offset yet and is waited for.
  await discussion.showComment(2);
  expect(shown(discussion)).toEqual([12, false]);
  expect(offsets).toEqual([400]);
  // Another comment's layout doesn't scroll. The first one for 2 does, and ends the waiting, so
  // its move to 1020 is just stored.
  discussion.onLayoutCallback(3, 900);
  discussion.onLayoutCallback(2, 1000);
  discussion.onLayoutCallback(2, 1020);
  // Still missing after everything was fetched, so nothing is scrolled to or waited for.
  await discussion.showComment(77);
  expect(offsets).toEqual([400, 1000]);
});
