// Opens a screen signed in, in the app of `npm run dev`: npm run open ClassHomework -- --night --ios
import {openings} from '../school/data/openings.ts';
import {show} from './browser.mjs';

const app = 'http://localhost:8081';
const school = 'http://localhost:8080';
const words = process.argv.slice(2);
// npm keeps an option for itself unless "--" stands before it.
const has = (option) => words.includes(`--${option}`) || Boolean(process.env[`npm_config_${option}`]);
const action = words.find((word) => !word.startsWith('--')) ?? 'Home';

const params = JSON.stringify({action, ...openings[action]?.[0]}).replace('"url":"/', `"url":"${school}/`);
const link = `pelimor://h5/openPage?params=${encodeURI(params)}`;
// The development server takes the first platform for itself.
const query = new URLSearchParams([
  ['platform', 'web'],
  ['platform', has('ios') ? 'ios' : 'android'],
  ['student', '1001'],
  ['theme', has('night') ? 'dark' : 'light'],
  ['link', link],
]);

if (await fetch(app).catch(() => undefined)) {
  const address = `${app}/?${query}`;
  console.log(address);
  show(address);
} else {
  console.log('Start `npm run dev` first, and leave it running.');
  process.exitCode = 1;
}
