import { StyleSheet, View } from 'react-native';
import { translate } from '@/core/texts';
import { Pressable } from '@/ui/button/Pressable';
import { AppText } from '@/ui/text/AppText';
import { BulletPoint } from '@/ui/text/BulletPoint';
import { useThemeStyles } from '@/ui/theme';
import { VisibilityPicture } from './VisibilityPicture';

const OPEN = {
  title: 'DRAFT_ORDER.OPEN_ORDER',
  text: 'DRAFT_ORDER.ALL_OF_OUR_WRITER',
  points: ['For New Users', 'Receive Bids Automatically', 'Fastest Way to Order'],
} as const;

const PRIVATE = {
  title: 'DRAFT_ORDER.PRIVATE_ORDER',
  text: 'DRAFT_ORDER.ONLY_WRITERS_YOU',
  points: [
    'For Experienced Users.',
    'Invite Writers to Receive Bids.',
    'Work with your Favorite Writers',
  ],
} as const;

interface VisibilityCardProps {
  isPrivate: boolean;
  isChosen: boolean;
  choose: () => void;
}

/** One of the two kinds of order, with what speaks for it. */
export function VisibilityCard({ isPrivate, isChosen, choose }: VisibilityCardProps) {
  const { baseStyles, colors } = useThemeStyles();
  const { title, text, points } = isPrivate ? PRIVATE : OPEN;
  return (
    <Pressable
      role="radio"
      aria-checked={isChosen}
      onPress={choose}
      style={({ pressed }) => [
        styles.card,
        isChosen && baseStyles.bgUI7,
        { borderColor: isChosen ? colors.primary : colors.ui6 },
        pressed && styles.pressed,
      ]}
    >
      <VisibilityPicture isPrivate={isPrivate} />
      <View style={styles.texts}>
        <AppText weight="semibold">{translate(title)}</AppText>
        <AppText size={12} tone="second">
          {translate(text)}.
        </AppText>
        <View style={styles.points}>
          {points.map((point) => (
            <BulletPoint key={point} size={12} tone="second">
              {point}
            </BulletPoint>
          ))}
        </View>
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    padding: 16,
    borderWidth: 2,
    borderRadius: 12,
  },
  pressed: { opacity: 0.6 },
  texts: { flex: 1, gap: 4 },
  points: { paddingStart: 4 },
});
