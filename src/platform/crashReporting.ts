interface CrashUser {
  id: string;
  role: string;
}

/**
 * The app starts no crash-reporting service. What one would be told is kept here, so that a report
 * on the console says whom it hit.
 */
const scope: { user?: CrashUser } = {};

export function setCrashUser(user: CrashUser | undefined) {
  scope.user = user;
}

export function reportProblem(message: string, failure: unknown) {
  console.error(message, failure, scope.user);
}
