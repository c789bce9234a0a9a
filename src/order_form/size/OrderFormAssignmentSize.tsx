import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { DirectoryEntry, Spacing } from '@/core/records/directory';
import type { SizeType } from '@/core/records/order';
import type { AssignmentTypeDetails } from '@/core/records/orderDraft';
import { Pressable } from '@/ui/button/Pressable';
import { SvgComponent, svgList } from '@/ui/icons';
import { AppText } from '@/ui/text/AppText';
import { useThemeStyles } from '@/ui/theme';
import { SaveBtn } from '../steps/SaveBtn';
import { oneDecimal } from './oneDecimal';

const LARGEST = 400;
const WORDS_ON_PAGE = 275;

interface SavedSize {
  quantity: number;
  words_count: number;
  space: number;
  size_type?: SizeType;
}

export interface OrderFormAssignmentSizeProps {
  directorySpaces?: DirectoryEntry[];
  size: {
    pages?: number | null;
    words?: number | null;
    space?: number | null;
    size_type?: SizeType | null;
  };
  assignmentType?: string;
  assignmentTypeCheck?: AssignmentTypeDetails;
  savePress: (size: SavedSize) => void;
}

/** How large the assignment is, in the unit of its type. */
export function OrderFormAssignmentSize(props: OrderFormAssignmentSizeProps) {
  const { directorySpaces, size, assignmentTypeCheck, savePress } = props;
  const { baseStyles, colors } = useThemeStyles();
  const [quantity, setQuantity] = useState(size.pages || 1);
  const space = size.space || 1;
  const spacing = directorySpaces?.[space - 1] as Spacing | undefined;
  const isPaged = assignmentTypeCheck?.quantity_type_key === 'pages';

  const save = () =>
    savePress({
      quantity,
      words_count: Math.round(quantity * (spacing?.words_count ?? WORDS_ON_PAGE)),
      space,
      ...(isPaged && { size_type: 'Pages' }),
    });

  const step = (label: string, by: number) => (
    <Pressable
      repeats
      accessibilityRole="button"
      accessibilityLabel={label}
      onPress={() => setQuantity((count) => Math.min(LARGEST, Math.max(1, count + by)))}
      style={[styles.button, baseStyles.bgUI6]}
    >
      <SvgComponent url={by > 0 ? svgList.plusIcon : svgList.minusIcon} color={colors.ui1} />
    </Pressable>
  );
  return (
    <>
      <View style={styles.row}>
        {step('Less', -1)}
        <AppText size={16} weight="semibold" center style={styles.quantity}>
          {oneDecimal(quantity)}
        </AppText>
        {step('More', 1)}
      </View>
      <SaveBtn pressSave={save} />
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  button: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
  },
  quantity: { flex: 1 },
});
