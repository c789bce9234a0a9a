import { handleError } from '@/core/failures/errorHandler';
import { Profile } from '@/core/profile';
import type { AccountChanges, AccountInfo } from '@/core/records/account';
import { ValueSubject } from '@/core/live/stream';
import { FormControl } from '@/ui/forms/formControl';
import type { Validators } from '@/ui/forms/validate';

const SAVE_DELAY_MS = 1500;
const NAME_RULES: Validators = { isRequired: true, isName: true };

type Field = keyof AccountChanges;

interface AccountFormState {
  /** As the server last told it. */
  account: AccountInfo;
  /** A touched field holds what the server does not know yet. */
  fields: Record<Field, FormControl<string>>;
  /** Nothing before the first save. */
  isSaving?: boolean;
  /** The fields whose last save failed. */
  failed: Field[];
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
  private readonly waiting = new Map<Field, string>();
  private timer?: ReturnType<typeof setTimeout>;
  private saves = Promise.resolve();

  constructor(account: AccountInfo) {
    this.state = new ValueSubject<AccountFormState>({
      account,
      fields: fieldsOf(account),
      failed: [],
    });
  }

  change(name: Field, value: string) {
    const field = FormControl.setValue(value, this.state.value.fields[name]);
    this.put(name, field);
    this.update({ failed: this.failedWithout(name) });
    if (!field.valid) return;
    this.waiting.set(name, value);
    clearTimeout(this.timer);
    this.timer = setTimeout(() => this.save(), SAVE_DELAY_MS);
  }

  /** Saves now what waits. One save follows the other, so that none overtakes a later change. */
  save() {
    clearTimeout(this.timer);
    if (this.waiting.size === 0) return;
    const changes = [...this.waiting];
    this.waiting.clear();
    this.update({ isSaving: true });
    const saved = this.saves.then(async () => {
      let isChanged = false;
      for (const [name, value] of changes) isChanged = (await this.send(name, value)) || isChanged;
      if (isChanged) await this.refresh();
      if (this.saves === saved) this.update({ isSaving: false });
    });
    this.saves = saved;
  }

  /** Sends once more what could not be saved. */
  retry() {
    const { fields, failed } = this.state.value;
    for (const name of failed) this.waiting.set(name, fields[name].value);
    this.save();
  }

  private async send(name: Field, value: string) {
    const isShown = () => this.state.value.fields[name].value === value;
    try {
      await Profile.saveProfilePartialy({ [name]: value });
      if (isShown()) {
        this.put(name, FormControl.initValue(value, this.state.value.fields[name]));
        this.update({ failed: this.failedWithout(name) });
      }
      return true;
    } catch (failure) {
      handleError(failure);
      if (isShown()) this.update({ failed: [...this.failedWithout(name), name] });
      return false;
    }
  }

  private async refresh() {
    try {
      const account = await Profile.getUserAccount();
      if (account) this.fill(account);
    } catch (failure) {
      handleError(failure);
    }
  }

  /** Takes over what the server has made of the values, but nothing that is being changed. */
  private fill(account: AccountInfo) {
    const stored = fieldsOf(account);
    for (const name of Object.keys(stored) as Field[]) {
      const { touched, value } = this.state.value.fields[name];
      // A blank at the end is the start of the next word.
      if (!touched && value.trim() !== stored[name].value) this.put(name, stored[name]);
    }
    this.update({ account });
  }

  private failedWithout(name: Field) {
    return this.state.value.failed.filter((other) => other !== name);
  }

  private put(name: Field, field: FormControl<string>) {
    this.update({ fields: { ...this.state.value.fields, [name]: field } });
  }

  private update(changes: Partial<AccountFormState>) {
    this.state.next({ ...this.state.value, ...changes });
  }
}
