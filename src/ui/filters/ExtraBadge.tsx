import { capitalized } from '@/ui/text/capitalized';
import { CountBadge } from './CountBadge';

export interface ExtraBadgeProps {
  type?: 'default' | 'single' | 'multi';
  /** The value is a time of last activity: the badge shows 1 in its place. */
  activity?: boolean;
  extraBadgeValue?: string | readonly unknown[] | null;
}

/** Shows what is chosen in the step that its row opens. */
export function ExtraBadge({ type, activity = false, extraBadgeValue }: ExtraBadgeProps) {
  if (!extraBadgeValue?.length) return null;
  if (type === 'multi') return <CountBadge>{extraBadgeValue.length}</CountBadge>;
  if (type !== 'single') return null;
  if (activity) return <CountBadge>1</CountBadge>;
  return (
    <CountBadge neutral={extraBadgeValue === 'all'}>
      {capitalized(String(extraBadgeValue))}
    </CountBadge>
  );
}
