/*
 * Checks what stands under a question: right and own answer, figures, knowledge points, the text
 * analysis, the enlarged image and the links for copying. The tables for answers and figures
 * compare the complete text, so a changed label or space fails them too. The copy cases render a
 * whole QuestionBody inside both contexts, click, and read the opened address from phone.calls.
 */
import {screen} from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import {Image} from 'react-native';

import {RelatedKnowledge} from '../../../../../components/RelatedKnowledge';
import {phone} from '../../../../../host/phone';
import {renderView} from '../../../../../testing/renderView';
import {QuestionBody} from '../../parts';
import {QuestionContext, SlideContext} from '../../renderer';
import type {Question} from '../../types';
import {Answer} from './Answer';
import ImageViewer from './ImageViewer';
import {Statistic} from './Statistic';
import {TextAnalysis} from './TextAnalysis';

/**
 * The first is right and the second was chosen, so the expected letters are A for the right answer
 * and B for the user's own.
 */
const options = [
  {id: 1, isTrue: 1, checked: 0},
  {id: 2, isTrue: 0, checked: 1},
] as const;
const statistic = {userStatistic: {answerCount: 3, wrongCount: 1}};

// Each row gives a name, the fields that replace those of a bare question of type 1, isDetail, and
// the full text. With isDetail the user's own answer and the counts are gone.
test.each<[string, Partial<Question>, boolean, string]>([
  ['a wrong choice', {answers: [...options], statistic}, false, '正确答案   A我的答案   B这道题我做了 3 次，做错 1 次'],
  ['no choice, no figures yet', {answers: [{...options[0]}]}, false, '正确答案   A我的答案   未作答这道题我做了  次，做错  次'],
  ['no options', {}, false, '正确答案   -我的答案   未作答这道题我做了  次，做错  次'],
  ['the page of one question', {answers: [...options], statistic}, true, '正确答案   A'],
  ['a completed sentence', {questTypeID: 9, answers: [{id: 1, content: '相等', value: '平衡'}]}, true, '正确答案相等'],
  ['a journal entry', {questTypeID: 8, answers: [{id: 1, value: '借,,'}]}, false, '答案参考解析'],
])('answers: %s', (_, question, isDetail, text) => {
  const {container} = renderView(<Answer question={{id: 7, questTypeID: 1, content: '', ...question}} isDetail={isDetail} />);
  expect(container.textContent).toBe(text);
});

// 7 answers with 2 wrong give 5 / 7 = 71.4 %, shown as 71%. With 0 answers the rate has to read 0%
// and not the result of 0 / 0, and an empty errorAnswer reads as a dash.
test.each([
  [{answerCount: 7, wrongCount: 2, errorAnswer: 'C'}, '71%全站正确率7全站作答数C易错项'],
  [{answerCount: 0, wrongCount: 0, errorAnswer: ''}, '0%全站正确率0全站作答数-易错项'],
])('figures of the site: %j', (figures, text) => {
  expect(renderView(<Statistic data={{statistic: figures}} />).container.textContent).toBe(text);
});

// After the number of points come two lists, step by step: how many points are visible and what
// the toggle says. 5 points start with 3, a click shows 5, the next one 3 again.
test.each([
  [5, [3, 5, 3], ['展开更多', '收起', '展开更多']],
  [3, [3, 3], ['展开更多', '展开更多']],
  [2, [2, 2], ['展开更多', '收起']],
  [1, [1], []],
])('of %i knowledge points %j are shown', async (count, shown, toggles) => {
  renderView(<RelatedKnowledge knowledges={Array.from({length: count}, (_, id) => ({id, name: `知识点${id}`}))} />);
  // Turn 0 is the state before any click.
  for (const [turn, expected] of shown.entries()) {
    if (turn > 0) await userEvent.click(screen.getByText(/^点击/));
    expect(screen.getAllByText(/^知识点/)).toHaveLength(expected);
    // With one point toggles is empty, so undefined is expected, which is also what the missing
    // toggle gives.
    expect(screen.queryByText(/^点击/)?.textContent).toBe(toggles[turn] && `点击${toggles[turn]}`);
  }
});

test('an analysis of empty tags says that there is none', () => {
  const question = {id: 7, questTypeID: 1, content: ''};
  renderView(<TextAnalysis describe={{content: '<p><span></span></p>'}} subQuestion={question} question={question} handleClick={() => undefined} />);
  expect(screen.getByText('暂无文字解析')).toBeVisible();
});

test('a formula without a ground of its own can be read when it is enlarged', async () => {
  // Reports 300 by 80 at once, so that no image has to be loaded for its size.
  jest.spyOn(Image, 'getSize').mockImplementation(((_: string, tell: (width: number, height: number) => void) => tell(300, 80)) as typeof Image.getSize);
  renderView(<ImageViewer url="http://localhost/formula.png" onClose={() => undefined} />);
  expect(await screen.findByLabelText('图片')).toHaveStyle({backgroundColor: 'rgb(255, 255, 255)'});
});

/**
 * Its id 9 is the one expected in the address for a sub-question's analysis, where the question
 * itself has 7.
 */
const parent = {id: 9, questTypeID: 7, content: ''};
/**
 * questionTypeIds holds the type of the question, 1, and that of the parent, 7. The case with [2]
 * matches neither, so no control may appear.
 */
const copying = {isExamMock: false, allAnalysisMode: false, autoAnalysisToggle: false, subjectID: 9239, fontSize: 15, lineHeight: 24, canCopy: true, questionTypeIds: [1, 7]};
// Each row has the label to click, changes to the question, changes to these settings, and the end
// of the address, or undefined where the label must be absent.
test.each([
  ['复制题目', {}, {}, '7/questionDetail?isMock=true'],
  ['复制题目', {isAnalysisMode: true}, {}, '7/questionDetail?isMock=false'],
  ['复制题目', {isAnalysisMode: true}, {isExamMock: true}, '7/questionDetail?isMock=true'],
  ['复制解析', {isAnalysisMode: true, subIndex: 1}, {}, '9/questionDetail?isMock=false&subIndex=1'],
  ['复制题目', {}, {questionTypeIds: [2]}, undefined],
  ['复制题目', {}, {canCopy: false}, undefined],
])('%s of %j in %j leads to %s', async (label, state, settings, page) => {
  const question = {id: 7, questTypeID: 1, content: '<p>题干</p>', describe: {content: '<p>解析</p>'}, ...state};
  const slide = {topComments: [], comments: [], read: {loading: false, reload: () => undefined}, hasMore: false, _question: parent};
  const nothing = () => undefined;
  const handlers = {redirectWrongFeedback: nothing, redirectVideoPlayer: nothing, handleReply: nothing, handleLike: nothing, handleMore: nothing};
  renderView(
    <QuestionContext value={{...copying, ...settings}}>
      <SlideContext value={{...slide, ...handlers}}>
        <QuestionBody question={question} />
      </SlideContext>
    </QuestionContext>,
  );
  // Waiting for the stem matters for the absent labels: before anything is drawn, they would be
  // missing in any case.
  await screen.findByText('题干');
  if (!page) return expect(screen.queryByText(label)).toBeNull();
  await userEvent.click(screen.getByText(label));
  // The &t= with its digits at the end is cut off, as the table does not name it.
  const opened = String(phone.calls.at(-1)?.args[0]).replace(/&t=\d+$/, '');
  expect(opened).toBe(`http://localhost/i/subject/9239/question/${page}`);
});
