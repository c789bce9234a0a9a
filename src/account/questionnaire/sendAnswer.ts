import { Auth } from '@/core/auth';
import { sameSessionLater } from '@/core/auth/session';
import { handleError } from '@/core/failures/errorHandler';
import { makeChange } from '@/core/saving/makeChange';

/** Sends where the user has heard of the app, after which the server no longer asks for it. */
export async function sendAnswer(source: string) {
  const isSameSession = sameSessionLater();
  try {
    await makeChange({
      send: () => Auth.setAnswer({ source }),
      read: Auth.getUser,
      isDone: ({ actions }) => !actions?.available_first_survey,
    });
    const user = await Auth.getUser();
    if (user && isSameSession()) Auth.setCurrentUserValue(user);
  } catch (failure) {
    handleError(failure);
  }
}
