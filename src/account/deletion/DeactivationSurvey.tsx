import { useState } from 'react';
import { Auth } from '@/core/auth';
import { translate } from '@/core/texts';
import { ReadFirstButton } from '@/ui/button/ReadFirstButton';
import { FormCard } from '@/ui/forms/FormCard';
import { validate } from '@/ui/forms/validate';
import { KeyboardPage } from '@/ui/KeyboardPage';
import { LoadingOverlay } from '@/ui/LoadingOverlay';
import { useParams } from '@/ui/navigation/routes';
import { PageFoot } from '@/ui/PageFoot';
import { CommentField } from '@/ui/reasons/CommentField';
import { ReasonField } from '@/ui/reasons/ReasonField';
import type { ReasonOption } from '@/ui/reasons/reasonList';
import { useThemeStyles } from '@/ui/theme';
import { useWork } from '@/ui/useWork';
import { signOutBy } from '../signOutBy';

/** The id of the reason "Other", which needs a comment. */
const OTHER_REASON = 24;
const COMMENT = { min: 20, max: 500 };
const NO_REASON = 'Reason not provided';

/** Asks customers why they leave, and deletes the account. */
export default function DeactivationSurvey() {
  const { token } = useParams<'DeactivateCXAccount'>();
  const { baseStyles } = useThemeStyles();
  const { isBusy, run } = useWork();
  const [reason, setReason] = useState<ReasonOption['value']>('');
  const [comment, setComment] = useState('');

  const readReasons = async () => {
    const reasons = (await Auth.getDeactivateReasons())?.deactivate_account_reasons ?? [];
    const unsaid = reasons.find(({ title }) => title === NO_REASON);
    setReason((chosen) => chosen || (unsaid?.value ?? ''));
    return reasons;
  };

  const choose = (chosen: ReasonOption['value']) => {
    if (chosen === reason) return;
    setReason(chosen);
    setComment('');
  };

  const isCommented = reason === OTHER_REASON;
  const { min, max } = COMMENT;
  const rules = { isRequired: true, minLength: min, maxLength: max };
  const isReady = Boolean(reason) && (!isCommented || validate(comment, rules));

  const send = () =>
    run(() =>
      signOutBy(() =>
        Auth.customerDeactivateAccount({
          change_state_reason: Number(reason),
          ...(comment && { comment_for_reason: comment }),
          check_password_token: token,
        }),
      ),
    );

  return (
    <KeyboardPage style={baseStyles.background}>
      <FormCard>
        <ReasonField
          placeholder={translate('END_CONTRACT.REASON')}
          listTitle={translate('END_CONTRACT.REASON')}
          read={readReasons}
          value={reason}
          answer={{ type: 'helpImprove', choose }}
        />
        {isCommented && <CommentField {...COMMENT} value={comment} changed={setComment} />}
      </FormCard>
      <PageFoot>
        <ReadFirstButton size={48} color="green" txt="Send" disabled={!isReady} pressed={send} />
      </PageFoot>
      <LoadingOverlay shown={isBusy} />
    </KeyboardPage>
  );
}
