// Builds the browser edition, opens the school beside it and shows it in the browser.
import {show} from './browser.mjs';
import {run} from './run.mjs';

console.log('Building the browser edition…');
await run('npm', ['run', 'build', '--silent']);
const {address} = await import('../school/main.ts');
show(address);
