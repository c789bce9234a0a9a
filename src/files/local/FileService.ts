import { Auth } from '@/core/auth';
import { handleError, showProblem } from '@/core/failures/errorHandler';
import { ApiError } from '@/core/http/apiError';
import { appEvents } from '@/core/live/appEvents';
import { logged } from '@/core/log';
import type { OrderFile } from '@/core/records/file';
import { translate } from '@/core/texts';
import { UserPermissions } from '../UserPermissions';
import { deleteStored, findLink } from './fileRequests';
import { canDelete, canDownload, type FilePlace } from './fileRights';
import { share } from './FilesService';
import { keptFileOf } from './keptFileOf';
import { LocalCopy } from './LocalCopy';
import { openKept } from './openKept';
import { RateApp } from './RateApp';
import { reportFile } from './reportFile';

declare module '@/core/live/appEvents' {
  interface AppEvents {
    /** A file has come to the phone. */
    fileDownload: [];
  }
}

const MOST_UNASKED_BYTES = 1_500_000;
const notDownloaded = new ApiError('unanswered', {
  message: translate('FILES_LIST.NOT_DOWNLOADED'),
});

/** A file of the server and its copy on the phone. */
export class FileService {
  readonly copy: LocalCopy;

  constructor(
    private readonly file: OrderFile,
    private readonly place: FilePlace = {},
  ) {
    this.copy = LocalCopy.of(keptFileOf(file, place));
  }

  private get kind() {
    return this.place.type ?? 'customer';
  }

  /** Looks at the phone, where the copy may have been deleted since. */
  isFileExist() {
    return this.copy.check();
  }

  /** Whether the file is small enough to come without being asked for. */
  get isFileAutoDownload() {
    return this.file.file_size <= MOST_UNASKED_BYTES && !this.file.is_deleted;
  }

  /** Downloads a small file by itself. A failure shows only when the user opens the file. */
  async downloadUnasked() {
    const isThere = await this.isFileExist();
    if (isThere || this.copy.isArriving || !this.isFileAutoDownload) return;
    if (canDownload(this.file, this.place)) await this.fetch().catch(() => undefined);
  }

  /** Brings the file to the phone and opens it. */
  async downloadFile() {
    if (!canDownload(this.file, this.place)) {
      const advice = Auth.isApplicant ? '' : ', please contact help center';
      return showProblem(`File unavailable for download${advice}`);
    }
    if (this.copy.isArriving) return showProblem('A download is already in progress');
    try {
      if (!(await this.fetch())) return;
    } catch (failure) {
      return handleError(failure);
    }
    this.openFile();
    if (Auth.isCustomer && this.file.document_type === 'Final') void RateApp.rateFile();
  }

  openFile() {
    void openKept(this.copy.kept);
    reportFile('open', this.file.file_content_type);
  }

  async shareFile() {
    await share([this.file], this.place);
    reportFile('share', this.file.file_content_type);
  }

  /** Resolves with whether the file was deleted; a failure has been shown by then. */
  async deleteFile() {
    if (!canDelete(this.file, this.place)) {
      showProblem('You can not delete this file');
      return false;
    }
    if (!(await UserPermissions.getWriteMediaLibraryPermission())) return false;
    try {
      if (!(await deleteStored(this.file.id, this.kind))) return false;
    } catch (failure) {
      handleError(failure);
      return false;
    }
    await this.copy.drop().catch(logged('Drop the copy of a deleted file'));
    return true;
  }

  private async fetch() {
    let link = '';
    const isThere = await this.copy
      .fetch(async () => (link = await findLink(this.file.id, this.kind)))
      .catch((failure: unknown) => {
        throw link ? notDownloaded : failure;
      });
    if (!isThere) return false;
    appEvents.emit('fileDownload');
    reportFile('download', this.file.file_content_type);
    return true;
  }
}
