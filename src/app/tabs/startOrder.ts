import { AppConfig } from '@/core/settings/config';
import { translate } from '@/core/texts';
import { openDraftWizard, openNewOrder, openOrderForm } from '@/orderForm/openNewOrder';
import { actionSheet } from '@/ui/sheet/actionSheet';

/** Lets a developer choose between the two ways of ordering. */
async function showAlertDev() {
  const choice = await new Promise((resolve) =>
    actionSheet(['New order form', 'Old order form', translate('CANCEL')], resolve),
  );
  if (choice === 0) await openOrderForm();
  if (choice === 1) await openDraftWizard();
}

/** Starts a new order from the tab bar; resolves when its first screen is open. */
export async function startOrder() {
  return AppConfig.mode === 'dev' ? showAlertDev() : openNewOrder();
}
