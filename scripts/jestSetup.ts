import { readFileSync } from 'node:fs';
import { parseEnv, TextEncoder } from 'node:util';
import { WebSocket } from 'ws';

// Node 20 has no WebSocket of its own.
globalThis.WebSocket ??= WebSocket as unknown as typeof globalThis.WebSocket;

// The browser of component tests lacks it.
globalThis.TextEncoder ??= TextEncoder as typeof globalThis.TextEncoder;

Object.assign(process.env, parseEnv(readFileSync('.env', 'utf8')));

// A test that talks to the backend names its address here before it loads the services.
globalThis.__SETTINGS__ = { API_URL: 'http://127.0.0.1:9/api' };

// The browser of component tests knows no media queries.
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
