import type { ReactNode } from 'react';
import { ActivityIndicator, type PressableProps, StyleSheet, Text, View } from 'react-native';
import { Pressable } from '@/ui/button/Pressable';
import { CustomCheckbox } from '@/ui/checkbox/CustomCheckbox';
import { useThemeStyles } from '@/ui/theme';

interface PaperCardProps extends Pick<PressableProps, 'onPress' | 'onLongPress'> {
  name: string;
  /** Below the name. */
  children: ReactNode;
  /** At the end of the row. */
  button: ReactNode;
  /** Whether the file is one of those chosen; nothing while none can be chosen. */
  isChosen?: boolean;
  /** The file is being deleted. */
  isLeaving?: boolean;
}

const extensionOf = (name: string) => /\.([^.]{1,4})$/.exec(name)?.[1] ?? 'file';

/** The look of one file of a list. */
export function PaperCard({
  name,
  children,
  button,
  isChosen,
  isLeaving,
  ...presses
}: PaperCardProps) {
  const { baseStyles, txtStyles, colors } = useThemeStyles();
  const role = isChosen === undefined ? 'button' : 'checkbox';
  return (
    <View style={[styles.card, baseStyles.bgUI7]}>
      <Pressable
        accessibilityRole={presses.onPress ? role : undefined}
        aria-checked={isChosen}
        disabled={!presses.onPress || isLeaving}
        style={({ pressed }) => [styles.content, (pressed || isLeaving) && styles.faded]}
        {...presses}
      >
        <View aria-hidden style={[styles.tile, baseStyles.bgUI9]}>
          {isChosen === undefined ? (
            <Text style={[txtStyles.fs10SemiBold, txtStyles.txtPrimary, txtStyles.uppercase]}>
              {extensionOf(name)}
            </Text>
          ) : (
            <CustomCheckbox boxType="square" disabled isSelected={isChosen} />
          )}
        </View>
        <View style={styles.texts}>
          <Text numberOfLines={1} style={[txtStyles.fs14Regular, txtStyles.txtUI1]}>
            {name}
          </Text>
          {children}
        </View>
      </Pressable>
      {isLeaving ? (
        <ActivityIndicator
          accessibilityLabel={`Deleting ${name}`}
          color={colors.ui2}
          style={styles.leaving}
        />
      ) : (
        button
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', minHeight: 64, borderRadius: 12 },
  content: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 12, padding: 10 },
  faded: { opacity: 0.6 },
  tile: {
    width: 40,
    height: 40,
    borderRadius: 8,
    alignItems: 'center',
    justifyContent: 'center',
  },
  texts: { flex: 1, gap: 2 },
  leaving: { width: 44, height: 44 },
});
