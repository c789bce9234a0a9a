import { StyleSheet, View } from 'react-native';
import { type TextKey, translate } from '@/core/texts';
import { Pressable } from '@/ui/button/Pressable';
import { RightControl } from '@/ui/filters/RightControl';
import { easeOnIOS } from '@/ui/motion/easeOnIOS';
import { AppText } from '@/ui/text/AppText';
import { useThemeStyles } from '@/ui/theme';
import { type InviteOption, InvitePicture } from './InvitePicture';

const options: { id: InviteOption; title: TextKey; description: TextKey }[] = [
  { id: 1, title: 'DRAFT_ORDER.INVITE_TO_NEW', description: 'DRAFT_ORDER.TEXT_INVITE_TO_NEW' },
  {
    id: 2,
    title: 'DRAFT_ORDER.INVITE_TO_EXISTING',
    description: 'DRAFT_ORDER.TEXT_INVITE_TO_EXISTING',
  },
];

interface InviteOptionsProps {
  chosen: InviteOption;
  choose: (option: InviteOption) => void;
}

/** Chooses between a new order and the existing ones. */
export function InviteOptions({ chosen, choose }: InviteOptionsProps) {
  const { baseStyles, colors } = useThemeStyles();
  return (
    <View accessibilityRole="radiogroup" style={styles.list}>
      {options.map(({ id, title, description }) => {
        const isChosen = id === chosen;
        return (
          <Pressable
            key={id}
            role="radio"
            aria-checked={isChosen}
            onPress={() => {
              easeOnIOS();
              choose(id);
            }}
            style={[
              styles.card,
              baseStyles.bgUI7,
              { borderColor: isChosen ? colors.primary : colors.ui7 },
            ]}
          >
            <InvitePicture option={id} />
            <View style={styles.texts}>
              <View style={styles.title}>
                <RightControl type="default" selected={isChosen} />
                <AppText weight="semibold" style={styles.texts}>
                  {translate(title)}
                </AppText>
              </View>
              <AppText size={12} tone="second">
                {translate(description)}
              </AppText>
            </View>
          </Pressable>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { gap: 16 },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 12,
    borderWidth: 2,
    borderRadius: 12,
  },
  texts: { flex: 1, gap: 4 },
  title: { flexDirection: 'row', alignItems: 'center', gap: 8 },
});
