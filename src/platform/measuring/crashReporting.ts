/** Does nothing: the app has no crash-reporting service that would need to know the user. */
export function setCrashUser(_user: { id: string; role: string } | undefined) {}
