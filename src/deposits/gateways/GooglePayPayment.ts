import { returnTo } from '@/core/navigation';
import type { DepositRequest } from '@/core/records/billing';
import { onLink, openInBrowser } from '@/platform/web/links';
import type { PaymentOptions } from '../payment/Payment';
import { googlePayPage } from './hostedPages';
import { WalletPayment } from './WalletPayment';

const PAID = 'quorvel://billing?';
const FAILED = 'quorvel://?gpay-error';

/** The token in the link that Google Pay's page sends; nothing when it holds none. */
function tokenIn(link: string): Partial<DepositRequest> | undefined {
  try {
    const payment = JSON.parse(decodeURI(link).slice(PAID.length)) as {
      paymentMethodData: { tokenizationData: { token: string } };
    };
    const { token } = payment.paymentMethodData.tokenizationData;
    const { signature, signedMessage } = JSON.parse(token) as Record<string, unknown>;
    if (typeof signature !== 'string' || typeof signedMessage !== 'string') return undefined;
    return { signature, signed_message: signedMessage };
  } catch {
    return undefined;
  }
}

export class GooglePayPayment extends WalletPayment {
  constructor(options: PaymentOptions) {
    super('google_pay', options);
  }

  /** The page opens in the phone's browser. The first link that it sends back is its answer. */
  override start() {
    this.stage.add(onLink((link) => this.take(link)));
    const { dark, amount } = this.options;
    openInBrowser(googlePayPage(dark, amount)).catch(() => returnTo('AmountScreen'));
  }

  private take(link: string) {
    if (!link.startsWith(PAID) && link !== FAILED) return;
    this.stage.dispose();
    const token = link === FAILED ? undefined : tokenIn(link);
    if (token) void this.payWith(token);
    else returnTo('AmountScreen');
  }
}
