import { Platform } from 'react-native';

/** Whether a face of its own can be told its weight as well: Android would leave it for a system font. */
export const takesWeight = Platform.OS === 'ios';
