import { StyleSheet, View } from 'react-native';
import { StateBadge } from '@/ui/StateBadge';
import { AppText } from '@/ui/text/AppText';
import { useThemeStyles } from '@/ui/theme';

interface RequirementsHeadingProps {
  text: string;
  /** Not known before the section has been read. */
  status?: string;
}

/** Heads the requirements of a step of the application, with its state. */
export function RequirementsHeading({ text, status }: RequirementsHeadingProps) {
  const { baseStyles } = useThemeStyles();
  return (
    <View style={[styles.row, baseStyles.bgUI8, baseStyles.brUI6]}>
      <AppText heading weight="semibold">
        {text}
      </AppText>
      {status && <StateBadge state={status} />}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 46,
    paddingHorizontal: 16,
    borderTopWidth: 1,
    borderBottomWidth: 1,
  },
});
