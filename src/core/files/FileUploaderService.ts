import { signedOut } from '../auth/signOut';
import { Ws } from '../live/socket';
import { SocketEvents } from '../live/socketNames';
import { ValueSubject } from '../live/stream';
import type { SocketFrame, UploadAnswer } from '../records/frames';
import { FileQueueObject } from './FileQueueObject';
import { frontId, type PickedFile } from './pickedFile';
import type { UploadTarget } from './uploadTarget';

/** The uploads of the whole app. The list holds those of the latest pick; earlier ones go on. */
class UploadQueue {
  readonly queue = new ValueSubject<FileQueueObject[]>([]);
  /** Whatever was started, by `front_id`: the server may answer late, and more than once. */
  private readonly started = new Map<string, FileQueueObject>();

  constructor() {
    Ws.message.subscribe((frame) => this.take(frame));
    Ws.reopened.subscribe(() => this.started.forEach((item) => item.askNow()));
    signedOut.subscribe(() => this.forget());
  }

  addToQueue(files: PickedFile[], target: UploadTarget) {
    const added = files.map((file) => {
      const { chat_id = file.chat_id, order_id = file.order_id } = target;
      Object.assign(file, { chat_id, order_id });
      return new FileQueueObject(file, target, (item) => this.started.set(file.front_id, item));
    });
    this.queue.next([...this.queue.value, ...added]);
    for (const item of added) item.changes.subscribe(() => this.announce(item));
    return added;
  }

  /** A new upload for the file of one that came to nothing; it is not started. */
  queueAgain({ file, target }: FileQueueObject): FileQueueObject {
    const [item] = this.addToQueue([{ ...file, front_id: frontId() }], target);
    return item as FileQueueObject;
  }

  uploadAll() {
    for (const item of this.queue.value) void item.upload();
  }

  /** Sends files, which take the place of the latest pick. */
  uploadNow(files: PickedFile[], target: UploadTarget) {
    this.clearQueue();
    const items = this.addToQueue(files, target);
    this.uploadAll();
    return items;
  }

  /** Empties the list and stops nothing. */
  clearQueue() {
    this.queue.next([]);
  }

  private announce(changed: FileQueueObject) {
    const items = this.queue.value;
    if (items.includes(changed)) this.queue.next([...items]);
  }

  private take({ stream, payload }: SocketFrame) {
    const answer = payload as Partial<UploadAnswer>;
    // This one tells the readers of a list, and says nothing of how an upload has ended.
    if (answer.event === SocketEvents.UPLOAD) return;
    const item = this.started.get(answer.file?.front_id ?? '');
    if (item?.target.stream === stream) item.answer(answer as UploadAnswer);
  }

  /** An upload ends with the session in which it began. */
  private forget() {
    this.clearQueue();
    for (const item of this.started.values()) item.cancel();
    this.started.clear();
  }
}

export const FileUploaderService = new UploadQueue();
