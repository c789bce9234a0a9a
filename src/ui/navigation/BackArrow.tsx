import { useTheme } from '@react-navigation/native';
import { SvgIcon, svgList } from '@/ui/icons';

const SIZE = 24;

/** The arrow of the header's back button. */
export function BackArrow() {
  const { dark } = useTheme();
  return <SvgIcon url={svgList.left} size={SIZE} color={dark ? '#fff' : '#000'} />;
}
