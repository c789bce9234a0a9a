import { Subject } from './subject';

/** App-wide events and what each carries. A feature adds its own where it sends them. */
export interface AppEvents {
  userUpdate: [fields: Record<string, unknown>];
  /** The user has changed their public profile. */
  profileUpdate: [];
}

const events = new Map<keyof AppEvents, Subject<unknown[]>>();

/** The register through which screens signal each other. */
export const appEvents = {
  /** Returns a function that removes the listener. */
  on<Name extends keyof AppEvents>(name: Name, listener: (...args: AppEvents[Name]) => void) {
    const event = events.get(name) ?? new Subject<unknown[]>();
    events.set(name, event);
    return event.subscribe((args) => listener(...(args as AppEvents[Name])));
  },

  emit<Name extends keyof AppEvents>(name: Name, ...args: AppEvents[Name]) {
    events.get(name)?.next(args);
  },

  /** Removes every listener, when the user signs out. */
  clear() {
    events.clear();
  },
};
