/** @jest-environment jsdom */
import { BottomSheetModalProvider } from '@gorhom/bottom-sheet';
import { fireEvent, render, screen } from '@testing-library/react';
import { directory as served } from '../../../backend/directory/seedDirectory';
import { Constants } from '@/core/constants';
import { buildSteps } from '../model/buildSteps';
import type { FormDirectory } from '../model/stepInputs';
import { saveStep } from '../model/stepFlow';
import { DirectoryStep } from './DirectoryStep';

// The rest of the module stays real; only the theme hook is replaced, so the step renders without
// a navigation container.
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useTheme: () => ({ dark: false }),
}));
// Zero insets stand in for the provider that the real hook needs.
jest.mock('react-native-safe-area-context', () => ({
  useSafeAreaInsets: () => ({ top: 0, bottom: 0 }),
}));
jest.spyOn(console, 'log').mockImplementation();

const type = (title: string) => served.types.find((one) => one.title === title)!;
const thesis = type('Thesis / Dissertation');

/** The editor of the assignment type, in a form that already asks for so many sources. */
function open(sources: number) {
  // The directory must be set first, because buildSteps is given Constants.directoryValue on the
  // next line.
  Constants.setDirectory(served);
  const steps = buildSteps({ directory: Constants.directoryValue! });
  const number_of_sources = { value: sources, title: `${sources}` };
  // Position 10 holds the number of sources, and position 0 the assignment type under test. A
  // reordering of the steps has to be followed here and in the expected saves.
  const formStep = saveStep(steps, 10, steps[10]!, { number_of_sources });
  // The popular entries are set by hand so that their radios are on screen without opening the
  // sheet.
  const data = { ...formStep[0]!, popular: [type('Essay (Any Type)'), thesis, type('Other')] };
  const saved: unknown[] = [];
  let known: FormDirectory = {};
  render(
    <BottomSheetModalProvider>
      <DirectoryStep
        flag="product"
        {...{ data, formStep, index: 0, budgetAvailable: true, directoryInfo: known }}
        setDirectoryInfo={(directory) => (known = directory)}
        setValue={(index, _step, values) => saved.push([index, values])}
      />
    </BottomSheetModalProvider>,
  );
  // The step is not rendered again after a save: saved collects the calls in order, and
  // mostSources reads the last entry of the latest directory that the step handed over.
  return {
    saved,
    pick: (name: string) => fireEvent.click(screen.getByRole('radio', { name })),
    mostSources: () => known.number_of_sources?.at(-1)?.value,
  };
}

/**
 * The expected save of a listed type, which also clears the name of a custom one.
 */
const product = (entry: unknown) => [0, { product: entry, category_other_description: null }];

// The limit itself is kept: 30 sources stay, while 31 are cleared, and that save comes before the
// one of the type.
test.each([
  [30, []],
  [31, [[10, { number_of_sources: null }]]],
])('an essay with %d sources', (sources, cleared) => {
  const form = open(sources);
  form.pick('Essay (Any Type)');
  expect(form.saved).toEqual([...cleared, product(type('Essay (Any Type)'))]);
  expect(form.mostSources()).toBe(30);
});

// With 40 sources, above the limit of 30, a thesis clears nothing, and the offered list now ends
// at 50.
test('a thesis may have more sources', () => {
  const form = open(40);
  form.pick(thesis.title);
  expect(form.saved).toEqual([product(thesis)]);
  expect(form.mostSources()).toBe(50);
});

// Neither picking Other nor saving a blank name stores anything. Enter then saves the name with
// its inner whitespace and line break reduced to one space.
test('a type of the customer is saved with its name only', () => {
  const form = open(1);
  form.pick('Other');
  const name = screen.getByRole('textbox');
  fireEvent.change(name, { target: { value: ' ' } });
  fireEvent.click(screen.getByRole('button', { name: 'Save' }));
  expect(form.saved).toEqual([]);
  fireEvent.change(name, { target: { value: 'Lab \n notes' } });
  fireEvent.keyDown(name, { key: 'Enter' });
  expect(form.saved).toEqual([
    [0, { product: type('Other'), category_other_description: 'Lab notes' }],
  ]);
});
