import type { CDPSession, Page } from 'playwright-core';
import { SLOWDOWN } from './phone';

export const milliseconds = (value: number) => `${Math.round(value)} ms`;

export async function memory(devtools: CDPSession) {
  await devtools.send('HeapProfiler.collectGarbage');
  const { usedSize } = await devtools.send('Runtime.getHeapUsage');
  return `${(usedSize / 2 ** 20).toFixed(1)} MB`;
}

/**
 * Marks each frame from now on. It is a text, since the compiler would add calls that the page
 * lacks.
 */
const MARK_FRAMES = `
  const mark = () => {
    performance.mark('frame');
    performance.clearMarks('frame');
    requestAnimationFrame(mark);
  };
  requestAnimationFrame(mark);
`;

interface TraceEvent {
  name: string;
  pid: number;
  tid: number;
  /** Microseconds. */
  ts: number;
  dur?: number;
  /** The part of `dur` in which the thread itself worked. */
  tdur?: number;
  args?: { src_file?: string };
}

/**
 * Garbage collection, which does not count: the browser does it in short portions while it is idle.
 * A slower phone does less in each, and still draws its frames between them.
 */
const clearsMemory = ({ args }: TraceEvent) => /\bheap\/|\bcppgc/.test(args?.src_file ?? '');

/**
 * How long a slow phone works for each frame while something is done. The page itself runs at full
 * speed, and the time that its thread has worked is multiplied: a browser that is slowed down would
 * also stretch the time that other programs take from it.
 */
export async function framesDuring(page: Page, devtools: CDPSession, act: () => Promise<unknown>) {
  const browser = page.context().browser();
  if (!browser) throw new Error('A page without a browser cannot be traced.');
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: 1 });
  await browser.startTracing(page, { categories: ['toplevel', 'blink.user_timing'] });
  await page.evaluate(`{${MARK_FRAMES}}`);
  await act();
  const { traceEvents } = JSON.parse(String(await browser.stopTracing())) as {
    traceEvents: TraceEvent[];
  };
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: SLOWDOWN });
  const marks = traceEvents.filter(({ name }) => name === 'frame');
  const thread = marks[0];
  const events = traceEvents
    .filter(({ pid, tid }) => pid === thread?.pid && tid === thread.tid)
    .sort((one, other) => one.ts - other.ts);
  const frames: number[] = [];
  let worked = 0;
  let busyUntil = 0;
  for (const event of events) {
    const { name, ts, dur = 0, tdur = dur } = event;
    if (name === 'frame') {
      frames.push(worked);
      worked = 0;
    } else if (name === 'ThreadControllerImpl::RunTask' && ts >= busyUntil) {
      if (!clearsMemory(event)) worked += (tdur / 1000) * SLOWDOWN;
      busyUntil = ts + dur;
    }
  }
  return frames.slice(1);
}

export const summaryOf = (times: number[]) => ({
  'longest frame': milliseconds(Math.max(...times)),
  'average frame': milliseconds(times.reduce((sum, time) => sum + time, 0) / times.length),
  'frames over 50 ms': times.filter((time) => time > 50).length,
});
