// A journey goes through several screens, on a machine that may be busy.
jest.setTimeout(240_000);
