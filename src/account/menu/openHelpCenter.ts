import { AppConfig } from '@/core/settings/config';
import { translate } from '@/core/texts';
import { openMessenger } from '@/platform/messenger/messenger';
import { showAlert } from '@/platform/screen/alert';

/** Opens the support chat, or shows the address of support where the app has no chat. */
export function openHelpCenter(isAppCut: boolean) {
  if (!isAppCut) return openMessenger();
  const text = translate('SIDEBAR.HELP_CENTER_QVL') + AppConfig.supportEmail;
  return showAlert(translate('SIDEBAR.HELP_CENTER'), text, [{ text: translate('GOT_IT') }]);
}
