/*
 * Checks, for both kinds of guard, what the page shows once a card throws and that a later good
 * state is drawn again.
 */
import {act, screen} from '@testing-library/react';
import {useState} from 'react';
import {Text} from 'react-native';

import {renderView} from '../../testing/renderView';
import {catchErrorByType} from './index';

test.each([
  [0, 'TypeError: no teacher联系客服'],
  [1, ''],
])('type %i: a card that fails shows "%s" and returns with its state', (type, fallback) => {
  const drawLesson = catchErrorByType(type)((count: number) => {
    if (count === 1) throw new TypeError('no teacher');
    return <Text>第{count}次</Text>;
  });
  let redraw: (count: number) => void = () => undefined;
  function LessonCard() {
    // The count lives outside the guarded drawing, so an error in there does not reset it.
    const [count, setCount] = useState(0);
    redraw = setCount;
    return drawLesson(count);
  }
  const {container} = renderView(<LessonCard />);
  act(() => redraw(1));
  expect(container).toHaveTextContent(fallback);
  act(() => redraw(2));
  expect(screen.getByText('第2次')).toBeVisible();
});
