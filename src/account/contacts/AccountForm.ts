import { oncePerSession } from '@/core/auth/session';
import { handleError } from '@/core/failures/errorHandler';
import { ValueSubject } from '@/core/live/subject';
import { Profile } from '@/core/profile';
import type { AccountChanges, AccountInfo } from '@/core/records/account';
import { readUntilShown } from '@/core/saving/readUntilShown';
import { SaveQueue } from '@/core/saving/saveQueue';
import { FormControl } from '@/ui/forms/formControl';
import type { Validators } from '@/ui/forms/validate';

const SAVE_DELAY_MS = 1500;
const NAME_RULES: Validators = { isRequired: true, isName: true };

type Field = keyof AccountChanges;

interface AccountFormState {
  /** As last read from the server. */
  account: AccountInfo;
  /** A touched field holds a value that is not saved yet. */
  fields: Record<Field, FormControl<string>>;
}

const fieldsOf = (account: AccountInfo) => ({
  first_name: FormControl.control(account.first_name ?? '', NAME_RULES),
  last_name: FormControl.control(account.last_name ?? '', NAME_RULES),
  birthdate: FormControl.control(account.birthdate ?? ''),
  time_format: FormControl.control(account.time_format ?? ''),
});

/** Saves each field of the account by itself, shortly after the user has stopped changing it. */
export class AccountForm {
  readonly state: ValueSubject<AccountFormState>;
  private readonly queue = new SaveQueue<Field, string, AccountInfo | undefined>({
    send: async (value, name) => {
      const former = Profile.currentAccountValue?.[name] ?? '';
      await Profile.saveProfilePartialy({ [name]: value });
      // The server may still return the former value, which must not replace what was typed.
      return readAccount((account) => value.trim() === former || (account[name] ?? '') !== former);
    },
    saved: (account, value, name) => this.keep(name, value, account),
  });
  /** Whether something is being saved, and what has failed. */
  readonly saving = this.queue.state;

  constructor(account: AccountInfo) {
    this.state = new ValueSubject<AccountFormState>({ account, fields: fieldsOf(account) });
  }

  /** Shows the given account, except in fields with unsaved changes. */
  open(account: AccountInfo) {
    const { fields } = this.state.value;
    const unsaved = this.saving.value.unsaved.map((name) => [name, fields[name]]);
    this.state.next({ account, fields: { ...fieldsOf(account), ...Object.fromEntries(unsaved) } });
    return this;
  }

  change(name: Field, value: string) {
    const field = FormControl.setValue(value, this.state.value.fields[name]);
    this.put(name, field);
    if (field.valid) this.queue.change(name, value, SAVE_DELAY_MS);
    // A former value that still waits, such as a first letter, is not wanted either.
    else this.queue.drop(name);
  }

  /** Saves waiting changes at once, and tries those again that could not be saved. */
  save() {
    return this.queue.save();
  }

  private keep(name: Field, value: string, account?: AccountInfo) {
    const field = this.state.value.fields[name];
    if (field.value === value) this.put(name, FormControl.initValue(value, field));
    if (account) this.fill(account);
  }

  /** Shows the values as the server has stored them, except in fields that are being changed. */
  private fill(account: AccountInfo) {
    const stored = fieldsOf(account);
    for (const name of Object.keys(stored) as Field[]) {
      const { touched, value } = this.state.value.fields[name];
      // The server drops a space at the end, but the user may be about to type the next word.
      if (!touched && value.trim() !== stored[name].value) this.put(name, stored[name]);
    }
    this.state.next({ ...this.state.value, account });
  }

  private put(name: Field, field: FormControl<string>) {
    const { account, fields } = this.state.value;
    this.state.next({ account, fields: { ...fields, [name]: field } });
  }
}

/** The form of the signed-in user. */
export const accountForm = oncePerSession((account: AccountInfo) => new AccountForm(account));

/** Never rejects: the changes are saved even if the account cannot be read again. */
async function readAccount(isNew: (account: AccountInfo) => boolean) {
  try {
    const account = await readUntilShown(() => Profile.getAccount(), isNew);
    Profile.setCurrentAccount(account);
    return account;
  } catch (failure) {
    handleError(failure);
    return undefined;
  }
}
