import { openMessenger } from '@/platform/messenger/messenger';
import { showAlert } from '@/platform/screen/alert';
import { ApiError, isSessionOver, isSuspension } from '../http/apiError';
import { log, logged } from '../log';
import { translate } from '../texts';
import { push } from '../tracking/analytics';
import { outdatedErrors, showFlash } from './flash';

const FLASH_DELAY_MS = 1000;
const SOMETHING_WRONG = 'Something went wrong...';

/** Sign-in failures that are counted, and the event of each. */
const TRACKED_CODES = new Map([
  ['INCORRECT_PASSWORD_IF_EMAIL_EXIST', 'auth_error_email'],
  ['invalid_credentials', 'auth_error_password'],
]);

interface Message {
  text: string;
  code?: string;
}

function messagesOf(failure: unknown): Message[] {
  if (!(failure instanceof ApiError)) {
    log('Shown as a failure', failure);
    return [{ text: SOMETHING_WRONG }];
  }
  const { error_map, message, description, code, status, error } = failure;
  const details = detailMessages(error_map);
  if (details.length > 0) return details;

  const text = [message, description, code, status, error].find(
    (value) => value && typeof value !== 'object',
  );
  return [{ text: String(text ?? SOMETHING_WRONG), code }];
}

function detailMessages(errorMap: ApiError['error_map']): Message[] {
  const general = entryMessage(errorMap);
  if (general.length > 0) return general;

  return Object.entries(errorMap ?? {}).flatMap(([field, value]: [string, unknown]) =>
    Array.isArray(value)
      ? value.flatMap((entry) => entryMessage(entry, field))
      : entryMessage(value),
  );
}

function entryMessage(entry: unknown, field?: string): Message[] {
  const record = typeof entry === 'string' ? { message: entry } : entry;
  const { message, code } = (record ?? {}) as { message?: unknown; code?: string };
  return message && typeof message === 'string' ? [{ text: message, code: field ?? code }] : [];
}

/** Removes the messages that were shown for a failure. */
export function forgetError(failure: unknown) {
  if (!(failure instanceof ApiError)) return;
  for (const { text } of messagesOf(failure)) outdatedErrors.next(text);
}

/** The text of a failure, for showing it within a screen. */
export const failureText = (failure: unknown) =>
  messagesOf(failure)
    .map(({ text }) => text)
    .join(' ');

async function show({ text, code }: Message) {
  const event = code && TRACKED_CODES.get(code);
  if (event) {
    await push(event, { order_error_type: text }).catch(logged(`Event ${event}`));
  }
  setTimeout(() => showProblem(text), FLASH_DELAY_MS);
}

/** Says at the top of the screen what is wrong. */
export const showProblem = (text: string) => showFlash(text, 'danger');

let isSuspensionShown = false;

/** Whether the user has been told already: by an alert, or by the question to sign in again. */
export const isTold = (failure: unknown) => isSuspension(failure) || isSessionOver(failure);

/** Makes failures visible to the user. */
export const ErrorHandler = {
  /** Shows the messages of any caught failure at the top of the screen. */
  handleError(failure: unknown) {
    if (!failure || isTold(failure)) return;
    for (const message of messagesOf(failure)) void show(message);
  },

  /** Several requests may be refused at once; the user is told once. */
  showSuspendAlert() {
    if (isSuspensionShown) return;
    isSuspensionShown = true;
    const closed = () => {
      isSuspensionShown = false;
    };
    const getHelp = () => {
      closed();
      void openMessenger();
    };
    showAlert(translate('NOT_ALLOWED.SUSPENDED'), translate('NOT_ALLOWED.SUSPENDED_MSG'), [
      { text: translate('SIDEBAR.HELP_CENTER'), style: 'cancel', onPress: getHelp },
      { text: 'Got It', onPress: closed },
    ]);
  },
};

export const { handleError } = ErrorHandler;
