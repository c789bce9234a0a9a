/** @jest-environment jsdom */
import { act, renderHook } from '@testing-library/react';
import { flashes } from '@/core/failures/flash';
import { ApiError } from '@/core/http/apiError';
import { useStepForm } from './useStepForm';

const shown: string[] = [];
beforeAll(() => flashes.subscribe(({ text }) => shown.push(text)));
beforeEach(() => {
  shown.length = 0;
  jest.useFakeTimers();
});
afterEach(() => jest.useRealTimers());

/** A number on the first step, a name and a city on the second. */
async function sendRefused(failure: object) {
  const { result } = renderHook(() =>
    useStepForm<'number' | 'name' | 'city'>({
      steps: [{ number: {} }, { name: {}, city: {} }],
      firstValue: () => 'typed',
      send: () => Promise.reject(new ApiError('refused', failure)),
    }),
  );
  act(() => result.current.submit());
  await act(async () => {
    result.current.submit();
    await jest.advanceTimersByTimeAsync(3000);
  });
  const { step, input } = result.current;
  const refused = (['number', 'name', 'city'] as const).flatMap((name) => {
    const { field } = input(name);
    return field?.valid ? [] : [`${name}: ${field?.errors}`];
  });
  return { step, refused, shown };
}

test.each([
  [{ error_map: { city: ['No such city'] } }, 2, ['city: No such city'], []],
  [{ error_map: { number: 'Too long', city: 'Odd' } }, 1, ['number: Too long'], []],
  [{ error_map: { owner: [{ message: 'Not you' }] } }, 2, [], ['Not you']],
  [{ message: 'Closed today' }, 2, [], ['Closed today']],
])('%j is told once', async (failure, step, refused, messages) => {
  expect(await sendRefused(failure)).toEqual({ step, refused, shown: messages });
});
