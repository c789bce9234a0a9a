import { NotLoaded } from '@/ui/NotLoaded';
import { ScreenLoading } from '@/ui/ScreenLoading';
import type { useAccount } from './useAccount';

/** Stands in a screen's place while the account is not known. */
export function AccountMissing({ hasFailed, load }: ReturnType<typeof useAccount>) {
  if (!hasFailed) return <ScreenLoading />;
  return <NotLoaded title="Your account could not be loaded" retry={load} />;
}
