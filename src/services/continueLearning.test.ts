/*
 * Checks that the record of a practice or a live lesson leads back to where the student was. The
 * first group makes the round trip: `practiceRecord` turns params into a record, and
 * `practiceScreen` turns that into a route. The second hands records to `handleContinueLearn` and
 * looks at what comes of it: calls to the host, requests to the school, or pages opened.
 */
import {phone} from '../host/phone';
import {isReadyRef, navigationRef} from '../navigation/navigationRef';
import {handleContinueLearn} from '../shared/study/handleContinueLearn';
import {useSchool} from '../testing/school';
import {liveLessonRecord, practiceRecord, practiceScreen} from './continueLearning';

/**
 * Rows spread this first and then override single fields, so a row with `chapterID: -1` still has
 * subject 7.
 */
const chapter = {entry: 'Chapter', questionTypeID: 1, version: 2, chapterID: 31, subjectID: 7};

describe('a practice reopens as it was left', () => {
  // Each row has a title, the params that the practice was opened with, and what is different on
  // reopening. A chapter's errors, for instance, go in with question type 1 and come back with -1,
  // which means all types.
  test.each([
    ['a chapter', {...chapter, mode: -1, niceChapterConfigId: 5}, {}],
    ['a section', {entry: 'Section', questionTypeID: -1, mode: -1, version: 2, sectionID: 4, subjectID: 7}, {}],
    ['a knowledge point', {entry: 'Knowledge', questionTypeID: 2, mode: -1, version: 2, knowledgeID: 4, subjectID: 7}, {}],
    ['the error-prone questions', {entry: 'EasyWrong', questionType: 1, subjectID: 7}, {}],
    ['a chapter\'s errors', {...chapter, mode: 3}, {questionTypeID: -1}],
    ['a chapter\'s favourites', {...chapter, mode: 4}, {questionTypeID: -1}],
    ['favourites without a chapter', {...chapter, chapterID: -1, mode: 4}, {questionTypeID: -1}],
    ['errors without a chapter', {...chapter, chapterID: -1, mode: 3}, {questionTypeID: -1, fromContinueLearning: undefined}],
    ['the error book', {entry: 'AllErrorQuestion', subjectID: 7, mode: 3}, {}],
    ['all favourites', {entry: 'AllCollectQuestion', subjectID: 7}, {}],
    ['homework as practice', {entry: 'ClassHomework', id: 9, subjectID: 7, type: 4, startPracticingMode: true}, {titleOfPracticeMode: '总论'}],
    ['a paper as exam', {entry: 'ExamMock', id: 9, subjectID: 7, type: 2, startPracticingMode: false}, {titleOfPracticeMode: '总论', type: 1}],
  ])('%s', (_, params, changed) => {
    const record = practiceRecord(params);
    // The title is not part of the params; it comes with the answer, and the homework and paper
    // rows expect it back as `titleOfPracticeMode`.
    const answer = {...record!, resourceName: '总论'};
    const screen = practiceScreen(answer);
    expect(screen?.routeName).toBe('DoQuestion');
    // `changed` comes last, so it wins. Its undefined flag for errors without a chapter means that
    // the flag must be absent, as `toEqual` treats both alike.
    expect(screen?.params).toEqual({...params, fromContinueLearning: true, ...changed});
  });

  test.each([
    ['ExamMock', 1],
    ['ClassHomework', 7],
  ])('%s: once it is handed in, its results show', (entry, type) => {
    const paper = practiceRecord({entry, id: 9, subjectID: 7, type});
    // `type` returns as it was given, and `toEqual` lets no `fromContinueLearning` slip in here.
    expect(practiceScreen({...paper!, isComplete: true})).toEqual({routeName: 'Record', params: {id: 9, entry, type, subjectID: 7}});
  });

  test('a record without a question type opens all questions', () => {
    // The ids are stored as text but expected as numbers below.
    const old = {resourceID: 31, studyType: 3, jumpParameters: '{"id":"31","subjectID":"7"}'};
    expect(practiceScreen(old)?.params).toMatchObject({questionTypeID: -1, chapterID: 31, subjectID: 7});
  });

  test.each(['WrongRecord', 'QuestionDay', 'StudyTest', 'Free'])('%s leaves no record', (entry) => {
    expect(practiceRecord({entry})).toBeUndefined();
  });
});

describe('"继续"', () => {
  const opened: unknown[][] = [];
  beforeEach(() => {
    // Emptied in place, because the tests of this group share the list.
    opened.length = 0;
    isReadyRef.current = true;
    navigationRef.current = {
      // Keeps only the name and params of a navigation action, which is what the tests compare.
      dispatch: ({payload}: {payload: {name: string; params?: unknown}}) => opened.push([payload.name, payload.params]),
      getCurrentRoute: () => undefined,
      getRootState: () => undefined,
    } as never;
  });
  // Gives work that nobody awaits 20 ms to finish.
  const settle = () => new Promise((resolve) => setTimeout(resolve, 20));
  const course = {courseId: 8, cacheID: 8, courseName: '总论', lessonIndex: 3, startTime: '2027-01-01 19:00:00'};

  test('a live lesson on air is entered, with its course, through the newer service', async () => {
    phone.answer('LiveShow', 'LiveShow', undefined);
    const school = useSchool();
    school.reply('/appEnterLiveRoom', {accessToken: 'a'});
    await handleContinueLearn({...liveLessonRecord(77, course), liveStatus: 2, resourceName: '第三讲'}, 1001);
    // The id is sent as text, though the record was made with the number 77; the host below gets
    // it as a number, and the user's 1001 as text.
    expect(school.sent('')).toMatchObject([{path: 'GET /api/v1/live/appEnterLiveRoom', body: {id: '77'}}]);
    expect(phone.calls.at(-1)?.args).toEqual([
      expect.objectContaining({...course, title: '第三讲', playbackId: 77, uid: '1001', fromContinueLearning: true}),
    ]);
  });

  test('before and after it the lesson\'s own page opens', async () => {
    // Status 1 is before the lesson and 3 after it; 2, in the test above, is on air.
    await handleContinueLearn({...liveLessonRecord('77', {}), liveStatus: 1}, '1001');
    await handleContinueLearn({...liveLessonRecord('77', course), liveStatus: 3}, '1001');
    // Without a course the item holds just the media id, now a number, and the flag. With one,
    // `courseId` arrives as `courseID` and `courseName` as `title`.
    expect(opened).toEqual([
      ['LiveTransition', {item: {mediaId: 77, fromContinueLearning: true}, fromContinueLearning: true}],
      ['LiveTransition', {item: expect.objectContaining({courseID: 8, title: '总论', mediaId: 77}), fromContinueLearning: true}],
    ]);
  });

  test('a record that cannot be read opens nothing and is reported with its reason', async () => {
    const school = useSchool();
    const record = {resourceID: 1, jumpParameters: '{}'};
    // Three cases in turn: params that are no JSON, a study type that opens nothing, and no record
    // at all.
    await handleContinueLearn({...record, studyType: 3, jumpParameters: 'no JSON'}, '1001');
    await handleContinueLearn({...record, studyType: 10}, '1001');
    await handleContinueLearn(undefined, '1001');
    // The report may go out after the calls have resolved, so it is waited for before the check.
    await settle();
    expect(opened).toEqual([]);
    // Exactly one request with one entry: only the unreadable JSON is reported, the other two
    // cases pass silently.
    expect(school.sent('')).toMatchObject([{body: {logList: [{module: 'handleContinueLearn', content: expect.stringContaining('SyntaxError')}]}}]);
  });
});
