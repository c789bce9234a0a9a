import { sameSessionLater } from '../auth/session';
import { handleError } from '../failures/errorHandler';
import { isSessionOver, isUnanswered } from '../http/apiError';
import { ValueSubject } from '../live/subject';
import { tryAgain } from '../tryAgain';
import { type Change, Changes } from './changes';

const RETRY_MS = 5000;
const LONGEST_RETRY_MS = 60_000;

interface SaveQueueOptions<Key, Value, Reply> {
  /**
   * Runs before each save, for instance to create the record. What is typed meanwhile is saved too.
   */
  prepare?: (value: Value, key: Key) => Promise<unknown>;
  send: (value: Value, key: Key) => Promise<Reply>;
  /** Gets each reply, in the order of the changes. */
  saved?: (reply: Reply, value: Value, key: Key) => void;
  retryMs?: number;
}

interface SaveState<Key> {
  isSaving: boolean;
  /** What the server does not have yet: waiting, on its way or failed. */
  unsaved: Key[];
  /** What has failed and was not saved since. */
  failed: Key[];
}

/**
 * Sends what is typed, one request at a time and in order; of each key only the last value counts.
 * Failures are shown, stay marked and are sent again: at the next change, by `save`, and by
 * themselves until the server can be reached. It ends with the session that it was made in.
 */
export class SaveQueue<Key extends string, Value, Reply = unknown> {
  readonly state = new ValueSubject<SaveState<Key>>({ isSaving: false, unsaved: [], failed: [] });
  private readonly changes = new Changes<Key, Value>();
  private readonly isSameSession = sameSessionLater();
  private isEnded = false;
  private run?: Promise<void>;
  private pause?: ReturnType<typeof setTimeout>;
  private stopRetry?: () => void;
  private retries = 0;
  /** The user knows that the server cannot be reached: retries do not tell it again. */
  private isQuiet = false;

  constructor(private readonly options: SaveQueueOptions<Key, Value, Reply>) {}

  /** What the server does not have yet. */
  get values() {
    return this.changes.values;
  }

  /** Sends the value at once, or as soon as nothing has been changed for a while. */
  change(key: Key, value: Value, pauseMs = 0) {
    if (!this.isOn()) return;
    this.changes.put(key, value);
    clearTimeout(this.pause);
    if (pauseMs > 0) this.pause = setTimeout(() => void this.start(), pauseMs);
    else void this.start();
    this.tell();
  }

  /** Takes back what has not been sent, for instance when a text has become too short. */
  drop(key: Key) {
    this.changes.drop(key);
    this.tell();
  }

  /**
   * Sends now what waits and what has failed. Resolves with whether the server has everything; if
   * not, the user has been told why.
   */
  async save() {
    clearTimeout(this.pause);
    this.changes.releaseAll();
    // Something may have been typed meanwhile.
    do await this.start();
    while (this.isOn() && this.changes.isAnyHeld);
    return this.isOn() && this.changes.keys.length === 0;
  }

  /** Sends nothing any more, as when the record is discarded. */
  end() {
    this.isEnded = true;
    clearTimeout(this.pause);
    this.stopRetry?.();
    this.changes.clear();
    this.tell();
  }

  private start(isQuiet = false) {
    this.stopRetry?.();
    this.isQuiet = isQuiet;
    this.changes.release();
    if (!this.run && this.isOn() && this.changes.next !== undefined) {
      this.run = this.sendAll();
      this.tell();
    }
    return this.run;
  }

  private async sendAll() {
    try {
      for (let key = this.changes.next; key && this.isOn(); key = this.changes.next) {
        await this.sendOne(key);
      }
    } finally {
      this.run = undefined;
      this.tell();
    }
    if (this.isOn() && this.changes.isAnyUnreached) this.retryLater();
  }

  private async sendOne(key: Key) {
    const { prepare, send, saved } = this.options;
    let change = this.changes.take(key);
    let reply: Reply;
    try {
      if (prepare && change) {
        await prepare(change.value, key);
        change = this.changes.take(key);
      }
      if (!change || !this.isOn()) return;
      reply = await send(change.value, key);
    } catch (reason) {
      if (change && this.isOn() && this.changes.isNewest(key, change)) this.fail(change, reason);
      return;
    }
    if (!this.isOn()) return;
    if (this.changes.isNewest(key, change)) this.changes.drop(key);
    this.retries = 0;
    saved?.(reply, change.value, key);
    this.tell();
  }

  private fail(change: Change<Value>, reason: unknown) {
    if (change.again) {
      change.again = false;
      change.step = 'due';
      return;
    }
    const isRefused = !isUnanswered(reason) && !isSessionOver(reason);
    change.step = 'idle';
    change.failure = isRefused ? 'refused' : 'unreached';
    if (isRefused || !this.isQuiet) handleError(reason);
    if (!isRefused) this.isQuiet = true;
  }

  private retryLater() {
    const delay = (this.options.retryMs ?? RETRY_MS) * 2 ** this.retries;
    const retry = () => {
      this.retries += 1;
      void this.start(true);
    };
    this.stopRetry = tryAgain(retry, Math.min(delay, LONGEST_RETRY_MS));
  }

  private isOn() {
    return !this.isEnded && this.isSameSession();
  }

  private tell() {
    const { keys, failed } = this.changes;
    this.state.next({ isSaving: this.run !== undefined, unsaved: keys, failed });
  }
}
