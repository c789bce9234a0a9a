import { useTheme } from '@react-navigation/native';
import { SvgComponent, svgList } from '@/ui/icons';

const SIZE = 24;

/** The arrow of the header's back button. */
export function MyCustomHeaderBackImage() {
  const { dark } = useTheme();
  return <SvgComponent url={svgList.left} size={SIZE} color={dark ? '#fff' : '#000'} />;
}
