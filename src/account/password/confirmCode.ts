import { ApiError, isRefusal, isUnanswered } from '@/core/http/apiError';
import { Profile } from '@/core/profile';
import type { EmailCodeCheck } from '@/core/profile/security';

const newCode = new ApiError('refused', {
  message: 'The connection was lost while we checked this code. We have sent you a new one',
});

/** The last code that was sent without an answer. It works once, and may have done so. */
let unanswered: string | undefined;

/** Checks a mailed code. In place of one that a lost answer has used up, a new one is sent. */
export async function confirmCode(userId: number, check: EmailCodeCheck) {
  try {
    return await Profile.confirmCode(userId, check);
  } catch (failure) {
    const isUsedUp = isRefusal(failure) && check.email_otp === unanswered;
    unanswered = isUnanswered(failure) ? check.email_otp : undefined;
    if (!isUsedUp) throw failure;
    await Profile.sendEmailPassCode(userId);
    throw newCode;
  }
}
