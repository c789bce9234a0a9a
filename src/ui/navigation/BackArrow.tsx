import { useTheme } from '@react-navigation/native';
import { SvgIcon, svgList } from '@/ui/icons';

const SIZE = 24;

export function BackArrow() {
  const { dark } = useTheme();
  return <SvgIcon url={svgList.left} size={SIZE} color={dark ? '#fff' : '#000'} />;
}
