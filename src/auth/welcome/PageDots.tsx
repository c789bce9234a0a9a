import { StyleSheet, View } from 'react-native';
import { Pressable } from '@/ui/button/Pressable';
import { useThemeStyles } from '@/ui/theme';

interface PageDotsProps {
  count: number;
  page: number;
  choose: (page: number) => void;
}

/** Shows which of the pages is on; a press opens another. */
export function PageDots({ count, page, choose }: PageDotsProps) {
  const { baseStyles } = useThemeStyles();
  return (
    <View accessibilityRole="tablist" style={styles.dots}>
      {Array.from({ length: count }, (_, index) => (
        <Pressable
          key={index}
          accessibilityRole="tab"
          accessibilityLabel={`Slide ${index + 1} of ${count}`}
          aria-selected={index === page}
          onPress={() => choose(index)}
          style={styles.target}
        >
          <View
            style={[baseStyles.paginationDot, index === page && baseStyles.paginationDotActive]}
          />
        </Pressable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  dots: { flexDirection: 'row', justifyContent: 'center' },
  target: { paddingHorizontal: 4, paddingVertical: 12 },
});
