import { Text } from 'react-native';

const REGIONAL_A = 0x1f1e6 - 'a'.charCodeAt(0);

/** The flag of a two-letter country code. */
export function CountryFlag({ code, size }: { code: string; size: number }) {
  const letters = [...code.toLowerCase()].map((letter) => REGIONAL_A + letter.charCodeAt(0));
  return (
    <Text aria-hidden allowFontScaling={false} style={{ fontSize: size, lineHeight: size * 1.25 }}>
      {String.fromCodePoint(...letters)}
    </Text>
  );
}
