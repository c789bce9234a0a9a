import { useEffect, useState } from 'react';
import { oncePerSession } from '@/core/auth/session';
import { appEvents } from '@/core/live/appEvents';
import { useValue } from '@/core/live/useValue';
import { isSameText } from '@/core/orders/isSameText';
import { Profile } from '@/core/profile';
import { makeChange } from '@/core/saving/makeChange';
import { SaveQueue } from '@/core/saving/saveQueue';
import {
  isLongEnough,
  type ProfileListKey,
  type ProfileKey,
  type ProfileText,
  profileValues,
  type ProfileValues,
} from './profileFields';

const SAVE_DELAY_MS = 1500;

/** Shared by all visits to the screen, so that the last change of a field is the one that is kept. */
const saves = oncePerSession(
  () =>
    new SaveQueue<ProfileKey, string | number[]>({
      send: (value, key) =>
        makeChange({
          send: () => Profile.saveProfile({ [key]: key === 'academic_degree' ? value[0] : value }),
          read: Profile.getOwnProfile,
          isDone: (own) => isSameText(String(profileValues(own)[key]), String(value)),
        }),
      saved: () => appEvents.emit('profileUpdate'),
    }),
);

/** What was changed and has not reached the server. */
export const unsavedValues = () => saves().values as Partial<ProfileValues>;

/** Sends each field by itself, a moment after the last change, also when the screen is left. */
export function useProfileForm(known: ProfileValues) {
  const [queue] = useState(saves);
  // The screen below shows the profile as the server has it.
  useEffect(() => () => queue.sendHeld(), [queue]);
  const { isSaving, failed } = useValue(queue.state);
  const [values, setValues] = useState(known);
  const [touched, setTouched] = useState<ProfileKey[]>([]);

  const change = (key: ProfileKey, value: string | number[]) => {
    setValues((latest) => ({ ...latest, [key]: value }));
    setTouched((keys) => (keys.includes(key) ? keys : [...keys, key]));
  };

  return {
    values,
    touched,
    /** Fields that could not be saved. */
    failed,
    isSaving,
    changeText: (field: ProfileText, text: string) => {
      change(field.key, text);
      if (isLongEnough(field, text)) queue.change(field.key, text, SAVE_DELAY_MS);
      else queue.drop(field.key);
    },
    changeList: (key: ProfileListKey, chosen: number[]) => {
      change(key, chosen);
      queue.change(key, chosen, SAVE_DELAY_MS);
    },
  };
}
