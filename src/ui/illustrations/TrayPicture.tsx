import { G, Path } from 'react-native-svg';
import { fillWith, type Ink, paints, Picture } from './Picture';

const WALL =
  'M81 47.8h38c3.6 0 6.2 1.6 8.2 4.6l28 46c2.4 4 .6 6.4-3.2 6.4H48c-3.8 0-5.6-2.4-3.2-6.4l28-46c2-3 4.6-4.6 8.2-4.6z';
const FRONT =
  'M50.5 87h20.2c2.6 0 4.2 1.3 5 3.7l1.7 5.8c1.1 3.6 3.2 5.2 6.8 5.2h31.6c3.6 0 5.7-1.6 6.8-5.2l1.7-5.8c.8-2.4 2.4-3.7 5-3.7h20.2a7 7 0 0 1 7 7v46a7 7 0 0 1-7 7h-99a7 7 0 0 1-7-7V94a7 7 0 0 1 7-7z';
// A ring, two eyes and a mouth, cut out of the front.
const FACE =
  'M85.5 125a14.5 14.5 0 1 0 29 0a14.5 14.5 0 1 0-29 0zM87.7 125a12.3 12.3 0 1 1 24.6 0a12.3 12.3 0 1 1-24.6 0zM93.5 122a1.9 1.9 0 1 0 3.8 0a1.9 1.9 0 1 0-3.8 0zM102.7 122a1.9 1.9 0 1 0 3.8 0a1.9 1.9 0 1 0-3.8 0zM94.3 127.6a1.1 1.1 0 0 0-1.9 1.1a8.8 8.8 0 0 0 15.2 0a1.1 1.1 0 0 0-1.9-1.1a6.6 6.6 0 0 1-11.4 0z';

const UPPER_SHEET =
  'M90 11.4C99 16.5 110 17.8 121.5 21C119.5 27.5 121.5 32.5 127 34C123 39.5 119 45 116.2 50.7C115.4 52.2 114.2 52.6 112.6 52C101 47.5 88 47 76 40.8C74.7 40.1 74.5 39 75.3 37.8C80.5 30.5 83.5 20 87.5 12.3C88.1 11.1 88.9 10.8 90 11.4z';
const UPPER_CORNER = 'M121.5 21C126.5 22.3 128.5 28.5 127 34C121.5 32.5 119.5 27.5 121.5 21z';
const LOWER_SHEET =
  'M75.2 66.5C87 64.5 97 58.5 108.5 54.7C109.9 54.2 110.9 54.7 111.5 56C114.5 63 120 72 126.3 80.5C119 80.5 112.5 85 110.5 92.7C100 89 92 91.5 86.5 92.8C85.2 93 84.3 92.6 83.7 91.4C80.5 84 78.5 76 74 68.5C73.4 67.4 73.9 66.7 75.2 66.5z';
const LOWER_CORNER = 'M126.3 80.5C124 87.5 117.5 92.2 110.5 92.7C112.5 85 119 80.5 126.3 80.5z';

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
  const ids = paints(ink);
  const paper = fillWith(ids.paper);
  return (
    <Picture ink={ink} width={width}>
      <G transform={sheets ? 'translate(0 10)' : undefined}>
        <Path d={WALL} fill={fillWith(ids.wall)} />
        <Path d={face ? FRONT + FACE : FRONT} fill={paper} fillRule="evenodd" />
      </G>
      {sheets && (
        <>
          <Path d={UPPER_CORNER} fill={paper} />
          <Path d={UPPER_SHEET} fill={paper} />
          <Path d={LOWER_CORNER} fill={paper} />
          <Path d={LOWER_SHEET} fill={paper} />
        </>
      )}
    </Picture>
  );
}
