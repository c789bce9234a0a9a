import { useRef, useState } from 'react';
import { Billing } from '@/core/billing';
import type { GatewayList } from '@/core/records/billing';
import { remoteConfigDefaults } from '@/core/settings/remoteConfigDefaults';
import { remoteValue } from '@/core/settings/remoteValue';
import { platformName } from '@/platform/device/device';
import { useRecord } from '@/ui/reading/useRecord';

type Gateway = GatewayList['gateways'][number];

const MOST_ASKS = 3;

/** The gateways that this app may use. */
function allowedGateways(): readonly string[] {
  const listed: unknown = remoteValue('gateways')[platformName];
  return Array.isArray(listed) ? (listed as string[]) : remoteConfigDefaults.gateways[platformName];
}

/** The gateway that the server chooses, or another one if the app may not use that. */
async function chooseGateway(allowed: readonly string[], isAnother: boolean) {
  for (let asked = 0; asked < MOST_ASKS; asked += 1) {
    const reply = await Billing.getGateways(isAnother || asked > 0);
    const [first] = reply?.gateways ?? [];
    if (first && allowed.includes(first.value)) return first;
  }
  return undefined;
}

/** The gateway that takes a card. */
export function useGateway() {
  const [allowed] = useState(allowedGateways);
  const wantsAnother = useRef(false);
  const { record, failure, load } = useRecord<{ gateway?: Gateway }>(async () => ({
    gateway: await chooseGateway(allowed, wantsAnother.current),
  }));
  return {
    gateway: record?.gateway,
    isAsking: !record && !failure,
    ask: load,
    askForAnother() {
      wantsAnother.current = true;
      return load();
    },
  };
}
