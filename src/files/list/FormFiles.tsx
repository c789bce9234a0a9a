import { type ReactNode, useEffect, useEffectEvent } from 'react';
import { View } from 'react-native';
import { MoreRows } from '@/ui/lists/MoreRows';
import type { PagedRows } from '@/ui/lists/PagedList';
import { RecordFrame } from '@/ui/reading/RecordFrame';

interface FormFilesProps<Row> {
  list: PagedRows<Row>;
  failed: string;
  header: ReactNode;
  renderRow: (row: Row) => ReactNode;
}

/** Files within a form, which scrolls as a whole: all pages are loaded at once. */
export function FormFiles<Row>({ list, failed, header, renderRow }: FormFilesProps<Row>) {
  const { rows, failure, more, pager } = list;
  const count = rows?.length ?? 0;
  const readMore = useEffectEvent(() => void pager.loadMore?.());
  useEffect(() => {
    if (more === 'coming') readMore();
  }, [count, more]);
  return (
    <View>
      {header}
      <RecordFrame of={{ record: rows, failure, load: () => pager.load() }} failed={failed}>
        {(files) => files.map(renderRow)}
      </RecordFrame>
      {more && <MoreRows state={more} retry={() => pager.loadMore?.()} />}
    </View>
  );
}
