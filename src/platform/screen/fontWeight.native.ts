import { Platform } from 'react-native';

/**
 * Whether a style may set `fontWeight` beside `fontFamily`. Android would look for a bold file of
 * "Poppins-Bold", find none and draw the text in a system font.
 */
export const takesWeight = Platform.OS === 'ios';
