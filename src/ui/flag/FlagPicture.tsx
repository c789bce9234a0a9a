import * as flags from 'country-flag-icons/string/3x2';
import { SvgPicture } from '@/platform/screen/svgPicture';

const pictures: Record<string, string | undefined> = flags;

interface FlagPictureProps {
  code: string;
  width: number;
  height: number;
}

export default function FlagPicture({ code, width, height }: FlagPictureProps) {
  const picture = pictures[code.toUpperCase()];
  return picture ? <SvgPicture xml={picture} width={width} height={height} /> : null;
}
