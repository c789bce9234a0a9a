import { failureText } from '../../failures/errorHandler';
import { ApiError, isRefusal } from '../../http/apiError';
import type { DraftFields } from '../../records/orderDraft';
import { isFieldName, type StepFlag, stepOf } from './draftFields';

/** Why the server refuses fields, by their names. */
export type Refusals = Partial<Record<keyof DraftFields, string>>;

/** The fields that a refusal names, each with the reason. */
export function refusedFields(failure: unknown): Refusals {
  if (!isRefusal(failure)) return {};
  const { error_map = {} } = failure as { error_map?: Record<string, { message?: string }> };
  const named = Object.entries(error_map).filter(([name]) => isFieldName(name));
  const textOf = (name: string, reason: object) =>
    failureText(new ApiError('refused', { error_map: { [name]: reason } }));
  return Object.fromEntries(named.map(([name, reason]) => [name, textOf(name, reason)]));
}

/** Why the server refuses a value of this step; nothing if it does not. */
export const refusalOf = (step: StepFlag, refused: Refusals) =>
  Object.entries(refused).find(([name]) => isFieldName(name) && stepOf(name) === step)?.[1];
