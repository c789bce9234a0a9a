import { useSyncExternalStore } from 'react';
import { findOnPhone } from '@/platform/files/fileSlice';
import { Auth } from '../auth';
import { failureText, showProblem } from '../failures/errorHandler';
import { isRefusal, isSessionOver } from '../http/apiError';
import { HttpClient } from '../http/httpClient';
import { ValueSubject } from '../live/subject';
import type { UploadTicket } from '../records/account';
import type { OrderFile } from '../records/file';
import type { UploadAnswer } from '../records/frames';
import { translate } from '../texts';
import { tryAgain } from '../tryAgain';
import { checkFormat } from './checkFormat';
import type { PickedFile } from './pickedFile';
import { reportUpload } from './reportUpload';
import { sendToStorage } from './sendToStorage';
import type { UploadTarget } from './uploadTarget';

const FAILED = translate('FILES_LIST.UPLOAD_FAIL');
const GONE = 'This phone no longer has the file. Please add it again';
const FIRST_POLL_DELAY_MS = 30_000;
const POLL_DELAY_MS = 10_000;
const MOST_POLLS = 86;
/** How far the progress bar goes before the server has confirmed the file. */
const SENT_PERCENT = 95;
/** The type of a writer's files in a chat. */
const CHAT_FILE_TYPE = '2';
/** How long a writer can change the chosen type before the upload starts. */
const TYPE_DELAY_MS = 1000;
/** How long to wait for a card that shows the failure, before a message shows it. */
const CARD_DELAY_MS = 1000;

/** How an upload stands; `progress` is a whole percent. */
export type UploadState =
  | { status?: 'progress' | 'cancel'; progress: number; response?: undefined }
  | { status: 'success'; progress: 100; response: OrderFile }
  | { status: 'error'; progress: 0; response: UploadFailure };

/** A file that is sent completely cannot be canceled any more, only deleted once it has arrived. */
export const canBeCancelled = ({ status, progress }: UploadState) =>
  status === 'progress' && progress < SENT_PERCENT;

/** Has no `error` when the file got lost on the way. */
interface UploadFailure {
  error?: { message?: string };
  /** The file itself was refused: sending it again would change nothing. */
  isRefused?: boolean;
}

/** One picked file on its way to the server. Components read its state by `useUploadState`. */
export class FileUpload {
  readonly changes = new ValueSubject<UploadState>({ progress: 0 });
  /** Set from the start of an upload until its end. */
  private attempt?: AbortController;
  private pollsLeft = MOST_POLLS;
  /** Cancels the next poll. Set from the end of the transfer until the end of the upload. */
  private stopPolling?: () => void;
  private typeTimer?: ReturnType<typeof setTimeout>;
  /** The caller shows that the file got lost and sends it again, so that no message is needed. */
  isLookedAfter = false;
  private cards = 0;
  /** The timer of the message for a failure that no card shows. */
  private unseen?: ReturnType<typeof setTimeout>;

  constructor(
    readonly file: PickedFile,
    readonly target: UploadTarget,
  ) {}

  get state() {
    return this.changes.value;
  }

  /** The server has refused it and would do so again. */
  get isRefused() {
    return this.state.status === 'error' && this.state.response.isRefused === true;
  }

  /** It got lost on the way and was not refused. */
  get isLost() {
    return this.state.status === 'error' && !this.state.response.error;
  }

  /** Sends the file, also once more after it was canceled or got lost. */
  async upload() {
    if (this.attempt || this.state.status === 'success' || this.isRefused) return;
    const attempt = new AbortController();
    const isOver = () => this.attempt !== attempt;
    this.attempt = attempt;
    this.pollsLeft = MOST_POLLS;
    this.changes.next({ status: 'progress', progress: 0 });

    const fault = await checkFormat(this.file);
    if (isOver()) return;
    if (fault) return this.failed({ error: { message: fault }, isRefused: true });
    try {
      // The storage may have taken the file although its reply was lost.
      const stored = this.file.mayBeStored && (await this.findStored());
      if (isOver()) return;
      if (stored) return this.complete(stored);
      const path = findOnPhone(this.file);
      if (path === undefined) return this.failed({ error: { message: GONE }, isRefused: true });
      this.file.path = path;
      const ticket = await this.announce();
      if (isOver()) return;
      this.file.mayBeStored = true;
      await sendToStorage(ticket, {
        file: this.file,
        filename: this.file.filename,
        signal: attempt.signal,
        onProgress: (sent) => {
          if (!isOver()) this.showProgress(sent);
        },
      });
      if (!isOver()) this.pollIn(FIRST_POLL_DELAY_MS);
    } catch (failure) {
      // The upload was canceled, or the user has signed out.
      if (isOver()) return;
      if (isSessionOver(failure)) return this.restart();
      this.failed(
        isRefusal(failure)
          ? { error: { message: failureText(failure) }, isRefused: true }
          : undefined,
      );
    }
  }

