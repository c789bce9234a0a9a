import { useRemoteSwitch } from '@/core/settings/remoteSwitch';
import { translate } from '@/core/texts';
import { dismissSheets } from '@/ui/sheet/SheetHost';
import { ConsentCheckbox } from './ConsentCheckbox';
import { ConsentLine } from './ConsentLine';
import { chooseDocument, type LegalDocument } from './legalDocuments';

interface PrivacyLinksProps {
  /** The sentence alone, under the buttons of a sign-in; otherwise it stands beside a checkbox. */
  signUp?: boolean;
  type?: 'login' | 'register';
  /** Spans the sheet that it stands in. */
  orderAuth?: boolean;
  /** Hears each change of the checkbox. */
  toggle?: (ticked: boolean) => void;
}

/** Says which legal documents an action accepts, and opens them. */
export function PrivacyLinksComponent({
  signUp = false,
  type = 'register',
  orderAuth = false,
  toggle,
}: PrivacyLinksProps) {
  const isAppCut = useRemoteSwitch('app_cut');

  const offered: LegalDocument[] = ['terms', 'privacy'];
  if (!isAppCut) offered.push('refund');
  if (!isAppCut && signUp) offered.push('conduct');
  const open = () => chooseDocument(offered, { inApp: isAppCut, beforeOpening: dismissSheets });

  if (!signUp) return <ConsentCheckbox toggle={toggle} open={open} />;
  const isLogin = type === 'login' && !isAppCut;
  return (
    <ConsentLine
      opening={isLogin ? 'By logging in, you agree to our' : translate('PRIVACY_LINKS.BY_CREATING')}
      isShort={isAppCut}
      hasMargins={!orderAuth}
      open={open}
    />
  );
}
