import { navigate } from '@/core/navigation';
import { AppConfig } from '@/core/settings/config';
import { translate } from '@/core/texts';
import { showAlert } from '@/platform/screen/alert';
import { canOpenUrl, openUrl } from '@/platform/web/links';
import { actionSheet } from '@/ui/sheet/actionSheet';

/** The title, the page on the product's web site, and the screen for those that the app holds. */
const documents = {
  terms: {
    title: 'PRIVACY_LINKS.TERMS_CONDITIONS',
    path: '/terms-and-conditions',
    screen: 'TermsScreen',
  },
  privacy: {
    title: 'PRIVACY_LINKS.PRIVACY_POLICY',
    path: '/privacy-policy',
    screen: 'PrivacyScreen',
  },
  refund: { title: 'PRIVACY_LINKS.REFUND_POLICY', path: '/refund-policy' },
  conduct: { title: 'PRIVACY_LINKS.CODE_OF_CONDUCT', path: '/code-of-conduct' },
} as const;

export type LegalDocument = keyof typeof documents;

export const legalTitle = (document: LegalDocument) => translate(documents[document].title);

/** Opens the document on the product's web site. */
export async function openLegalPage(document: LegalDocument) {
  const url = AppConfig.domain + documents[document].path;
  try {
    if (await canOpenUrl(url)) return await openUrl(url);
  } catch {
    // The alert below follows, as for an address that no app can open.
  }
  showAlert(
    translate('PRIVACY_LINKS.SORRY'),
    `${translate('PRIVACY_LINKS.ERROR_OPEN_PAGE')} ${url}`,
    [{ text: translate('PRIVACY_LINKS.OK') }],
  );
}

interface OpeningOptions {
  /** Opens the app's own screens in place of the web site. */
  inApp: boolean;
  /** Called after every choice, "Cancel" included. */
  onChoice: () => void;
}

/** Offers legal documents in a sheet and opens the chosen one. */
export function chooseDocument(offered: LegalDocument[], { inApp, onChoice }: OpeningOptions) {
  const options = [...offered.map(legalTitle), translate('PRIVACY_LINKS.CANCEL')];
  actionSheet(options, (index) => {
    onChoice();
    const chosen = offered[index];
    if (!chosen) return;
    const document = documents[chosen];
    if (inApp && 'screen' in document) navigate(document.screen);
    else void openLegalPage(chosen);
  });
}
