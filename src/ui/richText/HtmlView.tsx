import { StyleSheet, Text, View } from 'react-native';
import { handleError } from '@/core/failures/errorHandler';
import { openUrl } from '@/platform/web/links';
import { fonts, useThemeStyles } from '@/ui/theme';
import { type Block, htmlBlocks, type Marks } from './htmlBlocks';
import { ItalicText } from './ItalicText';

const INDENT = 20;

interface HtmlViewProps {
  html: string;
  /** The color of the text; the theme's main text color unless given. */
  color?: string;
}

/** Formatted text to read. Markup other than formatting is neither run nor shown. */
export function HtmlView({ html, color }: HtmlViewProps) {
  return (
    <View>
      {htmlBlocks(html).map((block, index) => (
        <BlockView key={index} block={block} color={color} />
      ))}
    </View>
  );
}

function BlockView({ block, color }: { block: Block; color?: string }) {
  const { txtStyles } = useThemeStyles();
  const { runs, heading, marker, depth, apart } = block;
  const headings = [txtStyles.fs20SemiBold, txtStyles.fs18SemiBold, txtStyles.fs16SemiBold];
  const size = heading ? (headings[heading - 1] ?? txtStyles.fs14SemiBold) : txtStyles.fs14Regular;
  const look = [size, txtStyles.txtUI1, color !== undefined && { color }];
  const paddingLeft = (marker ? depth - 1 : depth) * INDENT;

  return (
    <View style={[styles.block, apart && styles.apart, { paddingLeft }]}>
      {marker && (
        <Text allowFontScaling={false} style={[look, styles.marker]}>
          {marker}
        </Text>
      )}
      <Text
        allowFontScaling={false}
        accessibilityRole={heading ? 'header' : undefined}
        style={[look, styles.text]}
      >
        {runs.map(({ text, marks }, index) => (
          <MarkedText key={index} text={text} marks={marks} />
        ))}
      </Text>
    </View>
  );
}

function MarkedText({ text, marks }: { text: string; marks: Marks }) {
  const { txtStyles } = useThemeStyles();
  const { bold, italic, underline, strike, href } = marks;
  const look = [
    bold && fonts.SemiBold,
    strike && styles.strike,
    (underline || href) && styles.underline,
    underline && strike && styles.underlineAndStrike,
    href && txtStyles.txtPrimary,
  ];
  const link = href && {
    accessibilityRole: 'link' as const,
    onPress: () => openUrl(href).catch(handleError),
  };
  const props = { ...link, style: look, children: text };
  return italic ? <ItalicText bold={bold} {...props} /> : <Text {...props} />;
}

const styles = StyleSheet.create({
  block: { flexDirection: 'row' },
  apart: { marginTop: 8 },
  marker: { minWidth: INDENT },
  // A long address breaks before it widens its paragraph.
  text: { flex: 1, minWidth: 0 },
  underline: { textDecorationLine: 'underline' },
  strike: { textDecorationLine: 'line-through' },
  underlineAndStrike: { textDecorationLine: 'underline line-through' },
});
