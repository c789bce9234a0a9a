export const UPLOADER = {
  DRAG_DROP: 'Drag & drop ',
  FILES: 'files',
  PHOTO: 'photo',
  DRAG_DROP_: ' here',
  OR: 'or',
  BROWSE: 'Browse files',
  AREA_TITLE: 'Drag & drop files here<br/>or browse',
  AREA_TIP: 'Max. 10 files at a time<br/>Max. size of a file is 150 MB',
  UPLOAD_FILES: 'Upload files',
  ADD_FILES: 'Add files',
  DOC_TYPE: 'Select file type',
  SERVER_ISSUES: 'The server does not respond. Please try again later',
  DONE: 'Done',
} as const;

export const FILES_LIST = {
  UPLOAD_FILE: 'Upload file',
  UPLOAD_FILES: 'Upload files',
  ATTACH_FILES: 'Attach files',
  ORDER_FILES: 'Order files',
  UPLOADED_FILES: 'Uploaded files',
  DRAG_DROP: 'Drag & drop files here',
  NO_FILES: 'There are no files here',
  UPLOAD_DRAFTS_C: 'Writer will upload drafts and completed order files soon',
  UPLOAD_DRAFTS_W: 'Upload drafts and completed order files here',
  NO_PERMISSION: 'You have no permission to view these files',
  FILES_UNAVAILABLE: 'Files are unavailable',
  HINT: 'Maximum file upload size is 150 MB.',
  DELETE_FILE: 'Delete file',
  DELETE_CONFIRM: 'Confirm that you want to delete this file',
  STATE_REVISION: 'Revision',
  STATE_DRAFT: 'Draft',
  STATE_FINAL: 'Final',
  NOT_DOWNLOADED: 'Failed to download this file',
  TRY_AGAIN: 'Try again',
  UPLOAD_FAIL: 'File upload is failed',
  INVALID_FORMAT: 'This file has invalid format.',
  LARGE_FILE: 'This file is too large. Max. size is 150 MB.',
  EMPTY_FILE: 'This file is empty.',
  UPLOAD_FROM_DEVICE: 'Upload from device',
} as const;

export const FILE_CARD = {
  DOWNLOAD_FILES: 'Download files',
  DELETE_FILE: 'Delete file',
  CANCEL: 'Cancel',
  NOT_YET: 'Not seen yet',
} as const;

export const FILE_UPLOAD = {
  CAMERA: 'Camera',
  MEDIA_LIBRARY: 'Media Library',
  CANCEL: 'Cancel',
  FILES: 'Files',
} as const;