  /** Starts again once the user has signed in again. */
  private restart() {
    this.attempt = undefined;
    tryAgain(() => {
      if (this.state.status === 'progress') void this.upload();
    }, 0);
  }

  /** Sets the type that a writer has chosen for the file, and sends the file a moment later. */
  chooseType(type: number) {
    this.file.document_type = type;
    clearTimeout(this.typeTimer);
    this.typeTimer = setTimeout(() => void this.upload(), TYPE_DELAY_MS);
  }

  cancel() {
    clearTimeout(this.typeTimer);
    if (this.state.status === 'success') return;
    this.end({ status: 'cancel', progress: 0 });
  }

  failed(reason: UploadFailure = {}) {
    this.end({ status: 'error', progress: 0, response: reason });
    if (this.cards > 0 || (this.isLookedAfter && this.isLost)) return;
    // No card shows the upload, so a message has to.
    const message = reason.error?.message ?? FAILED;
    const tell = () => showProblem(`${this.file.filename}: ${message}`);
    this.unseen = setTimeout(tell, CARD_DELAY_MS);
  }

  /** Called by a card that shows the upload. While there is one, a failure needs no message. */
  show(listener: () => void) {
    this.cards++;
    clearTimeout(this.unseen);
    const end = this.changes.subscribe(listener);
    return () => {
      this.cards--;
      end();
    };
  }

  answer({ event, error_text, file }: UploadAnswer) {
    if (event === 'file_upload_success') this.complete(file);
    else this.failed({ error: { message: error_text } });
  }

  /**
   * Called when the stream is back: looks for a confirmation that it may have missed, or sends a
   * lost file again.
   */
  goOn() {
    if (this.stopPolling) void this.checkFileDetails();
    else if (this.isLost) void this.upload();
  }

  private complete(file: OrderFile) {
    if (this.state.status !== 'success') reportUpload(this.file);
    this.end({ status: 'success', progress: 100, response: file });
  }

  private end(state: UploadState) {
    // A transfer that still runs is aborted: the file could arrive twice, or after it was canceled.
    this.attempt?.abort();
    this.attempt = undefined;
    this.stopPolling?.();
    this.stopPolling = undefined;
    this.changes.next(state);
  }

  private showProgress(sent: number) {
    const progress = Math.max(0, Math.round(100 * sent) - 100 + SENT_PERCENT);
    this.changes.next({ status: 'progress', progress });
  }

  private announce() {
    const { mime, front_id, filename, chat_id, document_type } = this.file;
    const writersType = chat_id ? CHAT_FILE_TYPE : document_type;
    return HttpClient.post<UploadTicket>(this.target.url, {
      content_type: mime,
      front_id,
      file_name: filename,
      chat_id,
      document_type: Auth.isWriter ? writersType : undefined,
    });
  }

  private pollIn(delay: number) {
    this.stopPolling?.();
    this.stopPolling = tryAgain(() => void this.checkFileDetails(), delay);
  }

  /** Asks the server for the stored file, in case the stream has missed its confirmation. */
  private async checkFileDetails() {
    if (this.pollsLeft === 0) return this.failed({ error: { message: FAILED } });
    this.pollsLeft--;
    const { attempt } = this;
    const stored = await this.findStored().catch(() => undefined);
    if (this.attempt !== attempt) return;
    if (stored) this.complete(stored);
    else this.pollIn(POLL_DELAY_MS);
  }

  /** The server's record of the file, if it has one; rejects when it could not be asked. */
  private async findStored() {
    const { front_id } = this.file;
    try {
      const stored = await HttpClient.get<OrderFile>(`${this.target.checkUrl}${front_id}/`);
      return stored?.front_id === front_id ? stored : undefined;
    } catch (failure) {
      if (isRefusal(failure)) return undefined;
      throw failure;
    }
  }
}

export const useUploadState = (item: FileUpload) =>
  useSyncExternalStore(
    (listener) => item.show(listener),
    () => item.state,
  );
