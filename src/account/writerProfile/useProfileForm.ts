import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { appEvents } from '@/core/live/appEvents';
import { sameSessionLater } from '@/core/auth/session';
import { Constants } from '@/core/constants';
import { handleError } from '@/core/failures/errorHandler';
import { Profile } from '@/core/profile';
import type { PublicProfile } from '@/core/records/account';
import type { Directory } from '@/core/records/directory';
import {
  canSave,
  type ListKey,
  type ProfileKey,
  type ProfileText,
  profileValues,
  type ProfileValues,
} from './profileFields';

const SAVE_DELAY_MS = 1500;

/** Sends each field by itself, a moment after its last change. */
export function useProfileForm(profile: PublicProfile) {
  const [values, setValues] = useState<ProfileValues>();
  const [options, setOptions] = useState<Directory | null>(null);
  const [touched, setTouched] = useState<ProfileKey[]>([]);
  /** Fields whose present value the server does not have. */
  const [unsaved, setUnsaved] = useState<ProfileKey[]>([]);
  const [saving, setSaving] = useState(0);
  const [hasFailed, setFailed] = useState(false);
  const timers = useRef<Partial<Record<ProfileKey, ReturnType<typeof setTimeout>>>>({});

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

  const save = async (key: ProfileKey, value: string | number | number[] | undefined) => {
    setSaving((count) => count + 1);
    try {
      await Profile.saveProfile({ [key]: value });
      setUnsaved((keys) => keys.filter((other) => other !== key));
      appEvents.emit('profileUpdate');
    } catch (failure) {
      setUnsaved((keys) => [...keys, key]);
      handleError(failure);
    } finally {
      setSaving((count) => count - 1);
    }
  };

  /** Also sends what was changed just before the screen was left. */
  const saveSoon = (key: ProfileKey, value: string | number | number[] | undefined) => {
    const isSameSession = sameSessionLater();
    timers.current[key] = setTimeout(() => {
      if (isSameSession()) void save(key, value);
    }, SAVE_DELAY_MS);
  };

  const change = (key: ProfileKey, value: string | number[]) => {
    // What was about to be sent has been overtaken.
    clearTimeout(timers.current[key]);
    setValues((known) => known && { ...known, [key]: value });
    setTouched((keys) => (keys.includes(key) ? keys : [...keys, key]));
    setUnsaved((keys) => keys.filter((other) => other !== key));
  };

  return {
    values,
    options,
    touched,
    unsaved,
    isSaving: saving > 0,
    hasFailed,
    load,
    changeText: (field: ProfileText, text: string) => {
      change(field.key, text);
      if (canSave(field, text)) saveSoon(field.key, text);
    },
    changeList: (key: ListKey, chosen: number[]) => {
      change(key, chosen);
      saveSoon(key, key === 'academic_degree' ? chosen[0] : chosen);
    },
  };
}
