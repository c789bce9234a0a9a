import { useEffect, useState } from 'react';
import { Constants } from '@/core/constants';
import { appEvents } from '@/core/live/appEvents';
import { ValueSubject } from '@/core/live/subject';
import { useValue } from '@/core/live/useValue';
import { onTheWire } from '@/core/orders/deadlines';
import { entryOf } from '@/core/orders/draft/draftFields';
import { leaveDraftForm, openDraftForm, takeBack } from '@/core/orders/draft/leftDrafts';
import type { DraftFields } from '@/core/records/orderDraft';
import { sendEvent } from '@/core/tracking/sendEvent';
import { isThesis } from '@/orderForm/model/sizeUnit';
import { onAppStateChange } from '@/platform/device/appState';
import { useParams } from '@/ui/navigation/routes';
import { RouteStack } from '@/ui/navigation/RouteStack';
import { handIn, type Wizard, WizardContext } from './model/useWizard';
import type { FirstStepParams } from './stepParams';
import { stepRoutes } from './stepRoutes';

function wizardOf(entry: FirstStepParams): Wizard {
  const choices = new ValueSubject<DraftFields>({});
  if ('draftOrder' in entry) return { draft: openDraftForm({ order: entry.draftOrder }), choices };
  const { deadline, ...defaults } = entry.draftDefault;
  const fields: DraftFields = {
    ...defaults,
    size_type: 'Pages',
    deadline: deadline && onTheWire(deadline),
  };
  return { draft: openDraftForm({ fields, writers: [entry.writer] }), choices };
}

/** Saves the last choices, if there is a draft. */
function keepChoices(wizard: Wizard) {
  const { draft } = wizard;
  if (draft.isBegun && !draft.isOver) handIn(wizard);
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
  const order = useValue(wizard.draft.order);
  const product = order?.product;

  const madeId = 'draftOrder' in entry ? undefined : order?.id;
  useEffect(() => {
    if (!madeId) return;
    sendEvent('draft_created', { content_id: `OrderId - ${madeId}` });
    appEvents.emit('orders:DRAFTS');
  }, [madeId]);

  /** A thesis may have more sources than the other types. */
  useEffect(() => {
    const type = entryOf('product', product, Constants.directoryValue);
    Constants.updateDirectory(isThesis(type));
  }, [product]);

  useEffect(() => {
    takeBack(wizard.draft);
    // Also when the wizard is left by the system's back gesture.
    return () => {
      keepChoices(wizard);
      void leaveDraftForm(wizard.draft);
    };
  }, [wizard]);

  // The system may close an app that is in the background. The choices are kept a moment later,
  // because an open screen for instructions hands over its text at the same event.
  useEffect(() => onAppStateChange(() => queueMicrotask(() => keepChoices(wizard))), [wizard]);

  return (
    <WizardContext value={wizard}>
      <RouteStack routes={stepRoutes} initialRouteName="FirstStepDeadline" />
    </WizardContext>
  );
}
