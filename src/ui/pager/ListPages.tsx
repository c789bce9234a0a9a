import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { SegmentedControl } from '@/ui/SegmentedControl';
import { useThemeStyles } from '@/ui/theme';
import { holdsAllPages } from './holdsAllPages';
import { Pager } from './Pager';

export interface ListPage {
  /** Names the page among the others. */
  status: string;
  text: string;
  badge?: number | string;
  list: ReactNode;
}

interface ListPagesProps {
  pages: ListPage[];
  page: number;
  open: (page: number) => void;
}

/** Lists side by side under their tabs; a phone with little memory holds only the open one. */
export function ListPages({ pages, page, open }: ListPagesProps) {
  const { baseStyles } = useThemeStyles();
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
            {(index === page || holdsAllPages()) && list}
          </View>
        ))}
      </Pager>
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
