// The school, and beside it the browser edition that reloads while you write.
import {run} from './run.mjs';

process.env.APP_ADDRESS = 'http://localhost:8081';
const {address, state} = await import('../school/main.ts');
// `npm run open` comes with these.
for (const {info} of state.students) state.tokens[`token-${info.uid}`] = info.uid;
await run('expo', ['start', '--web', '--port', '8081'], {show: true, env: {BASE_URL_Dev: address}});
