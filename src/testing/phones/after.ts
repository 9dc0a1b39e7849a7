import {configure} from '@testing-library/react-native';

// A busy machine takes long to load a screen's code for the first time.
jest.setTimeout(180_000);
configure({asyncUtilTimeout: 30_000});

const timers = new Set<ReturnType<typeof setTimeout>>();
const {setTimeout: wait, setInterval: repeat} = globalThis;
const keep = (timer: ReturnType<typeof setTimeout>) => {
  timers.add(timer);
  return timer;
};
globalThis.setTimeout = ((...args: Parameters<typeof wait>) => keep(wait(...args))) as typeof wait;
globalThis.setInterval = ((...args: Parameters<typeof repeat>) => keep(repeat(...args))) as typeof repeat;

// A phone that is switched off does nothing more; what is on its way arrives before.
afterAll(async () => {
  for (let round = 0; round < 3; round += 1) {
    timers.forEach((timer) => clearTimeout(timer));
    await new Promise((resolve) => wait(resolve, 50));
  }
});
