import { Auth } from '@/core/auth';
import { sameSessionLater } from '@/core/auth/session';
import { handleError } from '@/core/failures/errorHandler';
import { makeChange } from '@/core/saving/makeChange';

/** Tells where the user has heard of the app; the server then says that nobody needs to ask again. */
export async function sendAnswer(source: string) {
  const isSameSession = sameSessionLater();
  try {
    await makeChange({
      about: 'survey',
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
