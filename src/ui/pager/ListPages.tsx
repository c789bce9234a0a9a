import { type ReactNode, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { whenIdle } from '@/platform/device/whenIdle';
import { SegmentedControl } from '@/ui/SegmentedControl';
import { useThemeStyles } from '@/ui/theme';
import { holdsAllPages } from './holdsAllPages';
import { Pager } from './Pager';

export interface ListPage {
  /** The unique key of the page. */
  status: string;
  text: string;
  badge?: number | string;
  list: ReactNode;
}

/** The other lists load after the open one, but wait no longer than this. */
const PATIENCE = 1000;

interface ListPagesProps {
  pages: ListPage[];
  page: number;
  open: (page: number) => void;
}

/** Lists side by side under their tabs; a phone with little memory holds only the open one. */
export function ListPages({ pages, page, open }: ListPagesProps) {
  const { baseStyles } = useThemeStyles();
  const [first] = useState(page);
  const [isIdle, setIdle] = useState(false);
  useEffect(() => whenIdle(() => setIdle(true), PATIENCE), []);
  const holdsAll = (isIdle || page !== first) && holdsAllPages();
  return (
    <View style={[styles.fill, baseStyles.background]}>
      <SegmentedControl
        values={pages.map(({ text }) => text)}
        badges={pages.map(({ badge }) => badge)}
        selected={page}
        select={open}
      />
      <Pager page={page} onPageChange={open}>
        {pages.map(({ status, list }, index) => (
          <View key={status} style={styles.fill}>
            {(index === page || holdsAll) && list}
          </View>
        ))}
      </Pager>
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
