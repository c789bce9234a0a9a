import type { ReactNode } from 'react';
import { whyNotLoaded } from '@/core/failures/whyNotLoaded';
import { NotLoaded } from '@/ui/NotLoaded';
import { ScreenLoading } from '@/ui/ScreenLoading';

interface RecordFrameProps<Fields> {
  /** What `useRecord` returned. */
  of: { record?: Fields; failure?: unknown; load: () => unknown };
  /** Shown when the record could not be loaded. */
  failed: string;
  children?: (record: Fields) => ReactNode;
}

/** Shows a record, or a spinner while it is loading, or that it could not be loaded. */
export function RecordFrame<Fields>({ of, failed, children }: RecordFrameProps<Fields>) {
  if (of.record) return children?.(of.record);
  if (!of.failure) return <ScreenLoading />;
  return <NotLoaded title={failed} text={whyNotLoaded(of.failure)} retry={of.load} />;
}
