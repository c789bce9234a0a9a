import { isIOS } from '@/core/isIOS';

/**
 * Each face is a family of its own. Only iOS may be told its weight as well: Android would leave
 * the family for a system font, and a browser would embolden the bold face once more.
 */
const face = (fontFamily: string, fontWeight: '400' | '600' | '700') => ({
  fontFamily,
  fontWeight: isIOS ? fontWeight : ('400' as const),
});

export const fonts = {
  Regular: face('Poppins-Regular', '400'),
  SemiBold: face('Poppins-SemiBold', '600'),
  Bold: face('Poppins-Bold', '700'),
};
