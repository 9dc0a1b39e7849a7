import {format} from 'node:util';

const errors: string[] = [];
console.error = (...args: unknown[]) => void errors.push(format(...args));

/** What React and the libraries complain of is a fault, also when the test sees nothing of it. */
afterEach(() => {
  expect(errors.splice(0)).toEqual([]);
});
