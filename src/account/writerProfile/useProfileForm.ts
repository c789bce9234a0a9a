import { useState } from 'react';
import { appEvents } from '@/core/live/appEvents';
import { useStream } from '@/core/live/useStream';
import { Profile } from '@/core/profile';
import type { PublicProfile } from '@/core/records/account';
import { SaveQueue } from '@/core/saving/saveQueue';
import {
  canSave,
  type ListKey,
  type ProfileKey,
  type ProfileText,
  profileValues,
} from './profileFields';

const SAVE_DELAY_MS = 1500;

const makeQueue = () =>
  new SaveQueue<ProfileKey, string | number | number[] | undefined>({
    send: (value, key) => Profile.saveProfile({ [key]: value }),
    saved: () => appEvents.emit('profileUpdate'),
  });

/** Sends each field by itself, a moment after the last change, also when the screen is left. */
export function useProfileForm(profile: PublicProfile) {
  const [queue] = useState(makeQueue);
  const { isSaving, failed } = useStream(queue.state);
  const [values, setValues] = useState(() => profileValues(profile));
  const [touched, setTouched] = useState<ProfileKey[]>([]);

  const change = (key: ProfileKey, value: string | number[]) => {
    setValues((known) => ({ ...known, [key]: value }));
    setTouched((keys) => (keys.includes(key) ? keys : [...keys, key]));
  };

  return {
    values,
    touched,
    /** Fields whose present value the server did not take. */
    unsaved: failed,
    isSaving,
    changeText: (field: ProfileText, text: string) => {
      change(field.key, text);
      if (canSave(field, text)) queue.change(field.key, text, SAVE_DELAY_MS);
      else queue.drop(field.key);
    },
    changeList: (key: ListKey, chosen: number[]) => {
      change(key, chosen);
      queue.change(key, key === 'academic_degree' ? chosen[0] : chosen, SAVE_DELAY_MS);
    },
  };
}
