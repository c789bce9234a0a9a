import { onAppStateChange } from '@/platform/device/appState';
import { sameSessionLater, signedOut } from '../auth/session';
import { handleError } from '../failures/errorHandler';
import { isSessionOver, isUnanswered } from '../http/apiError';
import { ValueSubject } from '../live/subject';
import { tryAgain } from '../tryAgain';

const RETRY_MS = 5000;
const LONGEST_RETRY_MS = 60_000;

interface SaveQueueOptions<Key, Value, Reply> {
  send: (value: Value, key: Key) => Promise<Reply>;
  /** Called with each reply, in the order of the changes. */
  saved?: (reply: Reply, value: Value, key: Key) => void;
  retryMs?: number;
  /** Shows no message when the server cannot be reached, because the screen says so elsewhere. */
  isQuiet?: boolean;
}

interface SaveState<Key> {
  isSaving: boolean;
  /** What the server does not have yet: waiting, on its way or failed. */
  unsaved: Key[];
  /** What has failed and was not saved since. */
  failed: Key[];
}

interface Change<Value> {
  value: Value;
  /**
   * `held` while the user is typing, then `due`. A `refused` value is sent again only by `save`, an
   * `unreached` one also automatically.
   */
  step: 'held' | 'due' | 'refused' | 'unreached';
}

/** The queues that hold something which the server does not have yet. */
export const unsavedQueues = new Set<{ save: () => Promise<boolean>; sendHeld: () => void }>();
signedOut.subscribe(() => unsavedQueues.clear());
// In the background, a phone stops the app's timers and may close it.
onAppStateChange(() => unsavedQueues.forEach((queue) => queue.sendHeld()));

/**
 * Sends what is typed, one request at a time and in order; of each key only the last value counts.
 * Failures are shown and stay marked. Refused values are sent again only by `save`, unanswered ones
 * also at the next change and after a pause. The queue ends with the session that it was made in.
 */
export class SaveQueue<Key extends string, Value, Reply = unknown> {
  readonly state = new ValueSubject<SaveState<Key>>({ isSaving: false, unsaved: [], failed: [] });
  /** What the server does not have yet, in the order of the changes. */
  private readonly changes = new Map<Key, Change<Value>>();
  private readonly isSameSession = sameSessionLater();
  private isEnded = false;
  private run?: Promise<void>;
  private pause?: ReturnType<typeof setTimeout>;
  private stopRetry?: () => void;
  private retries = 0;
  /** The user already knows that the server cannot be reached, so no message says it again. */
  private isQuiet?: boolean;

  constructor(private readonly options: SaveQueueOptions<Key, Value, Reply>) {}

  /** What the server does not have yet. */
  get values() {
    const values = [...this.changes].map(([key, { value }]) => [key, value]);
    return Object.fromEntries(values) as Partial<Record<Key, Value>>;
  }

  /** Sends the value at once, or as soon as nothing has been changed for `pauseMs`. */
  change(key: Key, value: Value, pauseMs = 0) {
    if (!this.isOn()) return;
    this.changes.delete(key);
    this.changes.set(key, { value, step: 'held' });
    clearTimeout(this.pause);
    if (pauseMs > 0) this.pause = setTimeout(() => void this.start(), pauseMs);
    else void this.start();
    this.tell();
  }

  /** Takes back what has not been sent, for instance when a text has become too short. */
  drop(key: Key) {
    this.changes.delete(key);
    this.tell();
  }

  /** Drops the values that the server has refused. */
  dropRefused() {
    for (const key of this.keysAt('refused')) this.drop(key);
  }

  /**
   * Sends now what waits and what has failed. Resolves with whether the server has everything; if
   * not, the user has been told why.
   */
  async save() {
    clearTimeout(this.pause);
    for (const change of this.changes.values()) change.step = 'due';
    // Something may have been typed meanwhile.
    do await this.start();
    while (this.isOn() && this.keysAt('held').length > 0);
    return this.isOn() && this.changes.size === 0;
  }

  /** Sends at once what waits for the user to stop typing. */
  sendHeld() {
    clearTimeout(this.pause);
    if (this.keysAt('held').length > 0) void this.start();
  }

  /** Drops everything and sends nothing more, for instance because the record is discarded. */
  end() {
    this.isEnded = true;
    clearTimeout(this.pause);
    this.stopRetry?.();
    this.changes.clear();
    this.tell();
  }

  private keysAt(...steps: Change<Value>['step'][]) {
    return [...this.changes].flatMap(([key, { step }]) => (steps.includes(step) ? key : []));
  }

  private start(isQuiet = this.options.isQuiet) {
    this.stopRetry?.();
    this.isQuiet = isQuiet;
    for (const change of this.changes.values()) {
      if (change.step !== 'refused') change.step = 'due';
    }
    if (!this.run && this.isOn() && this.keysAt('due').length > 0) {
      this.run = this.sendAll();
      this.tell();
    }
    return this.run;
  }

  private async sendAll() {
    // Changes of a key that are made in the same tick become one request.
    await Promise.resolve();
    try {
      for (let [key] = this.keysAt('due'); key && this.isOn(); [key] = this.keysAt('due')) {
        await this.sendOne(key);
      }
    } finally {
      this.run = undefined;
      this.tell();
    }
    if (this.isOn() && this.keysAt('unreached').length > 0) this.retryLater();
  }

  private async sendOne(key: Key) {
    const change = this.changes.get(key);
    if (!change) return;
    const isNewest = () => this.changes.get(key) === change;
    let reply: Reply;
    try {
      reply = await this.options.send(change.value, key);
    } catch (failure) {
      if (!this.isOn()) return;
      if (isUnanswered(failure) || isSessionOver(failure)) this.stopAll(failure);
      else if (isNewest()) {
        change.step = 'refused';
        handleError(failure);
      }
      return;
    }
    if (!this.isOn()) return;
    if (isNewest()) this.changes.delete(key);
    this.retries = 0;
    this.options.saved?.(reply, change.value, key);
    this.tell();
  }

  /** Stops after an unanswered request: the next ones would only wait for the server again. */
  private stopAll(failure: unknown) {
    for (const change of this.changes.values()) {
      if (change.step !== 'refused') change.step = 'unreached';
    }
    if (!this.isQuiet) handleError(failure);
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
    if (this.isOn() && this.changes.size > 0) unsavedQueues.add(this);
    else unsavedQueues.delete(this);
    this.state.next({
      isSaving: this.run !== undefined,
      unsaved: [...this.changes.keys()],
      failed: this.keysAt('refused', 'unreached'),
    });
  }
}
