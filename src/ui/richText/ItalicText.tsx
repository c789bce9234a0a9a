import { Poppins_400Regular_Italic } from '@expo-google-fonts/poppins/400Regular_Italic';
import { Poppins_600SemiBold_Italic } from '@expo-google-fonts/poppins/600SemiBold_Italic';
import { useFonts } from 'expo-font';
import { Text, type TextProps } from 'react-native';
import { fonts } from '@/ui/theme';

const italics = {
  'Poppins-Italic': Poppins_400Regular_Italic,
  'Poppins-SemiBoldItalic': Poppins_600SemiBold_Italic,
};

/** An iPhone does not slant a face that has no italics of its own, so they come with the text. */
export function ItalicText({ bold = false, style, ...rest }: TextProps & { bold?: boolean }) {
  const [loaded] = useFonts(italics);
  const face = bold
    ? { ...fonts.SemiBold, fontFamily: 'Poppins-SemiBoldItalic' }
    : { ...fonts.Regular, fontFamily: 'Poppins-Italic' };
  return <Text {...rest} style={[style, loaded ? face : { fontStyle: 'italic' }]} />;
}
