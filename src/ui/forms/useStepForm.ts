import { useState } from 'react';
import { showFailure } from '@/core/failures/showFailure';
import { isRefusal } from '@/core/http/apiError';
import { easeOnIOS } from '@/ui/motion/easeOnIOS';
import { useWork } from '@/ui/useWork';
import { FormControl } from './formControl';
import { firstText, refusedFields } from './refusedFields';
import type { Validators } from './validate';

export type Field = FormControl<string>;
/** The fields of a step with their checks, in the order in which they are sent. */
export type StepFields<Name extends string> = Partial<Record<Name, Validators>>;

interface StepForm<Name extends string> {
  steps: StepFields<Name>[];
  /** What a field holds at first. */
  firstValue: (name: Name) => string;
  /** Runs after the last step. Its failure leads back to the fields that the server refused. */
  send: (values: Record<Name, string>) => Promise<unknown>;
}

const namesOf = <Name extends string>(step: StepFields<Name> = {}) => Object.keys(step) as Name[];

/** Texts that are asked for step by step and sent together. */
export function useStepForm<Name extends string>({ steps, firstValue, send }: StepForm<Name>) {
  const [step, setStep] = useState(0);
  const { isBusy, run } = useWork();
  const [fields, setFields] = useState(() => {
    const controls = steps.flatMap((checks) =>
      namesOf(checks).map((name) => [name, FormControl.control(firstValue(name), checks[name])]),
    );
    return Object.fromEntries(controls) as Partial<Record<Name, Field>>;
  });

  const isFormValid = namesOf(steps[step]).every((name) => fields[name]?.valid);
  const hasTyped = steps
    .flatMap(namesOf)
    .some((name) => fields[name]?.touched && fields[name].value !== firstValue(name));

  const changeForm = (name: Name, text: string) =>
    setFields((known) => {
      const field = known[name];
      return field
        ? { ...known, [name]: FormControl.setValue(text, FormControl.setError(undefined, field)) }
        : known;
    });

  const showStep = (next: number) => {
    easeOnIOS();
    setStep(next);
  };

  /** Opens the first step with refused fields and marks them. Returns whether one has a message. */
  const mark = (refused: Map<string, string>) => {
    const at = steps.findIndex((checks) => namesOf(checks).some((name) => refused.has(name)));
    if (at < 0) return false;
    showStep(at);
    const names = namesOf(steps[at]).filter((name) => refused.has(name));
    setFields((known) => {
      const marked = names.flatMap((name) => {
        const field = known[name];
        if (!field) return [];
        return [[name, FormControl.setError(refused.get(name), FormControl.setInvalid(field))]];
      });
      return { ...known, ...Object.fromEntries(marked) };
    });
    return names.some((name) => refused.get(name));
  };

  /** One message for one refusal: under its field, or at the top when no field can carry it. */
  const explain = async (failure: unknown) => {
    const refused = refusedFields(failure);
    const [only, ...others] = steps.flatMap(namesOf);
    // With a single field, the refusal can only be about that one.
    if (only && others.length === 0 && isRefusal(failure) && !refused.has(only)) {
      refused.set(only, firstText(failure));
    }
    if (!mark(refused)) await showFailure(failure);
  };

  const sendAll = () => {
    const values = steps.flatMap(namesOf).map((name) => [name, fields[name]?.value ?? '']);
    return send(Object.fromEntries(values) as Record<Name, string>);
  };

  const submit = () => {
    if (!isFormValid) return;
    if (step < steps.length - 1) showStep(step + 1);
    else void run(() => sendAll().catch(explain));
  };

  /** What the input of a field needs; `clean` drops from a text what does not belong there. */
  const input = (name: Name, clean = (text: string) => text) => ({
    field: fields[name],
    onChangeText: (text: string) => changeForm(name, clean(text)),
  });

  return { step: step + 1, input, isFormValid, hasTyped, isBusy, submit };
}
