import type { Routes } from '@/core/navigation';
import { translate } from '@/core/texts';
import { showAlert } from '@/platform/alert';

const no = () => translate('RELEASE_PAYMENT.NO');
const yes = () => translate('END_CONTRACT.YES_CONFIRM');

/** The writer has not delivered: asks whether he shall be paid all the same. */
export function askToConfirm(
  type: Routes['OrderReleasePaymentScreen']['type'],
  confirmed: () => void,
) {
  const [title, message] =
    type === 'contract-end'
      ? ([
          'RELEASE_PAYMENT.CONFIRM_END_CONTRACT',
          'RELEASE_PAYMENT.WRITER_NOT_UPLOADED_FINAL',
        ] as const)
      : ([
          'RELEASE_PAYMENT.UNABLE_RELEASE_PAYMENT',
          'RELEASE_PAYMENT.WRITER_HAS_NOT_UPLOADED',
        ] as const);
  showAlert(`${translate(title)}!`, `${translate(message)}.`, [
    { text: no(), style: 'cancel' },
    { text: yes(), onPress: confirmed },
  ]);
}

/** After a good end, offers to keep the writer in mind. */
export function askAboutFavourite(nickname: string, answer: (isWanted: boolean) => void) {
  const [add, toFavorites] = [
    translate('RELEASE_PAYMENT.ADD'),
    translate('RELEASE_PAYMENT.TO_FAVORITES'),
  ];
  showAlert(`${translate('REVIEW_CREATE.ADD_TO_FAVORITES')}?`, `${add} ${nickname} ${toFavorites}?`, [
    { text: no(), style: 'cancel', onPress: () => answer(false) },
    { text: yes(), onPress: () => answer(true) },
  ]);
}
