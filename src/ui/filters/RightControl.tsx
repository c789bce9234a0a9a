import ArrowRight from 'lucide-react-native/icons/arrow-right';
import { StyleSheet, View } from 'react-native';
import { Checkbox } from '@/ui/checkbox/Checkbox';
import { RadioMark } from '@/ui/choice/RadioMark';
import { useThemeStyles } from '@/ui/theme';

interface ControlProps {
  selected: boolean;
}

function Arrow() {
  const { colors } = useThemeStyles();
  return <ArrowRight size={20} strokeWidth={1.5} color={colors.ui2} />;
}

const SquareMark = ({ selected }: ControlProps) => (
  <Checkbox boxType="square" iconFillColorSame isSelected={selected} disabled />
);

const rightBtnTypes = { default: RadioMark, single: Arrow, multi: SquareMark };

export type RightControlType = keyof typeof rightBtnTypes;

/** What stands at the end of a row; the row itself takes the presses. */
export function RightControl({ type, selected }: ControlProps & { type: RightControlType }) {
  const Control = rightBtnTypes[type];
  return (
    <View aria-hidden style={styles.control}>
      <Control selected={selected} />
    </View>
  );
}

const styles = StyleSheet.create({ control: { pointerEvents: 'none' } });
