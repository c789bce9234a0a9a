import { useState } from 'react';
import { useParams } from '@/ui/navigation/routes';
import { EnterCode } from './EnterCode';
import { EnterPhone } from './EnterPhone';
import { wholeNumber } from './wholeNumber';

/** Adds a phone number to the account, and confirms it with the code from an SMS. */
export default function AddPhoneScreen() {
  const [params] = useState(useParams<'AddPhoneScreen'>());
  const [phone, setPhone] = useState('phone' in params ? wholeNumber('', params.phone) : undefined);

  if (phone) return <EnterCode phone={phone} purpose={params.returnTo} />;
  return <EnterPhone token={'token' in params ? params.token : ''} onAdded={setPhone} />;
}
