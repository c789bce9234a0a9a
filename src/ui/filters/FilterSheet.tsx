import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { SquareButton } from '@/ui/button/SquareButton';
import { svgList } from '@/ui/icons';
import { AppText } from '@/ui/text/AppText';

interface FilterSheetProps {
  title: string;
  /** Leads back to the step before. */
  back?: () => void;
  /** What stands at the end of the title's row. */
  end?: ReactNode;
  children: ReactNode;
}

/** The content of a sort or filter sheet: its title, a list that scrolls, and a footer. */
export function FilterSheet({ title, back, end, children }: FilterSheetProps) {
  return (
    <View style={styles.sheet}>
      <View style={styles.header}>
        {back && <SquareButton icon={svgList.left} label="Back" pressed={back} />}
        <AppText heading size={16} weight="semibold" style={styles.title}>
          {title}:
        </AppText>
        {end}
      </View>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  // As high as its content, or as the sheet when that is less.
  sheet: { flexGrow: 1, flexShrink: 1 },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 32,
    marginBottom: 8,
    paddingHorizontal: 16,
  },
  title: { flex: 1 },
});
