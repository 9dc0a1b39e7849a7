import type {ServerType} from '@hono/node-server';
import {createHash} from 'node:crypto';
import type {IncomingMessage} from 'node:http';
import type {Duplex} from 'node:stream';

import type {SchoolState} from './state.ts';

const PROTOCOL_KEY = '258EAFA5-E914-47DA-95CA-C5AB0DC85B11';
const TEXT = 0x81;

/**
 * The socket on which an open paper hears that another device has taken it over. The app sends nothing on it,
 * and all messages are short. Answers how to end it.
 */
export function watchPapers(server: ServerType, {bank: {watchers}, tokens}: SchoolState): () => void {
  const sockets = new Set<Duplex>();
  server.on('upgrade', (request: IncomingMessage, socket: Duplex) => {
    const {pathname, searchParams} = new URL(request.url ?? '', 'http://school');
    if (pathname !== '/ws/v1') return void socket.destroy();
    const watcher = `${tokens[searchParams.get('token') ?? '']} ${searchParams.get('uuid')}`;
    const accept = createHash('sha1').update(`${request.headers['sec-websocket-key']}${PROTOCOL_KEY}`).digest('base64');
    socket.write(`HTTP/1.1 101 Switching Protocols\r\nUpgrade: websocket\r\nConnection: Upgrade\r\nSec-WebSocket-Accept: ${accept}\r\n\r\n`);

    const tell = (message: string) => void socket.write(Buffer.from([TEXT, Buffer.byteLength(message), ...Buffer.from(message)]));
    const ofDevice = watchers.get(watcher) ?? new Set();
    watchers.set(watcher, ofDevice.add(tell));
    sockets.add(socket);
    socket.on('close', () => {
      ofDevice.delete(tell);
      sockets.delete(socket);
    });
    // The only thing that ever comes is the wish to close.
    socket.on('data', () => socket.end());
    socket.on('error', () => socket.destroy());
  });
  return () => sockets.forEach((socket) => socket.destroy());
}
