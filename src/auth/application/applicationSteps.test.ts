import type * as Steps from './applicationSteps';

function stepsOn(isIOS: boolean, MODE: string) {
  jest.resetModules();
  globalThis.__SETTINGS__ = { API_URL: 'https://api.example.com/api', MODE };
  jest.doMock('@/core/isIOS', () => ({ isIOS }));
  return jest.requireActual<typeof Steps>('./applicationSteps').applicationSteps();
}

beforeAll(() => jest.spyOn(console, 'log').mockImplementation());

it('asks for no payment in the app of the App Store', () => {
  const keys = (isIOS: boolean, mode: string) => stepsOn(isIOS, mode).map(({ key }) => key);
  const all = keys(false, 'prod');
  expect(all).toHaveLength(9);
  expect(keys(true, 'dev')).toEqual(all);
  expect(keys(true, 'prod')).toEqual(all.filter((key) => key !== 'payment' && key !== 'deposit'));
});
