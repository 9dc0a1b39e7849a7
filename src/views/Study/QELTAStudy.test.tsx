/*
 * Checks that the continue button on a partner student's study tab leads to the question screen
 * with the right params. The school's answers are set before rendering, and the test then finds
 * the button by its label and reads the current route.
 */
import {fireEvent, screen, waitFor} from '@testing-library/react';

import {OTHER_CLASS, SUBJECT} from '../../../school/data/ids';
import {navigationRef} from '../../navigation/navigationRef';
import {renderScreen} from '../../testing/renderScreen';
import {signInAs, useSchool} from '../../testing/school';
import {studyProductStore} from '../../utils/storage/tikuStores';

// Practice type 6 must turn practiceID into chapterID, while type 4 keeps it as id and turns
// practiceMode 0 into startPracticingMode true.
test.each([
  ['a curated chapter', {practiceType: 6, practiceID: 12, niceChapterConfigId: 3}, {entry: 'Chapter', chapterID: 12, niceChapterConfigId: 3}],
  ['a paper taken as a practice', {practiceType: 4, practiceID: 12, practiceMode: 0}, {entry: 'ExamMock', id: 12, startPracticingMode: true}],
])('a partner\'s student goes on with %s', async (_, last, params) => {
  const school = useSchool();
  signInAs(school, '1003');
  await studyProductStore.set('1003', {id: OTHER_CLASS.partner, title: '院校合作班'});
  const exam = {subjectID: SUBJECT.accounting, lastPracticeName: '总论', ...last};
  school.reply('/learnInfo', {exam, subjectList: [{id: SUBJECT.accounting, name: '初级会计实务'}], normal: [], train: []});
  school.reply(`/${SUBJECT.accounting}/access`, 1);
  await renderScreen('QELTAStudy');
  fireEvent.click(await screen.findByRole('button', {name: '继续练习：总论'}));
  await waitFor(() => expect(navigationRef.getCurrentRoute()).toMatchObject({name: 'DoQuestion', params}));
});
