/*
 * Drives the calendar from outside, through its ref and its labelled buttons, and records what it
 * reports. Both tests open the upright month list, choose a day and look at what the folded
 * calendar then offers.
 */
import {act, fireEvent, screen, waitFor} from '@testing-library/react';
import {createRef, type ComponentProps} from 'react';

import {renderView} from '../../testing/renderView';
import {ExpandableCalendar, type ExpandableCalendarHandle} from './ExpandableCalendar';

const today = '2026-05-06';

// Its head is also pulled, which this page cannot play: the month is asked for by its texts.
function draw(more: Partial<ComponentProps<typeof ExpandableCalendar>> = {}) {
  const calendar = createRef<ExpandableCalendarHandle>();
  const months: string[] = [];
  const days: string[] = [];
  renderView(
    <ExpandableCalendar
      ref={calendar}
      range={{startMonth: '2026-03', endMonth: '2026-08'}}
      today={today}
      selected={today}
      markings={{}}
      renderHeader={() => null}
      onSelect={(day) => days.push(day)}
      onMonthChange={(month) => months.push(month)}
      {...more}
    />,
  );
  // Both arrays go on filling after draw returns. The selected prop stays at today, since nothing
  // feeds onSelect back into it.
  return {calendar, months, days};
}

test('upright, it shows the months one below the other, and a day that is chosen folds it', async () => {
  const {calendar, days} = draw({isUpright: true});
  act(() => calendar.current?.show());
  expect(screen.getByText('2026年5月')).toBeInTheDocument();
  fireEvent.click(screen.getAllByLabelText(/^5月20日/)[0]!);
  expect(days).toEqual(['2026-05-20']);
  expect(screen.getByRole('button', {name: '展开日历'})).toBeVisible();
});

// Choosing 10 June moves the shown day although selected stays the same, and that brings the
// button up. It stays mounted while hidden; aria-hidden is what keeps it out of the role queries.
// The month is reported in a transition, hence the waiting.
test('from another week a button leads back to today', async () => {
  const {calendar, months} = draw({hasTodayButton: true, isUpright: true});
  expect(screen.queryByRole('button', {name: '回到今天'})).toBeNull();
  act(() => calendar.current?.show());
  fireEvent.click(screen.getAllByLabelText(/^6月10日/)[0]!);
  fireEvent.click(await screen.findByRole('button', {name: '回到今天'}));
  await waitFor(() => expect(months.at(-1)).toBe('2026-05'));
  expect(screen.queryByRole('button', {name: '回到今天'})).toBeNull();
});
