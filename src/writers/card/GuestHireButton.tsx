import { useRef } from 'react';
import { SignUpSheet } from '@/auth/social/SignUpSheet';
import { navigationRef } from '@/core/navigation';
import { visitorsOrders } from '@/core/orders/draft/visitorsOrders';
import { translate } from '@/core/texts';
import { sendEvent } from '@/core/tracking/sendEvent';
import { Button } from '@/ui/button/Button';
import type { SheetHandle } from '@/ui/sheet/AppBottomSheet';

/** Asks a guest who wants to hire a writer to sign up first. */
export function GuestHireButton({ writerId }: { writerId: number }) {
  const sheet = useRef<SheetHandle>(null);
  const label = translate('INVITE.HIRE_WRITER');

  const open = () => {
    visitorsOrders.change(visitorsOrders.begun?.id, { writer: writerId });
    sheet.current?.present();
    const isProfile = navigationRef.getCurrentRoute()?.name === 'WriterScreen';
    sendEvent(isProfile ? 'writer_profile_hire_writer' : 'writer_list_hire_writer', {
      screen_class: 'Sign Up',
      screen_name: isProfile ? 'Writers Profile' : 'Writers List',
      button_text: 'Hire Writer',
      writer_expert: String(writerId),
    });
  };
  return (
    <>
      <Button size={40} color="primary" icon="userAdd" txt={label} pressed={open} />
      <SignUpSheet sheet={sheet} />
    </>
  );
}
