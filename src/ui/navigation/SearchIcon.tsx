import Search from 'lucide-react-native/icons/search';
import { translate } from '@/core/texts';
import { PressableScale } from '@/ui/button/PressableScale';
import { useThemeStyles } from '@/ui/theme';

interface SearchIconProps {
  goTo: () => void;
  /** The last button at the end of the header. */
  isEnd?: boolean;
}

/** The magnifier that opens the search screen from a header. */
export function SearchIcon({ goTo, isEnd = true }: SearchIconProps) {
  const { colors } = useThemeStyles();
  return (
    <PressableScale
      accessibilityLabel={translate('SEARCH')}
      hitSlop={10}
      style={{ marginEnd: isEnd ? 18 : 0 }}
      handlePress={goTo}
    >
      <Search size={24} color={colors.ui1} />
    </PressableScale>
  );
}
