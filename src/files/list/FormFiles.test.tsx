/** @jest-environment jsdom */
import { ThemeProvider } from '@react-navigation/native';
import { render } from '@testing-library/react';
import { lightTheme } from '@/ui/theme';
import { FormFiles } from './FormFiles';

it('goes on with the next page when one that had failed may come again', () => {
  const loadMore = jest.fn(async () => undefined);
  const files = (more: 'coming' | 'failed') => (
    <ThemeProvider value={lightTheme}>
      <FormFiles
        list={{ rows: ['outline.pdf'], more, pager: { load: loadMore, loadMore } }}
        failed=""
        header={null}
        renderRow={() => null}
      />
    </ThemeProvider>
  );
  const { rerender, unmount } = render(files('failed'));
  expect(loadMore).not.toHaveBeenCalled();
  rerender(files('coming'));
  expect(loadMore).toHaveBeenCalledTimes(1);
  unmount();
});
