import { useEffect, useEffectEvent, useState } from 'react';
import { Constants } from '@/core/constants';
import { handleError } from '@/core/failures/errorHandler';
import { appEvents } from '@/core/live/appEvents';
import { Profile } from '@/core/profile';
import type { PublicProfile } from '@/core/records/account';
import type { Directory } from '@/core/records/directory';
import { SaveQueue } from '@/core/saving/saveQueue';
import { useStream } from '@/ui/useStream';
import {
  canSave,
  type ListKey,
  type ProfileKey,
  type ProfileText,
  profileValues,
  type ProfileValues,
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
  const [values, setValues] = useState<ProfileValues>();
  const [options, setOptions] = useState<Directory | null>(null);
  const [touched, setTouched] = useState<ProfileKey[]>([]);
  const [hasFailed, setFailed] = useState(false);

  const load = () => {
    const directory = Constants.directoryValue ? undefined : Constants.getDirectory();
    return Promise.all([Profile.getOwnProfile(), directory]).then(
      ([own]) => {
        setOptions(Constants.directoryValue);
        setValues(profileValues({ ...profile, ...own }));
      },
      (failure: unknown) => {
        setFailed(true);
        handleError(failure);
      },
    );
  };
  const open = useEffectEvent(() => void load());
  useEffect(() => open(), []);

  const change = (key: ProfileKey, value: string | number[]) => {
    setValues((known) => known && { ...known, [key]: value });
    setTouched((keys) => (keys.includes(key) ? keys : [...keys, key]));
  };

  return {
    values,
    options,
    touched,
    /** Fields whose present value the server did not take. */
    unsaved: failed,
    isSaving,
    hasFailed,
    load,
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
