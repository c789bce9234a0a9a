/** @jest-environment jsdom */
import type { BottomSheetModal } from '@gorhom/bottom-sheet';
import { renderHook } from '@testing-library/react';
import { useSheetLife } from './useSheetLife';

const closing = [0, -1, 300, 800] as const;

test.each([
  { when: 'opens again when asked before it begins to close', before: true, opened: 2 },
  { when: 'opens again when asked while it closes', before: false, opened: 2 },
  { when: 'stays closed when it was dragged away', opened: 1 },
])('a sheet $when', ({ before, opened }) => {
  const modal = { present: jest.fn(), dismiss: jest.fn() };
  const { result } = renderHook(() =>
    useSheetLife({ current: modal as unknown as BottomSheetModal }),
  );
  const { present, dismiss, follow } = result.current;
  const sheet = follow({});

  present();
  sheet.onAnimate?.(-1, 0, 800, 300);
  if (before !== undefined) dismiss();
  if (before) present();
  sheet.onAnimate?.(...closing);
  if (before === false) present();
  sheet.onDismiss?.();
  expect(modal.present).toHaveBeenCalledTimes(opened);
});
