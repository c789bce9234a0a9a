/** The app starts no crash-reporting service; one would be told here whom a crash hits. */
export function setCrashUser(_user: { id: string; role: string } | undefined) {}
