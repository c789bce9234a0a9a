import { log } from '../log';
import type { Subscribable } from './subject';

const PING_INTERVAL_MS = 5000;

interface Link {
  /** Anything that arrives, which proves that the link is alive. */
  arrivals: Subscribable<unknown>;
  ping: () => void;
  /** Whether a dead link is to be replaced; otherwise the loop ends. */
  isWanted: () => Promise<boolean>;
  reopen: () => void;
}

/** Sends pings. When nothing has arrived between two of them, reopens the link and starts again. */
export function startPingLoop(link: Link) {
  let stopped = false;
  let isAlive = true;
  const stopListening = link.arrivals.subscribe(() => {
    isAlive = true;
  });
  let timer = setInterval(tick, PING_INTERVAL_MS);

  function tick() {
    if (!isAlive) return void reopen();
    isAlive = false;
    link.ping();
  }

  async function reopen() {
    clearInterval(timer);
    log('Web socket did not catch pong.');
    const isWanted = await link.isWanted();
    if (stopped) return;
    if (!isWanted) return stop();
    link.reopen();
    isAlive = true;
    timer = setInterval(tick, PING_INTERVAL_MS);
  }

  function stop() {
    stopped = true;
    clearInterval(timer);
    stopListening();
  }

  return stop;
}
