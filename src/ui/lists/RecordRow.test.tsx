/** @jest-environment jsdom */
import { ThemeProvider } from '@react-navigation/native';
import { render, screen } from '@testing-library/react';
import { Text } from 'react-native';
import { lightTheme } from '@/ui/theme';
import { RecordRow } from './RecordRow';

test('a record that cannot be drawn leaves the others alone, and shows once it is mended', () => {
  jest.spyOn(console, 'error').mockImplementation();
  const list = (...names: unknown[]) => (
    <ThemeProvider value={lightTheme}>
      {names.map((name, id) => (
        <RecordRow key={id} of={name} draw={() => <Text>{(name as string).toUpperCase()}</Text>} />
      ))}
    </ThemeProvider>
  );
  const { rerender } = render(list('one', null, 'three'));
  expect(document.body.textContent).toBe('ONEThis entry cannot be shownTHREE');
  rerender(list('one', 'two', 'three'));
  expect(screen.getByText('TWO')).toBeTruthy();
});
