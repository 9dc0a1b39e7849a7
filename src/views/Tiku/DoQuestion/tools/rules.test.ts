/*
 * Tables of cases fix three rules of the answering screen: the label of the bar's middle button,
 * the buttons after the last question and the address of the shared page. Each row holds an input
 * and the exact result expected, and one short body under each table calls the function. Nothing
 * is rendered, so a changed rule shows up as a single failing row.
 */
import type {DoQuestionParams} from '../../params';
import {practiceLink} from './practiceLink';
import {endButtons, mainTool} from './rules';

/**
 * Each state builds on an earlier one: reviewed takes isAnalysisMode from analysed, while
 * memorized starts again from open and so has both analysis flags off.
 */
const open = {allAnalysisMode: false, isAnalysisMode: false, startMemorizationMode: false};
const analysed = {...open, isAnalysisMode: true};
const reviewed = {...analysed, allAnalysisMode: true};
const memorized = {...open, startMemorizationMode: true};

// The rows hold the order of the checks in mainTool. A sat paper keeps 交卷 even when analysed or
// memorized, and memorizing comes before the review: the same ExamMockRecord loses 重做 once
// startMemorizationMode is added.
test.each<[string, Partial<DoQuestionParams>, typeof open, string | undefined]>([
  ['ClassHomework', {}, analysed, '交卷'],
  ['ClassHomework', {startPracticingMode: true}, open, '查看解析'],
  ['StudyTest', {}, memorized, '交卷'],
  ['QuestionDay', {}, open, '交卷'],
  ['QuestionDayRecord', {}, reviewed, undefined],
  ['ExamMockRecord', {}, reviewed, '重做'],
  ['ExamMockRecord', {}, {...reviewed, startMemorizationMode: true}, undefined],
  ['Chapter', {}, open, '查看解析'],
  ['Chapter', {}, analysed, '隐藏解析'],
  ['Chapter', {}, memorized, undefined],
])('the middle tool of %s %o', (entry, params, shown, tool) => {
  expect(mainTool({entry, ...params}, shown)).toBe(tool);
});

// Chapter 0 leads home even when all is done, but AllErrorQuestion has no chapterID, and undefined
// is not 0, so it gets the card. With an extra, Knowledge ignores hasNext: StudyPlayer has its way
// back though nothing follows.
test.each<[DoQuestionParams, isAllDone: boolean, hasNext: boolean, buttons: string]>([
  [{entry: 'Chapter', chapterID: 4}, true, true, '查看答题卡=card 继续下一章=next'],
  [{entry: 'Chapter', chapterID: 4}, false, true, '返回题库=home 继续下一章=next'],
  [{entry: 'Chapter', chapterID: 0}, true, false, '返回题库=home'],
  [{entry: 'AllErrorQuestion'}, true, false, '查看答题卡=card'],
  [{entry: 'Section'}, true, true, '查看答题卡=card 继续下一节=next'],
  [{entry: 'Knowledge'}, false, true, '继续答题=stay 下个知识点=next'],
  [{entry: 'Knowledge', extra: 'StudyPlan'}, true, true, '查看答题卡=card 返回学习计划=next'],
  [{entry: 'Knowledge', extra: 'StudyPlayer'}, true, false, '查看答题卡=card 返回录播课=next'],
  [{entry: 'Knowledge', extra: 'KnowledgeDetail'}, false, false, '继续答题=stay 返回=next'],
  [{entry: 'EasyWrong'}, true, true, '回到题库首页=home'],
  [{entry: 'WrongRecord'}, true, false, '回到成绩单=report 查看答题卡=card'],
  [{entry: 'WrongRecord'}, false, false, '回到成绩单=report 继续练习=stay'],
  [{entry: 'ExamMock'}, false, false, ''],
])('the end of %o, all done: %s, another follows: %s', (params, isAllDone, hasNext, buttons) => {
  // The second place is undefined when nothing follows, and flatMap drops it. Joining label and
  // action checks both, and their order too.
  const offered = endButtons(params, isAllDone, hasNext).flatMap((button) => (button ? [button.join('=')] : []));
  expect(offered.join(' ')).toBe(buttons);
});

const record = {examId: 12, recordId: 34, subjectID: 5};
// The whole address is compared, so the order of the query parameters counts. A chapter with mode
// -1 gets practiceMode=3, one without a mode gets -1.
test.each<[DoQuestionParams, string]>([
  [{entry: 'WrongRecord', ...record, type: 2, _type: 7}, 'chapter?chapterType=9&practiceMode=3&subID=5&recordID=34&id=12&isWork=true&isMock=false'],
  [{entry: 'WrongRecord', ...record, type: 1, _type: 1}, 'chapter?chapterType=9&practiceMode=3&subID=5&recordID=34&id=12&isWork=false&isMock=false'],
  [{entry: 'ClassHomeworkRecord', ...record, type: 7}, 'exam?practiceMode=2&examType=1&examID=12&recordID=34&isMock=false'],
  [{entry: 'ExamMock', id: 8, subjectID: 5, type: 1}, 'exam?examID=8&isExam=true&subId=5'],
  [{entry: 'ClassHomework', id: 8, subjectID: 5, type: 7}, 'exam?examID=8&isExam=true&subId=5&practiceMode=2'],
  [{entry: 'ClassHomework', id: 8, subjectID: 5, type: 4}, 'exam?examID=8&isExam=true&subId=5&practiceMode=2'],
  [{entry: 'ExamMock', id: 8, isReset: true}, 'exam?practiceMode=1&examType=-1&examID=8&isExam=true&isMock=false'],
  [{entry: 'ExamMockRecord', ...record}, 'exam?practiceMode=1&examType=1&examID=12&recordID=34&isMock=false'],
  [{entry: 'QuestionDay', examId: 12, day: '2024-05-06'}, 'daily/12?date=2024-05-06'],
  [{entry: 'QuestionDayRecord', examId: 12, day: '2024-05-06'}, 'daily/12?hasDone=1&unShare=1&date=2024-05-06'],
  [{entry: 'Chapter', chapterID: 9, subjectID: 5, mode: -1}, 'chapter?chapterType=1&practiceMode=3&id=9&subjectID=5'],
  [{entry: 'Chapter', chapterID: 9, subjectID: 5}, 'chapter?chapterType=1&practiceMode=-1&id=9&subjectID=5'],
  [{entry: 'Section', sectionID: 9, subjectID: 5, mode: 1}, 'chapter?chapterType=2&practiceMode=-1&id=9&subjectID=5'],
  [{entry: 'Knowledge', knowledgeID: 9, subjectID: 5}, 'chapter?chapterType=3&practiceMode=-1&id=9&subjectID=5'],
  [{entry: 'EasyWrong', subjectID: 5}, 'chapter?chapterType=4&practiceMode=-1&id=5&subjectID=5'],
])('the shared page of %o', (params, page) => {
  expect(practiceLink(params)).toBe(`http://localhost/tiku/v2/wap/${page}`);
});

// A subject is given, and still the link is the bare host.
test.each(['StudyTest', 'Free', 'AllErrorQuestion', 'AllCollectQuestion'])('%s has no page of its own', (entry) => {
  expect(practiceLink({entry, subjectID: 5})).toBe('http://localhost');
});
