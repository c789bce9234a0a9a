import { appEvents } from '../live/appEvents';
import { useSubscription } from '../live/useSubscription';
import type { Writer } from '../records/writer';

/** Whether the customer has made a writer a favorite or blocked them. */
export type WriterMarks = Partial<Pick<Writer, 'is_favourite' | 'is_blocked'>>;

interface Invitation {
  order: number;
  writer: number;
  /** False when the invitation was taken back. */
  invited: boolean;
}

declare module '@/core/live/appEvents' {
  interface AppEvents {
    /** The customer has changed a writer's marks. */
    'writers:MARKED': [writer: number, marks: WriterMarks];
    /** A writer was invited to an order, or that was taken back. */
    'writers:INVITED': [invitation: Invitation];
  }
}

/** Calls the listener when the customer changes a writer's marks anywhere in the app. */
export function useWriterMarks(listener: (change: { writer: number; marks: WriterMarks }) => void) {
  useSubscription(
    (tell: typeof listener) =>
      appEvents.on('writers:MARKED', (writer, marks) => tell({ writer, marks })),
    listener,
  );
}

/** Calls the listener when the customer sends or takes back an invitation anywhere in the app. */
export function useInvitations(listener: (invitation: Invitation) => void) {
  useSubscription((tell: typeof listener) => appEvents.on('writers:INVITED', tell), listener);
}
