export const UPLOADER = {
  DRAG_DROP: 'Drag drop',
  FILES: 'Files',
  PHOTO: 'Photo',
  DRAG_DROP_: 'Drag drop',
  OR: 'Or',
  BROWSE: 'Browse',
  AREA_TITLE: 'Area title',
  AREA_TIP: 'Area tip',
  UPLOAD_FILES: 'Upload files',
  ADD_FILES: 'Add files',
  DOC_TYPE: 'Doc type',
  SERVER_ISSUES: 'Server issues',
  DONE: 'Done',
} as const;

export const FILES_LIST = {
  UPLOAD_FILE: 'Upload file',
  UPLOAD_FILES: 'Upload files',
  ATTACH_FILES: 'Attach files',
  ORDER_FILES: 'Order files',
  UPLOADED_FILES: 'Uploaded files',
  DRAG_DROP: 'Drag drop',
  NO_FILES: 'No files',
  UPLOAD_DRAFTS_C: 'Upload drafts c',
  UPLOAD_DRAFTS_W: 'Upload drafts w',
  NO_PERMISSION: 'No permission',
  FILES_UNAVAILABLE: 'Files unavailable',
  HINT: 'Hint',
  DELETE_FILE: 'Delete file',
  DELETE_CONFIRM: 'Delete confirm',
  STATE_REVISION: 'State revision',
  STATE_DRAFT: 'State draft',
  STATE_FINAL: 'State final',
  NOT_DOWNLOADED: 'Not downloaded',
  TRY_AGAIN: 'Try again',
  UPLOAD_FAIL: 'Upload fail',
  INVALID_FORMAT: 'Invalid format',
  LARGE_FILE: 'Large file',
  EMPTY_FILE: 'Empty file',
  UPLOAD_FROM_DEVICE: 'Upload from device',
} as const;

export const FILE_CARD = {
  DOWNLOAD_FILES: 'Download files',
  DELETE_FILE: 'Delete file',
  CANCEL: 'Cancel',
  NOT_YET: 'Not yet',
} as const;

export const FILE_UPLOAD = {
  CAMERA: 'Camera',
  MEDIA_LIBRARY: 'Media Library',
  CANCEL: 'Cancel',
  FILES: 'Files',
} as const;
