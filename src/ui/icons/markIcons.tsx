import { themeColors } from '@/ui/theme';
import { SvgIcon } from './SvgIcon';
import { icon } from './svgList';

interface MarkProps {
  size?: number;
  color: string;
}

function mark(box: number, d: string) {
  const url = icon(box, box, 'black', d);
  return function Mark({ size, color }: MarkProps) {
    return <SvgIcon url={url} size={size} color={color} />;
  };
}

export const CheckCircleIcon = mark(
  24,
  'M1.5 12a10.5 10.5 0 1 1 21 0 10.5 10.5 0 1 1 -21 0zM3.3 12a8.7 8.7 0 1 0 17.4 0 8.7 8.7 0 1 0 -17.4 0zM16.78 9.48L11.58 15.58A.9 .9 0 0 1 10.25 15.63L7.25 12.53A.9 .9 0 0 1 8.55 11.27L10.86 13.66L15.42 8.32A.9 .9 0 0 1 16.78 9.48z',
);
export const PlusMarkIcon = mark(
  24,
  'M11.6 3.56h.8A.5 .5 0 0 1 12.9 4.06v15.88A.5 .5 0 0 1 12.4 20.44h-.8A.5 .5 0 0 1 11.1 19.94v-15.88A.5 .5 0 0 1 11.6 3.56zM4.44 11.1h15.12A.5 .5 0 0 1 20.06 11.6v.8A.5 .5 0 0 1 19.56 12.9h-15.12A.5 .5 0 0 1 3.94 12.4v-.8A.5 .5 0 0 1 4.44 11.1z',
);
export const PlusCircleIcon = mark(
  24,
  'M1.5 12a10.5 10.5 0 1 1 21 0 10.5 10.5 0 1 1 -21 0zM3.3 12a8.7 8.7 0 1 0 17.4 0 8.7 8.7 0 1 0 -17.4 0zM12.9 8L12.9 16A.9 .9 0 0 1 11.1 16L11.1 8A.9 .9 0 0 1 12.9 8zM8 11.1L16 11.1A.9 .9 0 0 1 16 12.9L8 12.9A.9 .9 0 0 1 8 11.1z',
);
export const InfoCircleIcon = mark(
  24,
  'M1.5 12a10.5 10.5 0 1 1 21 0 10.5 10.5 0 1 1 -21 0zM3.3 12a8.7 8.7 0 1 0 17.4 0 8.7 8.7 0 1 0 -17.4 0zM12.9 11.2L12.9 16.2A.9 .9 0 0 1 11.1 16.2L11.1 11.2A.9 .9 0 0 1 12.9 11.2zM10.85 7.9a1.15 1.15 0 1 1 2.3 0 1.15 1.15 0 1 1 -2.3 0z',
);
export const ClockIcon = mark(
  16,
  'M1 8a7 7 0 1 1 14 0 7 7 0 1 1 -14 0zM2.19 8a5.81 5.81 0 1 0 11.62 0 5.81 5.81 0 1 0 -11.62 0zM8.57 4.95L8.57 8A.57 .57 0 0 1 7.43 8L7.43 4.95A.57 .57 0 0 1 8.57 4.95zM8.41 7.59L10.51 9.69A.57 .57 0 0 1 9.69 10.51L7.59 8.41A.57 .57 0 0 1 8.41 7.59z',
);
export const CheckCircleIconSmall = mark(
  16,
  'M1 8a7 7 0 1 1 14 0 7 7 0 1 1 -14 0zM2.19 8a5.81 5.81 0 1 0 11.62 0 5.81 5.81 0 1 0 -11.62 0zM11.04 6.32L7.69 10.22A.57 .57 0 0 1 6.83 10.25L5.03 8.35A.57 .57 0 0 1 5.87 7.55L7.23 8.99L10.16 5.58A.57 .57 0 0 1 11.04 6.32z',
);
export const InfoCircleIconSmall = mark(
  16,
  'M1 8a7 7 0 1 1 14 0 7 7 0 1 1 -14 0zM2.19 8a5.81 5.81 0 1 0 11.62 0 5.81 5.81 0 1 0 -11.62 0zM8.6 4.9L8.6 8.4A.6 .6 0 0 1 7.4 8.4L7.4 4.9A.6 .6 0 0 1 8.6 4.9zM7.25 10.9a.75 .75 0 1 1 1.5 0 .75 .75 0 1 1 -1.5 0z',
);
export const OrangeInfoIcon = () => <InfoCircleIcon color={themeColors.btnWarningLight} />;
