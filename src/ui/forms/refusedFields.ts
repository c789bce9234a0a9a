import { isRefusal } from '@/core/http/apiError';

/** What is wrong with each field that the server refused, by the names of the fields. */
export function refusedFields(failure: unknown): Map<string, string> {
  const { error_map = {} } = isRefusal(failure) ? failure : {};
  return new Map(Object.entries(error_map).map(([name, reasons]) => [name, firstText(reasons)]));
}

/** The server gives a text or a record with a `message`, alone or in a list. */
export function firstText(reasons: unknown): string {
  const reason: unknown = Array.isArray(reasons) ? reasons[0] : reasons;
  const text: unknown =
    typeof reason === 'object' && reason && 'message' in reason ? reason.message : reason;
  return typeof text === 'string' ? text : '';
}
