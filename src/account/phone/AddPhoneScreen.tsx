import { useState } from 'react';
import { useParams } from '@/ui/navigation/routes';
import { EnterCode } from './EnterCode';
import { EnterPhone } from './EnterPhone';

const PUNCTUATION = /[\s()-]/g;

/** Adds a phone number to the account, and confirms it with the code from an SMS. */
export default function AddPhoneScreen() {
  const params = useParams<'AddPhoneScreen'>();
  const [phone, setPhone] = useState(
    'phone' in params ? params.phone.replace(PUNCTUATION, '') : undefined,
  );

  const token = 'token' in params ? params.token : '';
  // How many screens to close at the end: this one, and for a new number the password check.
  const screens = token ? 2 : 1;

  if (phone) return <EnterCode phone={phone} purpose={params.returnTo} screens={screens} />;
  return <EnterPhone token={token} onAdded={setPhone} />;
}
