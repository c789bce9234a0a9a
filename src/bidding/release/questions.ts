import type { Routes } from '@/core/navigation';
import { translate } from '@/core/texts';
import { confirm, userConfirms } from '@/ui/confirm';

const answers = () => ({
  no: translate('RELEASE_PAYMENT.NO'),
  yes: translate('END_CONTRACT.YES_CONFIRM'),
});

/** The writer has not delivered: asks whether to pay all the same. */
export function askToConfirm(type: Routes['OrderReleasePaymentScreen']['type']) {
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
  const question = { title: `${translate(title)}!`, text: `${translate(message)}.` };
  return userConfirms({ ...question, ...answers() });
}

/** Asks whether to add the writer of a completed contract to the favorites. */
export function askAboutFavourite(nickname: string, answer: (isWanted: boolean) => void) {
  const [add, toFavorites] = [
    translate('RELEASE_PAYMENT.ADD'),
    translate('RELEASE_PAYMENT.TO_FAVORITES'),
  ];
  const question = {
    title: `${translate('REVIEW_CREATE.ADD_TO_FAVORITES')}?`,
    text: `${add} ${nickname} ${toFavorites}?`,
    refused: () => answer(false),
  };
  confirm({ ...question, ...answers() }, () => answer(true));
}
