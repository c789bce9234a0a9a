/** One value that the server does not have yet. */
export interface Change<Value> {
  value: Value;
  /** Held while the user is typing; idle after a failure, until it is sent again. */
  step: 'held' | 'due' | 'sending' | 'idle';
  /** Why the last attempt failed. What was refused is not sent again by itself. */
  failure?: 'refused' | 'unreached';
  /** The user has asked to save while it was being sent: if that fails, it is sent once more. */
  again?: boolean;
}

/** The last value of every changed key, in the order of the changes. */
export class Changes<Key extends string, Value> {
  private readonly all = new Map<Key, Change<Value>>();

  get keys() {
    return [...this.all.keys()];
  }

  get values() {
    const values = [...this.all].map(([key, { value }]) => [key, value]);
    return Object.fromEntries(values) as Partial<Record<Key, Value>>;
  }

  get failed() {
    return this.keys.filter((key) => this.all.get(key)?.failure);
  }

  get next() {
    return this.keys.find((key) => this.all.get(key)?.step === 'due');
  }

  get isAnyHeld() {
    return [...this.all.values()].some(({ step }) => step === 'held');
  }

  /** Something could not be sent and may get through later. */
  get isAnyUnreached() {
    return [...this.all.values()].some(({ failure }) => failure === 'unreached');
  }

  put(key: Key, value: Value) {
    this.drop(key);
    this.all.set(key, { value, step: 'held' });
  }

  drop(key: Key) {
    this.all.delete(key);
  }

  clear() {
    this.all.clear();
  }

  /** Takes the newest value of a key to send it. */
  take(key: Key) {
    const change = this.all.get(key);
    if (change) change.step = 'sending';
    return change;
  }

  isNewest(key: Key, change: Change<Value> | undefined) {
    return change !== undefined && this.all.get(key) === change;
  }

  /** Marks as due what is held and what could not be sent. */
  release() {
    for (const change of this.all.values()) {
      if (change.step === 'held' || (change.step === 'idle' && change.failure === 'unreached')) {
        change.step = 'due';
      }
    }
  }

  /** Marks everything as due, also what was refused. */
  releaseAll() {
    for (const change of this.all.values()) {
      if (change.step === 'sending') change.again = true;
      else change.step = 'due';
    }
  }
}
