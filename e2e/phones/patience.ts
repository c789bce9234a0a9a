import { configure } from '@testing-library/react-native';

// The first run of all has some thousand files to translate, on a machine that may be busy.
jest.setTimeout(300_000);
configure({ asyncUtilTimeout: 60_000 });
