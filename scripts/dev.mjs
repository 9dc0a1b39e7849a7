// The school, and beside it the browser edition that reloads while you write.
import {run} from './run.mjs';

const {address} = await import('../school/main.ts');
await run('expo', ['start', '--web', '--port', '8081'], {show: true, env: {BASE_URL_Dev: address}});
