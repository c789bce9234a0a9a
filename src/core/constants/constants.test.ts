import { testBackend } from '../../../scripts/testBackend';
import { Storage } from '../storage';
import type * as ConstantsModule from '.';

const backend = testBackend();
let Constants: typeof ConstantsModule.Constants;

/** The service as it is after a start of the app; what is stored stays. */
async function start() {
  jest.resetModules();
  jest.doMock('../storage', () => ({ Storage }));
  const { Constants: started }: typeof ConstantsModule = require('.');
  await new Promise(setImmediate);
  return started;
}

beforeEach(async () => {
  backend.reset();
  await Storage.clear();
  Constants = await start();
});

describe('the directory', () => {
  it('brings its own sizes and sources, and is there at the next start without a network', async () => {
    const reply = { levels: [{ value: 1, title: 'College' }], quantity: [], number_of_sources: [] };
    backend.faults.add({ path: '/directory/external/', times: 1, body: reply });
    await Constants.getDirectory(true);
    const { quantity, number_of_sources, levels } = Constants.directoryValue ?? {};
    expect(levels).toEqual(reply.levels);
    expect(quantity).toHaveLength(200);
    expect(quantity?.slice(0, 2)).toEqual([
      { value: 1, title: '1 page / 275 words' },
      { value: 2, title: '2 pages / 550 words' },
    ]);
    expect(number_of_sources?.map(({ title }) => title).slice(0, 3)).toEqual([
      'Any',
      '1 source required',
      '2 sources required',
    ]);
    expect((await start()).directoryValue).toEqual(Constants.directoryValue);
  });

  it('offers more sources for a thesis only', async () => {
    await Constants.getDirectory(true);
    const offered = [true, false].map((isThesis) => {
      Constants.updateDirectory(isThesis);
      return Constants.directoryValue?.number_of_sources.length;
    });
    expect(offered).toEqual([51, 31]);
    const known = Constants.directoryValue;
    Constants.updateDirectory(false);
    expect(Constants.directoryValue).toBe(known);
    expect(Constants.directoryValue?.types.length).toBeGreaterThan(0);
  });

  it('survives a broken copy on the phone and a server that fails', async () => {
    await Storage.storeData('directory', '{"levels": [');
    Constants = await start();
    expect(Constants.directoryValue).toBeNull();
    await Constants.getDirectory(true);
    const before = Constants.directoryValue;
    backend.faults.add({ path: '/directory/external/', status: 500, body: {} });
    await expect(Constants.getDirectory(true)).rejects.toBeDefined();
    expect(Constants.directoryValue).toBe(before);
  });
});

it.each([
  ['qvl://pay?rid=5&id=7', 'id', '7'],
  ['qvl://pay?rid=5&id=7', 'ids', ''],
  ['qvl://pay?id=7&id=8#end', 'id', '7'],
  ['qvl://pay?text=a+b%20%26c#end', 'text', 'a b &c'],
  ['qvl://pay?text=100%+sure', 'text', '100% sure'],
  ['qvl://pay?a.b=1', 'a.b', '1'],
  ['qvl://pay?aXb=1', 'a.b', ''],
])('reads from %p the parameter %p as %p', (url, name, value) => {
  expect(Constants.getUrlParameter(url, name)).toBe(value);
});

it.each([
  [999, 999],
  [-999, -999],
  [1000, '1k'],
  [1234, '1.2k'],
  [1250, '1.3k'],
  [1450, '1.4k'],
  [-2500, '-2.5k'],
])('shortens %p to %p', (number, text) => {
  expect(Constants.kFormatter(number)).toBe(text);
});

it('makes ids of letters and digits', () => {
  expect(Constants.makeid(7)).toMatch(/^[A-Za-z0-9]{7}$/);
  expect(Constants.makeid(0)).toBe('');
});

const HOUR = 3_600_000;
const ahead = (hours: number) => new Date(Date.now() + hours * HOUR);

it.each([
  [47, 'Recently'],
  [48.1, 'This week'],
  [8 * 24, 'This month'],
  [32.1 * 24, 'Long time ago'],
  [-72, undefined],
])('says of somebody seen %p hours ago %p', (hours, text) => {
  expect(Constants.calculateStatusLastSeen(ahead(-hours))).toBe(text);
});

it.each([
  [-0.1, ''],
  [40 / 3600, '1 minute'],
  [1, '1 hour 1 minute'],
  [1 + 25.5 / 60, '1 hour 25 minutes'],
  [26 + 5.5 / 60, '26 hours 5 minutes'],
])('names the %p hours that are left %p', (hours, text) => {
  jest.useFakeTimers({ now: Date.now() });
  expect(Constants.hoursAndMinutesFromNow(ahead(hours))).toBe(text);
  jest.useRealTimers();
});
