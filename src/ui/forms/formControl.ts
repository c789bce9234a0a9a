import { validate, type Validators } from './validate';

/** One field of a form. It is never changed: every operation gives a new record. */
export interface FormControl<Value = unknown> {
  readonly value: Value;
  readonly validators?: Validators;
  /** The user has changed the field. */
  readonly touched: boolean;
  readonly valid: boolean;
  readonly errors?: unknown;
}

function revalidated<Control extends FormControl>(control: Control): Control {
  return { ...control, valid: validate(control.value, control.validators) };
}

// eslint-disable-next-line @typescript-eslint/no-redeclare -- the record and its operations
export const FormControl = {
  control<Value>(value: Value, validators?: Validators): FormControl<Value> {
    return { value, validators, touched: false, valid: validate(value, validators) };
  },

  validate: revalidated,

  setValue<Control extends FormControl>(value: Control['value'], control: Control): Control {
    return revalidated({ ...control, value, touched: true });
  },

  /** Fills a field from stored data, which does not count as the user's change. */
  initValue<Control extends FormControl>(value: Control['value'], control: Control): Control {
    return revalidated({ ...control, value, touched: false });
  },

  /** Marks a field that the server refused, whatever its own checks say. */
  setInvalid<Control extends FormControl>(control: Control): Control {
    return { ...control, valid: false, touched: true };
  },

  setError<Control extends FormControl>(errors: unknown, control: Control): Control {
    return { ...control, errors };
  },
};
