import { StyleSheet } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import type { IconRecord } from './svgList';

interface SvgComponentProps {
  url: IconRecord;
  /** Makes the canvas a square; without it the icon takes its own box. */
  size?: number;
  color?: string;
}

/** Draws one icon of `svgList`. */
export function SvgIcon({ url, size, color }: SvgComponentProps) {
  const fill = color || url.fillPath;
  return (
    <Svg
      width={size || url.width}
      height={size || url.height}
      viewBox={url.viewBox}
      style={styles.icon}
    >
      <Path d={url.d} fill={fill} />
      {url.s && <Path d={url.s} fill={fill} />}
    </Svg>
  );
}

const styles = StyleSheet.create({
  // Browsers would squeeze it beside a text that wraps.
  icon: { flexShrink: 0 },
});
