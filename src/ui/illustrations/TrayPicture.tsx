import { G, Path, Rect } from 'react-native-svg';
import { type Ink, Picture } from './Picture';
import { TRAY_FRONT, TRAY_WALL } from './shapes';

// A ring, two eyes and a mouth, cut out of the front.
const FACE =
  'M85.5 125a14.5 14.5 0 1 0 29 0a14.5 14.5 0 1 0-29 0zM87.7 125a12.3 12.3 0 1 1 24.6 0a12.3 12.3 0 1 1-24.6 0zM93.5 122a1.9 1.9 0 1 0 3.8 0a1.9 1.9 0 1 0-3.8 0zM102.7 122a1.9 1.9 0 1 0 3.8 0a1.9 1.9 0 1 0-3.8 0zM94.3 127.6a1.1 1.1 0 0 0-1.9 1.1a8.8 8.8 0 0 0 15.2 0a1.1 1.1 0 0 0-1.9-1.1a6.6 6.6 0 0 1-11.4 0z';

const UPPER_SHEET =
  'M90.2 11.1C100 16.4 110.5 17.6 120 20.4Q121.7 20.9 121.9 22.6C122.4 27.6 123.8 31.3 126.6 33.1Q128 34 127.2 35.4L117.3 51.2Q116.4 52.6 114.7 52.2C102 49 88.5 46.7 75.9 40.8Q74.3 40 75.2 38.4C80 30.5 83.5 20.6 87.3 12.1Q88.2 10 90.2 11.1z';
const UPPER_CORNER =
  'M121 20.7L125.6 22.9Q127.2 23.7 127.2 25.5L127.1 34C123.5 32 121.8 27.6 121 20.7z';
const LOWER_SHEET =
  'M75.5 66.2C86.5 64.2 97.5 58.7 108.6 54.8Q110.5 54.1 111.4 55.9C115 63.2 119.6 71.8 125.6 79.2Q126.8 80.7 124.9 80.9C117 82 112.5 85.5 110.8 91.2Q110.3 93 108.5 92.6C101 91 93.5 91.3 86.7 92.7Q84.8 93 84 91.2C81 83.6 78.3 76 74.3 68.7Q73.2 66.6 75.5 66.2z';
const LOWER_CORNER = 'M126.3 80.3C124.5 87.5 118 92.4 109.8 92.8C111.2 85.6 117 81 126.3 80.3z';

interface TrayPictureProps {
  ink: Ink;
  width?: 200 | 201;
  /** Two sheets of paper tumble into the tray. */
  sheets?: boolean;
  /** A smiling face on the front. */
  face?: boolean;
}

/** An open document tray. */
export function TrayPicture({ ink, width, sheets = false, face = false }: TrayPictureProps) {
  const isDark = ink === 'white';
  return (
    <Picture ink={ink} width={width} wallColor={face && isDark ? '#D9D9D9' : undefined}>
      {({ paper, wall }) => (
        <>
          <G transform={sheets ? 'translate(0 10)' : undefined}>
            <Path d={TRAY_WALL} fill={wall} />
            <Path d={face ? TRAY_FRONT + FACE : TRAY_FRONT} fill={paper} fillRule="evenodd" />
          </G>
          {sheets && <Sheets ink={ink} paper={paper} />}
        </>
      )}
    </Picture>
  );
}

function Sheets({ ink, paper }: { ink: Ink; paper: string }) {
  return (
    <>
      <Path d={UPPER_CORNER} fill={paper} />
      <Path d={UPPER_SHEET} fill={paper} />
      <Path d={LOWER_CORNER} fill={paper} />
      <Path d={LOWER_SHEET} fill={paper} />
      <G fill={ink} opacity={0.35}>
        <G transform="translate(92.5 19.5) rotate(14.5)">
          <Rect width={23} height={2.6} rx={1.3} />
          <Rect x={-0.6} y={6.6} width={26} height={2.6} rx={1.3} />
          <Rect x={-2} y={13.2} width={14} height={2.6} rx={1.3} />
        </G>
        <G transform="translate(83 70.6) rotate(-18)">
          <Rect width={24} height={2.6} rx={1.3} />
          <Rect x={0.6} y={6.6} width={26} height={2.6} rx={1.3} />
          <Rect x={1.2} y={13.2} width={13} height={2.6} rx={1.3} />
        </G>
      </G>
    </>
  );
}
