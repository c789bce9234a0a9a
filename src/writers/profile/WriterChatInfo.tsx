import { StyleSheet, Text, View } from 'react-native';
import { Pressable } from '@/ui/button/Pressable';
import { InfoCircleIcon } from '@/ui/icons';
import { AppText } from '@/ui/text/AppText';
import { useThemeStyles } from '@/ui/theme';
import type { emojisValue } from './emojis';

interface WriterChatInfoProps {
  title: string;
  /** The average mark. */
  value: number | undefined;
  reviewsNum: number | undefined;
  emojis: typeof emojisValue;
  onClick: () => void;
}

/** How customers rate the writer's chats at one stage of an order. */
export function WriterChatInfo({ title, value, reviewsNum, emojis, onClick }: WriterChatInfoProps) {
  const { baseStyles, colors } = useThemeStyles();
  return (
    <Pressable
      accessibilityRole="button"
      onPress={onClick}
      style={({ pressed }) => [styles.row, pressed && styles.pressed]}
    >
      <View style={[styles.disc, baseStyles.bgUI8]}>
        <Text allowFontScaling={false} style={styles.face}>
          {emojis(value || undefined)}
        </Text>
      </View>
      <View style={styles.texts}>
        <View style={styles.title}>
          <AppText size={12} tone="second">
            {title}
          </AppText>
          <InfoCircleIcon size={16} color={colors.ui3} />
        </View>
        <AppText size={12} weight="semibold">
          {value ? `${value} (${emojis(value, false)})` : 'Not rated yet'}
        </AppText>
        <AppText size={12} tone="second">
          Reviews: {reviewsNum ?? 0}
        </AppText>
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  // Two stand side by side where there is room.
  row: { flexGrow: 1, flexBasis: 150, flexDirection: 'row', alignItems: 'center', gap: 8 },
  pressed: { opacity: 0.6 },
  disc: { width: 44, height: 44, borderRadius: 22, alignItems: 'center', justifyContent: 'center' },
  face: { fontSize: 24, lineHeight: 32 },
  texts: { flex: 1 },
  title: { flexDirection: 'row', alignItems: 'center', gap: 4 },
});
