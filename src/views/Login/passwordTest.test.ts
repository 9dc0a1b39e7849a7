/*
 * Pins the password rule: one kind of character alone fails, as do 7 or 21 characters and a line
 * break.
 */
import {passwordTest} from './passwordTest';

test.each([
  ['abcdefgh', false],
  ['12345678', false],
  ['!!!!!!!!', false],
  ['abcdefg1', true],
  ['abcdefg!', true],
  ['1234567!', true],
  ['abcdef1', false],
  [`a1${'x'.repeat(19)}`, false],
  ['abcd\n1234', false],
])('the password %j is good: %s', (password, isGood) => expect(passwordTest(password)).toBe(isGood));
