import { ApiError, isRefusal, isUnanswered } from '@/core/http/apiError';
import { Profile } from '@/core/profile';
import type { EmailCodeCheck } from '@/core/profile/security';

const newCode = new ApiError('refused', {
  message: 'The connection was lost while we checked this code. We have sent you a new one',
});

/** The last code whose check was not answered. It works only once, and may be used up already. */
let unanswered: string | undefined;

/** Checks a mailed code. If an unanswered check has used it up, a new one is mailed. */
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
