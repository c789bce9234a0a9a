import { useRemoteSwitch } from '@/core/settings/remoteSwitch';
import { translate } from '@/core/texts';
import { dismissSheets } from '@/ui/sheet/SheetHost';
import { ConsentCheckbox } from './ConsentCheckbox';
import { ConsentLine } from './ConsentLine';
import { chooseDocument, type LegalDocument } from './legalDocuments';

interface LegalConsentProps {
  /** The sentence alone, under the buttons of a sign-in; otherwise it stands beside a checkbox. */
  asLine?: boolean;
  type?: 'login' | 'register';
  /** Takes the full width of its sheet. */
  isInSheet?: boolean;
  /** Called when the checkbox is ticked or cleared. */
  toggle?: (ticked: boolean) => void;
}

/** Says which legal documents an action accepts, and opens them. */
export function LegalConsent({
  asLine = false,
  type = 'register',
  isInSheet = false,
  toggle,
}: LegalConsentProps) {
  const isAppCut = useRemoteSwitch('app_cut');

  const offered: LegalDocument[] = ['terms', 'privacy'];
  if (!isAppCut) offered.push('refund');
  if (!isAppCut && asLine) offered.push('conduct');
  const onChoice = () => {
    // Sheets below a sign-in form stay open, as they hold what was typed there.
    if (isInSheet) dismissSheets();
  };
  const open = () => chooseDocument(offered, { inApp: isAppCut, onChoice });

  if (!asLine) return <ConsentCheckbox toggle={toggle} open={open} />;
  const isLogin = type === 'login' && !isAppCut;
  return (
    <ConsentLine
      opening={isLogin ? 'By logging in, you agree to our' : translate('PRIVACY_LINKS.BY_CREATING')}
      isShort={isAppCut}
      hasMargins={!isInSheet}
      open={open}
    />
  );
}
