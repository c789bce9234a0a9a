import { signedOut } from '../auth/session';
import { Ws } from '../live/socket';
import { SocketEvents } from '../live/socketNames';
import { ValueSubject } from '../live/subject';
import type { SocketFrame, UploadAnswer } from '../records/frames';
import { FileUpload } from './FileUpload';
import type { PickedFile } from './pickedFile';
import type { UploadTarget } from './uploadTarget';

/** The uploads of the whole app, whichever screens are open. */
class UploadQueue {
  /** Newest first. Each stays until it is removed or its user signs out. */
  readonly queue = new ValueSubject<FileUpload[]>([]);

  constructor() {
    Ws.message.subscribe((frame) => this.take(frame));
    Ws.reopened.subscribe(() => this.queue.value.forEach((item) => item.goOn()));
    signedOut.subscribe(() => {
      this.queue.value.forEach((item) => item.cancel());
      this.queue.next([]);
    });
  }

  /** Adds uploads without starting them. A file that is in the queue already gets a new one. */
  addToQueue(files: PickedFile[], target: UploadTarget) {
    const added = files.map((file) => {
      const { chat_id = file.chat_id, order_id = file.order_id } = target;
      return new FileUpload(Object.assign(file, { chat_id, order_id }), target);
    });
    const ids = files.map(({ front_id }) => front_id);
    const others = this.queue.value.filter(({ file }) => !ids.includes(file.front_id));
    // A file that is sent again must not arrive twice.
    for (const item of this.queue.value) if (!others.includes(item)) item.cancel();
    this.queue.next([...added, ...others]);
    added.forEach((item) => this.follow(item));
    return added;
  }

  uploadNow(files: PickedFile[], target: UploadTarget) {
    const items = this.addToQueue(files, target);
    for (const item of items) void item.upload();
    return items;
  }

  /** The uploads of a customer's files for an order. */
  ofOrder(id: number) {
    return this.queue.value.filter(({ file }) => file.order_id === id);
  }

  /** Takes uploads off the list; those that run go on. */
  remove(items: FileUpload[]) {
    if (items.length > 0) this.queue.next(this.queue.value.filter((item) => !items.includes(item)));
  }

  /** Tells the lists when an upload's status changes; its card follows the progress itself. */
  private follow(item: FileUpload) {
    let known = item.state.status;
    item.changes.subscribe(({ status }) => {
      if (status === known) return;
      known = status;
      this.queue.next([...this.queue.value]);
    });
  }

  private take({ stream, payload }: SocketFrame) {
    const answer = payload as Partial<UploadAnswer>;
    // This event is about files of the other side.
    if (answer.event === SocketEvents.UPLOAD) return;
    const id = answer.file?.front_id;
    const item = this.queue.value.find(({ file }) => file.front_id === id);
    if (item?.target.stream === stream) item.answer(answer as UploadAnswer);
  }
}

export const FileUploaderService = new UploadQueue();
