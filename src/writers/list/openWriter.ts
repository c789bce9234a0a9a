import { Auth } from '@/core/auth';
import { navigate } from '@/core/navigation';
import type { Writer } from '@/core/records/writer';
import type { WritersListKind } from './useWriters';

/** Opens the profile of a row; from the list of an order the writer can be invited there too. */
export function openWriter(
  { id, disabled, hide, invited }: Writer,
  { order, type }: Pick<WritersListKind, 'order' | 'type'>,
) {
  if (!Auth.currentUserValue) {
    navigate('WriterScreen', { id, type, fromList: true });
  } else if (order && !disabled) {
    const invitedInList = hide || invited || false;
    navigate('WriterOrderScreen', {
      id,
      invite: order.id,
      currOrder: order,
      invitedInList,
      fromList: true,
    });
  } else if (type === 'position') {
    navigate('PositionWriterScreen', { id, type });
  } else {
    navigate('WriterScreen', { id, type, fromList: true });
  }
}
