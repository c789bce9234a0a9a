import { takesWeight } from '@/platform/screen/fontWeight';

const face = (fontFamily: string, fontWeight: '400' | '600' | '700') => ({
  fontFamily,
  fontWeight: takesWeight ? fontWeight : ('400' as const),
});

export const fonts = {
  Regular: face('Poppins-Regular', '400'),
  SemiBold: face('Poppins-SemiBold', '600'),
  Bold: face('Poppins-Bold', '700'),
};
