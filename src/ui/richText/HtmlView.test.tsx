/** @jest-environment jsdom */
import { fireEvent, render, screen, waitFor } from '@testing-library/react';
import { HtmlView } from './HtmlView';

jest.mock('@react-navigation/native', () => ({ useTheme: () => ({ dark: false }) }));

test('only safe links are links, and they open outside the app', async () => {
  const open = jest.spyOn(window, 'open').mockReturnValue(null);
  render(
    <HtmlView html='<a href="https://a.example/b">safe</a> <a href="javascript:x()">unsafe</a>' />,
  );
  const links = screen.getAllByRole('link');
  expect(links.map((link) => link.textContent)).toEqual(['safe']);
  fireEvent.click(screen.getByText('unsafe'));
  fireEvent.click(screen.getByText('safe'));
  await waitFor(() => expect(open).toHaveBeenCalled());
  expect(open.mock.calls).toEqual([['https://a.example/b', '_blank', 'noopener']]);
});
