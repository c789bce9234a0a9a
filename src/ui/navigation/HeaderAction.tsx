import { PressableScale } from '@/ui/button/PressableScale';
import { type IconRecord, SvgIcon } from '@/ui/icons';
import { useThemeStyles } from '@/ui/theme';

interface HeaderActionProps {
  icon: IconRecord;
  size: number;
  label: string;
  pressed: () => void;
}

/** An icon at the end of a screen's header. */
export function HeaderAction({ icon, size, label, pressed }: HeaderActionProps) {
  const { colors } = useThemeStyles();
  return (
    <PressableScale
      accessibilityLabel={label}
      hitSlop={10}
      style={{ marginEnd: 16 }}
      handlePress={pressed}
    >
      <SvgIcon url={icon} size={size} color={colors.ui1} />
    </PressableScale>
  );
}
