import type { CDPSession, Page } from 'playwright-core';

export const milliseconds = (value: number) => `${Math.round(value)} ms`;

export async function memory(devtools: CDPSession) {
  await devtools.send('HeapProfiler.collectGarbage');
  const { usedSize } = await devtools.send('Runtime.getHeapUsage');
  return `${(usedSize / 2 ** 20).toFixed(1)} MB`;
}

/** Notes how long each frame takes from now on. A text: what compiles this file would mark it. */
export const WATCH_FRAMES = `
  globalThis.frameTimes = [];
  let last = performance.now();
  const note = () => {
    const now = performance.now();
    frameTimes.push(now - last);
    last = now;
    requestAnimationFrame(note);
  };
  requestAnimationFrame(note);
`;
export const framesOf = (page: Page) => page.evaluate<number[]>('frameTimes.splice(0)');

export const summaryOf = (times: number[]) => ({
  'longest frame': milliseconds(Math.max(...times)),
  'average frame': milliseconds(times.reduce((sum, time) => sum + time, 0) / times.length),
  'frames over 50 ms': times.filter((time) => time > 50).length,
});
