export const REVIEW = {
  YOUR_REVIEW: 'Your review',
  EDIT_REVIEW: 'Edit review',
  DELETE_REVIEW: 'Delete review',
  NO_FEEDBACK: 'No feedback yet',
  POST_REVIEW: 'Post review',
  BLOCK_WRITER: 'Block writer',
} as const;

export const REVIEWS = {
  CUSTOMER_REVIEWS: 'Customer reviews',
  CUSTOMER: 'Customer',
} as const;

export const ORDER_REVIEW = {
  CANCEL: 'Cancel',
  CONFIRM: 'Delete review',
  CONFIRM_YOU_WANT_DELETE: 'Confirm that you want to delete this review',
  NO: 'Cancel',
  DELETE: 'Delete review',
  YOUR_REVIEW: 'Your review',
  EDIT: 'Edit review',
  DELETE_REVIEW: 'Delete review',
} as const;

export const DELETE_REVIEW = {
  TITLE: 'Delete review',
  CONFIRM: 'Confirm that you want to delete this review',
} as const;

export const POST_REVIEW = {
  TITLE: 'Leave a review',
  RATE: 'Rate writer',
  RATING_REQ: 'Rating is required',
  LEAVE_REV: 'Please share your experience working with this writer.',
  POST_REV: 'Post review',
  MAX_SYMB: 'Max 1000 symbols',
  DELETE_REV: 'Delete review',
  CONFIRM_DELETE: 'Confirm that you want to delete this review',
} as const;

export const REVIEW_CREATE = {
  PLEASE_SHARE: 'Please share your experience working with this writer.',
  LEAVE_REVIEW: 'Leave review',
  RATE_WRITER: 'Rate writer',
  THERE_WAS_SOME: 'There was some inessential issues, but final result is good',
  LEAVE_A_REVIEW: 'Leave a review',
  OPTIONAL_BUT_DESIRED: 'It’s optional, but desired',
  POST_REVIEW: 'Post review',
  BLOCK_WRITER: 'Block writer',
  CONFIRM_BLOCK: 'Confirm you want to block this writer',
  ADD_TO_FAVORITES: 'Add to favorites',
  CONFIRM_FAVORITE: 'Confirm you want to favorite this writer',
  ADD: 'Add',
  CANCEL: 'Cancel',
} as const;
