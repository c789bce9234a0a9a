import { ScreenLoading } from '@/ui/ScreenLoading';
import { type HireAtOnceProps, useHireAtOnce } from './useHireAtOnce';

/** Stands in the place of an order while its writer is hired. */
export function HireAtOnce(props: HireAtOnceProps) {
  useHireAtOnce(props);
  return <ScreenLoading />;
}
