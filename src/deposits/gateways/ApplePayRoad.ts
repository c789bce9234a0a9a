import type { ApplePayToken } from '@/platform/payments/applePay';
import type { RoadOptions } from '../road/DepositRoad';
import { WalletRoad } from './WalletRoad';

/** The sheet has closed by then. */
const START_MS = 500;

export class ApplePayRoad extends WalletRoad {
  constructor(
    private readonly token: ApplePayToken,
    force: boolean,
    dark: boolean,
    options: RoadOptions,
  ) {
    super('a_pay', force, dark, options);
  }

  override start() {
    const { signature, data, header } = this.token;
    this.step.after(START_MS, () => void this.payWith({ signature, data, header }));
  }
}
