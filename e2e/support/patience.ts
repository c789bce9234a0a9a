// A journey goes through several screens, on a machine that may be busy.
jest.setTimeout(240_000);
// It gets a second try; what went wrong at first is printed, and named at the end of the run.
jest.retryTimes(1, { logErrorsBeforeRetry: true });
