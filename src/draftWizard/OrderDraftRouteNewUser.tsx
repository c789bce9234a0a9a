import { useEffect, useState } from 'react';
import { Constants } from '@/core/constants';
import { appEvents } from '@/core/live/appEvents';
import { ValueSubject } from '@/core/live/stream';
import { useStream } from '@/core/live/useStream';
import { onTheWire } from '@/core/orders/deadlines';
import { Draft } from '@/core/orders/draft/Draft';
import { entryOf } from '@/core/orders/draft/draftFields';
import type { DraftFields } from '@/core/records/orderDraft';
import { isThesis } from '@/orderForm/model/sizeUnit';
import { useParams } from '@/ui/navigation/routes';
import { RouteStack } from '@/ui/navigation/RouteStack';
import { type Wizard, WizardContext } from './model/useWizard';
import type { FirstStepParams } from './stepParams';
import { stepRoutes } from './stepRoutes';

function wizardOf(entry: FirstStepParams): Wizard {
  if ('draftOrder' in entry) {
    return { draft: new Draft(entry.draftOrder), start: new ValueSubject<DraftFields>({}) };
  }
  const { deadline, ...defaults } = entry.draftDefault;
  const start: DraftFields = {
    ...defaults,
    size_type: 'Pages',
    deadline: deadline && onTheWire(deadline),
  };
  return { draft: new Draft(), start: new ValueSubject(start), writer: entry.writer };
}

/** The steps to an order, one page for each. */
export default function OrderDraftRouteNewUser() {
  const { params } = useParams<'NewDraft'>();
  // A notice may lead from one draft to another.
  const key = 'draftOrder' in params ? params.draftOrder.id : 'new';
  return <Steps key={key} entry={params} />;
}

function Steps({ entry }: { entry: FirstStepParams }) {
  const [wizard] = useState(() => wizardOf(entry));
  const { draft } = wizard;
  const product = useStream(draft.order)?.product;

  /** A thesis may have more sources than the other types. */
  useEffect(() => {
    const type = entryOf('product', product, Constants.directoryValue);
    Constants.updateDirectory(isThesis(type));
  }, [product]);

  // What has changed shows in the list of drafts.
  useEffect(
    () => () => {
      if (draft.id && !draft.isOver) appEvents.emit('orders:DRAFTS');
    },
    [draft],
  );

  return (
    <WizardContext value={wizard}>
      <RouteStack routes={stepRoutes} initialRouteName="FirstStepDeadline" />
    </WizardContext>
  );
}
