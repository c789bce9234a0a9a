import { Auth } from '@/core/auth';
import { handleError } from '@/core/failures/errorHandler';
import { makeChange } from '@/core/saving/makeChange';

/** Sends where the user has heard of the app, after which the server no longer asks for it. */
export async function sendAnswer(source: string) {
  try {
    await makeChange({
      send: () => Auth.setAnswer({ source }),
      read: Auth.getUser,
      isDone: ({ actions }) => !actions?.available_first_survey,
    });
    Auth.setCurrentUserValue(await Auth.getUser());
  } catch (failure) {
    handleError(failure);
  }
}
