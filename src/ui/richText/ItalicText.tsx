import { Poppins_400Regular_Italic } from '@expo-google-fonts/poppins/400Regular_Italic';
import { Poppins_600SemiBold_Italic } from '@expo-google-fonts/poppins/600SemiBold_Italic';
import { useFonts } from 'expo-font';
import { Text, type TextProps } from 'react-native';
import { fonts } from '@/ui/theme';

const italics = {
  'Poppins-Italic': Poppins_400Regular_Italic,
  'Poppins-SemiBoldItalic': Poppins_600SemiBold_Italic,
};

/** Loads the italic fonts when they are first needed: iOS does not slant a font without them. */
export function ItalicText({ bold = false, style, ...rest }: TextProps & { bold?: boolean }) {
  const [loaded] = useFonts(italics);
  const face = bold
    ? { ...fonts.SemiBold, fontFamily: 'Poppins-SemiBoldItalic' }
    : { ...fonts.Regular, fontFamily: 'Poppins-Italic' };
  return <Text {...rest} style={[style, loaded ? face : { fontStyle: 'italic' }]} />;
}
