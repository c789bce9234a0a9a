import type { ReactNode } from 'react';
import { handleError } from '@/core/failures/errorHandler';
import { navigate } from '@/core/navigation';
import type { PublicProfile } from '@/core/records/account';
import { translate } from '@/core/texts';
import { inviteWriter } from '@/core/writers/writerActions';
import { Button } from '@/ui/button/Button';
import { FadedFoot } from '@/ui/FadedFoot';

interface CustomerControlsProps {
  writer: PublicProfile;
  toggleBlock: () => void;
  /** The order to which the profile was opened to invite. */
  inviteTo?: number;
  /** The writer is invited to that order already. */
  isInvited: boolean;
  /** The bid that led to the profile. */
  hireBar?: ReactNode;
}

/** The buttons at the foot of a profile: hire the writer, or unblock them. */
export function CustomerControls({
  writer,
  toggleBlock,
  inviteTo,
  isInvited,
  hireBar,
}: CustomerControlsProps) {
  const hire = () =>
    inviteTo
      ? inviteWriter(inviteTo, writer.id).catch(handleError)
      : navigate('HireSearchWriter', { id: writer.id, wr: writer });
  return (
    <FadedFoot>
      {hireBar ??
        (writer.is_blocked ? (
          <Button
            size={48}
            color="neutral7"
            icon="refresh"
            txt={translate('BLOCK_WRITER.UNBLOCK')}
            disabled={writer.invited}
            pressed={toggleBlock}
          />
        ) : (
          <Button
            size={48}
            color="green"
            icon="userPlus"
            txt={translate(isInvited ? 'INVITE.EXPERT_INVITED' : 'INVITE.HIRE_WRITER')}
            disabled={isInvited}
            pressed={hire}
          />
        ))}
    </FadedFoot>
  );
}
