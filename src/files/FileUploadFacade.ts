import { Auth } from '@/core/auth';
import { FileUploaderService } from '@/core/files/FileUploaderService';
import { type PickedFile, pickedFile } from '@/core/files/pickedFile';
import type { UploadTarget } from '@/core/files/uploadTarget';
import { pickFiles } from './pickFiles';

/** Lets the user attach files in one place. A screen makes one for each attempt. */
export class FileUploadFacade {
  /** Gets the picked files before they are queued. When it answers `false`, none of them is. */
  afterOpenFileCallback: (files: PickedFile[]) => unknown = () => undefined;

  constructor(
    private readonly target: UploadTarget,
    /** A writer first chooses the type of each file, which then starts its upload. */
    private readonly showTypes = false,
  ) {}

  /** Resolves with the uploads of the picked files. */
  async showDialog() {
    const files = (await pickFiles()).map(pickedFile);
    if (files.length === 0 || this.afterOpenFileCallback(files) === false) return [];
    return this.uploadFilesToOrder(files);
  }

  /** Queues files; those of a guest wait for the sign-up. */
  uploadFilesToOrder(files: PickedFile[]) {
    if (this.showTypes || !Auth.currentUserValue) {
      return FileUploaderService.addToQueue(files, this.target);
    }
    return FileUploaderService.uploadNow(files, this.target);
  }
}
