import { useEffect, useState } from 'react';
import { Constants } from '@/core/constants';
import { handleError } from '@/core/failures/errorHandler';
import { appEvents } from '@/core/live/appEvents';
import { ValueSubject } from '@/core/live/subject';
import { useValue } from '@/core/live/useValue';
import { onTheWire } from '@/core/orders/deadlines';
import { allowedVisibility } from '@/core/orders/draft/allowedVisibility';
import { Draft } from '@/core/orders/draft/Draft';
import { changesOf, entryOf } from '@/core/orders/draft/draftFields';
import type { DraftFields } from '@/core/records/orderDraft';
import { useDraftNews } from '@/orderForm/form/useDraftNews';
import { isThesis } from '@/orderForm/model/sizeUnit';
import { useParams } from '@/ui/navigation/routes';
import { RouteStack } from '@/ui/navigation/RouteStack';
import { type Wizard, WizardContext } from './model/useWizard';
import type { FirstStepParams } from './stepParams';
import { stepRoutes } from './stepRoutes';

function wizardOf(entry: FirstStepParams): Wizard {
  if ('draftOrder' in entry) {
    const { draftOrder } = entry;
    return {
      draft: new Draft(draftOrder),
      choices: new ValueSubject(allowedVisibility(draftOrder)),
    };
  }
  const { deadline, ...defaults } = entry.draftDefault;
  const first: DraftFields = {
    ...defaults,
    size_type: 'Pages',
    deadline: deadline && onTheWire(deadline),
  };
  return { draft: new Draft(), choices: new ValueSubject(first), writer: entry.writer };
}

async function leaveDraft({ draft, choices }: Wizard) {
  if (!draft.id || draft.isOver) return;
  appEvents.emit('orders:DRAFTS');
  const changes = changesOf(choices.value, draft.order.value ?? {});
  if (Object.keys(changes).length === 0) return;
  await draft.change(changes).catch(handleError);
  appEvents.emit('orders:DRAFTS');
}

/** The older order wizard: one page for each step. */
export default function OrderDraftRouteNewUser() {
  const { params } = useParams<'NewDraft'>();
  // A push can replace the open draft by another one.
  const key = 'draftOrder' in params ? params.draftOrder.id : 'new';
  return <Steps key={key} entry={params} />;
}

function Steps({ entry }: { entry: FirstStepParams }) {
  const [wizard] = useState(() => wizardOf(entry));
  const product = useValue(wizard.draft.order)?.product;

  useDraftNews(wizard.draft);

  /** A thesis may have more sources than the other types. */
  useEffect(() => {
    const type = entryOf('product', product, Constants.directoryValue);
    Constants.updateDirectory(isThesis(type));
  }, [product]);

  // Saves the last choices, also when the wizard is left by the system's back gesture.
  useEffect(() => () => void leaveDraft(wizard), [wizard]);

  return (
    <WizardContext value={wizard}>
      <RouteStack routes={stepRoutes} initialRouteName="FirstStepDeadline" />
    </WizardContext>
  );
}
