import {PAPER} from '../school/data/ids.ts';
import {expect, test} from './journey.ts';

test('a device with an open paper hears that another one has taken it over', async ({school}) => {
  Object.assign(school.state.tokens, {phone: '1001', tablet: '1001'});
  const open = (token: string) => fetch(`${school.address}/api/v1/examMock/${PAPER.mock}/info`, {headers: {'x-token': token}});
  const watch = new WebSocket(`${school.address.replace('http', 'ws')}/ws/v1?uuid=phone&token=phone`);
  const heard = new Promise((resolve) => watch.addEventListener('message', ({data}) => resolve(data)));
  await new Promise((resolve) => watch.addEventListener('open', resolve));

  await open('phone');
  await open('tablet');
  expect(await heard).toBe('{"op":"show_exam_device_changed_popup"}');
});
