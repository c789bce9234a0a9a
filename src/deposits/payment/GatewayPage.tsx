import type { WebPageProps } from '@/platform/web/webPage';
import { OutsidePage } from '@/ui/OutsidePage';
import { Processing } from './Processing';

interface GatewayPageProps {
  source: WebPageProps['source'];
  onStart: (address: string) => void;
  /** The page broke down after it had been shown. */
  lost: () => void;
}

/** A page of the payment gateway. It is private, since it receives the user's card. */
export const GatewayPage = (page: GatewayPageProps) => (
  <OutsidePage
    isPrivate
    title="Payment page"
    loading={<Processing text="Loading payment system...Please wait..." />}
    failed="The payment page did not load"
    {...page}
  />
);
