/** @jest-environment jsdom */
import { fireEvent, render, screen } from '@testing-library/react';
import { Constants } from '@/core/constants';
import { flashes, outdatedErrors } from '@/core/failures/flash';
import type { Order } from '@/core/records/order';
import { directory as served } from '../../../backend/directory/seedDirectory';
import { OrderFormModel } from '../model/OrderFormModel';
import { OrderFormContext } from '../model/useOrderForm';
import { DirectoryStep } from './DirectoryStep';

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useTheme: () => ({ dark: false }),
}));
jest.mock('react-native-safe-area-context', () => ({
  useSafeAreaInsets: () => ({ top: 0, bottom: 0 }),
}));
jest.spyOn(console, 'log').mockImplementation();

test('a type of the customer is saved with its name only', () => {
  Constants.setDirectory(served);
  const model = new OrderFormModel({ draftOrder: { product: 17 } as Order }, true);
  const save = jest.spyOn(model, 'saveStep').mockImplementation();
  render(
    <OrderFormContext value={model}>
      <DirectoryStep flag="product" step={model.stepsOf()[0]!} />
    </OrderFormContext>,
  );
  const told = new Set<string>();
  flashes.subscribe(({ text }) => told.add(text));
  outdatedErrors.subscribe((text) => told.delete(text));
  const name = screen.getByRole('textbox');
  fireEvent.change(name, { target: { value: ' ' } });
  fireEvent.click(screen.getByRole('button', { name: 'Save' }));
  expect(save).not.toHaveBeenCalled();
  expect([...told]).toEqual(['Assignment type is required.']);
  fireEvent.change(name, { target: { value: 'Lab \n notes' } });
  // The message disappears when a name is typed.
  expect([...told]).toEqual([]);
  fireEvent.keyDown(name, { key: 'Enter' });
  expect(save.mock.calls).toEqual([
    ['product', { product: 17, category_other_description: 'Lab notes' }],
  ]);
});
