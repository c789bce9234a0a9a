import { StyleSheet, View } from 'react-native';
import { navigate } from '@/core/navigation';
import type { DirectoryEntry } from '@/core/records/directory';
import { Pressable } from '@/ui/button/Pressable';
import { AppText } from '@/ui/text/AppText';
import { useThemeStyles } from '@/ui/theme';
import { MenuRowContent } from '../MenuRowContent';
import type { ProfileList } from './profileFields';

interface ProfileListRowProps {
  list: ProfileList;
  options: DirectoryEntry[];
  value: number[];
  isUnsaved: boolean;
  change: (chosen: number[]) => void;
}

/** Opens a list of entries, and shows how many are chosen. */
export function ProfileListRow({ list, options, value, isUnsaved, change }: ProfileListRowProps) {
  const { baseStyles } = useThemeStyles();
  const open = () =>
    navigate('MultiSelect', {
      select: { ...list, options },
      value,
      onSelectChange: (_select, chosen) => change(chosen.map(Number)),
    });
  return (
    <Pressable
      accessibilityRole="button"
      onPress={open}
      style={({ pressed }) => [styles.card, baseStyles.bgUI7, pressed && styles.pressed]}
    >
      <MenuRowContent
        withoutBorderTop
        name={list.title}
        endContent={
          <View
            style={[
              baseStyles.badge,
              baseStyles.badgeh20,
              value.length > 0 ? baseStyles.badgeGray : baseStyles.badgeRed,
            ]}
          >
            <AppText size={12} tone={value.length > 0 ? 'onButton' : 'white'}>
              {value.length}
            </AppText>
          </View>
        }
      />
      {isUnsaved && (
        <AppText size={12} tone="danger" style={styles.problem}>
          Not saved
        </AppText>
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  card: { borderRadius: 12, overflow: 'hidden' },
  pressed: { opacity: 0.6 },
  problem: { paddingHorizontal: 16, paddingBottom: 12 },
});
