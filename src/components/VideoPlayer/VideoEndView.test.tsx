/*
 * Checks what the start button of the end view does on a phone that lies on its side: the phone
 * must stand upright before the questions open, not some time after.
 */
import {fireEvent, render, screen} from '@testing-library/react';

import {isOnItsSide, turnPhone} from '../../host/phone/turn';
import {push} from '../../navigation';
import {VideoEndView} from './VideoEndView';

jest.mock('../../navigation', () => ({push: jest.fn()}));

test('the questions of a video open on an upright phone', () => {
  window.matchMedia = () => ({matches: true}) as MediaQueryList;
  turnPhone(true);
  const stood: boolean[] = [];
  // Notes the phone's position at the very moment of push; a look after the click would miss a
  // wrong order.
  jest.mocked(push).mockImplementation(() => void stood.push(!isOnItsSide()));
  // Twelve answers to ten questions must read 10/10.
  const data = {totalQuestionNum: 10, answeredQuestionNum: 12, knowledgeID: 7, subjectID: 3};
  const nothing = () => undefined;
  render(
    <VideoEndView title="第一讲" isFullScreen isShowPractice={() => ({isShow: true, data})} onBackAction={nothing} againAction={nothing} nextAction={nothing} />,
  );
  expect(screen.getByText('练习题 10/10')).toBeVisible();
  fireEvent.click(screen.getByText('立即开始'));
  expect(push).toHaveBeenCalledWith('DoQuestion', expect.objectContaining({knowledgeID: 7, subjectID: 3, entry: 'Knowledge'}));
  expect(stood).toEqual([true]);
});
