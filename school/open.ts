import {serve, type ServerType} from '@hono/node-server';
import {serveStatic} from '@hono/node-server/serve-static';
import type {Context} from 'hono';
import type {AddressInfo} from 'node:net';
import {relative} from 'node:path';

import {createSchool, type School} from './school.ts';
import type {SchoolState} from './state.ts';
import {watchPapers} from './watch.ts';

export interface OpenSchool extends School {
  address: string;
  close: () => Promise<void>;
}

const here = (path: string) => relative(process.cwd(), new URL(path, import.meta.url).pathname) || '.';

/** A file with a hash in its name never gets another content. All else may change with the next build. */
const keep = (path: string, {header}: Context) =>
  header('Cache-Control', /[-.][0-9a-f]{32}\.\w+(\.br)?$/.test(path) ? 'public, max-age=31536000, immutable' : 'no-cache');

/** Opens the school's doors: its interface, its pictures, and the browser edition beside them. */
export async function openSchool({port = 0, prepare}: {port?: number; prepare?: (state: SchoolState) => void} = {}): Promise<OpenSchool> {
  const school = createSchool(prepare);
  school.server.use('/static/*', serveStatic({root: here('./')}));
  school.server.use('*', serveStatic({root: process.env.WEB_BUILD ?? here('../dist/web'), precompressed: true, onFound: keep}));
  const server = await new Promise<ServerType>((resolve, reject) => {
    const started: ServerType = serve({fetch: school.server.fetch, port}, () => resolve(started));
    started.once('error', reject);
  });
  const endWatch = watchPapers(server, school.state);
  return {
    ...school,
    address: `http://localhost:${(server.address() as AddressInfo).port}`,
    close: () =>
      new Promise((resolve) => {
        server.close(() => resolve());
        endWatch();
        // Pages that are still open would keep it waiting.
        if ('closeAllConnections' in server) server.closeAllConnections();
      }),
  };
}
