import { StyleSheet, View } from 'react-native';
import { AppText } from '@/ui/text/AppText';
import { useThemeStyles } from '@/ui/theme';
import { initials } from './initials';

interface InitialsDiscProps {
  name?: string | null;
  size: number;
  bids: boolean;
}

export function InitialsDisc({ name, size, bids }: InitialsDiscProps) {
  const { colors } = useThemeStyles();
  const letters = initials(name);
  // White can be read on it in both themes.
  const grey = colors.pick(colors.ui2, colors.ui5);
  // Three signs, as in "+12", need a little more room.
  const fontSize = size * (letters.length > 2 ? 0.34 : 0.4);
  return (
    <View
      style={[
        styles.disc,
        { width: size, height: size, backgroundColor: bids ? colors.purple : grey },
      ]}
    >
      <AppText tone="white" lines={1} style={{ fontSize, lineHeight: size }}>
        {letters}
      </AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  disc: { borderRadius: 50, alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
});
