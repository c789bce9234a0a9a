import { StyleSheet, Text, View } from 'react-native';
import { useThemeStyles } from '@/ui/theme';
import { initials } from './initials';

interface InitialsDiscProps {
  name?: string | null;
  size: number;
  bids: boolean;
}

export function InitialsDisc({ name, size, bids }: InitialsDiscProps) {
  const { colors, txtStyles } = useThemeStyles();
  const letters = initials(name);
  // Three signs, as in "+12", need a little more room.
  const fontSize = size * (letters.length > 2 ? 0.34 : 0.4);
  return (
    <View
      style={[styles.disc, { width: size, height: size, backgroundColor: bids ? colors.purple : colors.ui5 }]}
    >
      <Text
        numberOfLines={1}
        style={[txtStyles.fs14SemiBold, txtStyles.txtUIWhite, { fontSize, lineHeight: size }]}
      >
        {letters}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  disc: { borderRadius: 50, alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
});
