import * as flags from 'country-flag-icons/string/3x2';
import { SvgXml } from 'react-native-svg';

const pictures: Record<string, string | undefined> = flags;

interface FlagPictureProps {
  code: string;
  width: number;
  height: number;
}

export default function FlagPicture({ code, width, height }: FlagPictureProps) {
  const picture = pictures[code.toUpperCase()];
  return picture ? <SvgXml xml={picture} width={width} height={height} /> : null;
}
