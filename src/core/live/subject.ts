type Listener<Value> = (value: Value) => void;

/** A source of values. `subscribe` returns a function that removes the listener. */
export interface Subscribable<Value> {
  subscribe(listener: Listener<Value>): () => void;
}

export class Subject<Value> implements Subscribable<Value> {
  private readonly listeners = new Set<Listener<Value>>();

  subscribe(listener: Listener<Value>) {
    const own: Listener<Value> = (value) => listener(value);
    this.listeners.add(own);
    return () => {
      this.listeners.delete(own);
    };
  }

  next(value: Value) {
    for (const listener of [...this.listeners]) {
      if (this.listeners.has(listener)) listener(value);
    }
  }
}

/** A subject that remembers its value and gives it to each new listener first. */
export class ValueSubject<Value> extends Subject<Value> {
  constructor(private current: Value) {
    super();
  }

  get value() {
    return this.current;
  }

  override subscribe(listener: Listener<Value>) {
    listener(this.current);
    return super.subscribe(listener);
  }

  override next(value: Value) {
    this.current = value;
    super.next(value);
  }
}
