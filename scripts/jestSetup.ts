import { readFileSync } from 'node:fs';
import { parseEnv, TextEncoder } from 'node:util';
import { WebSocket } from 'ws';

// Node 20 has no WebSocket of its own.
globalThis.WebSocket ??= WebSocket as unknown as typeof globalThis.WebSocket;

// The simulated browser of component tests has none.
globalThis.TextEncoder ??= TextEncoder as typeof globalThis.TextEncoder;

Object.assign(process.env, parseEnv(readFileSync('.env', 'utf8')));

// Nothing answers there. A test with a backend sets its address before it loads the services.
globalThis.__SETTINGS__ = { API_URL: 'http://127.0.0.1:9/api' };

// The simulated browser of component tests has no media queries.
if (typeof window !== 'undefined') {
  window.matchMedia ??= (media) =>
    Object.assign(new EventTarget(), {
      media,
      matches: false,
      onchange: null,
      addListener() {},
      removeListener() {},
    });
}
