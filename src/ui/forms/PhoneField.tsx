import ChevronDown from 'lucide-react-native/icons/chevron-down';
import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import { navigate } from '@/core/navigation';
import { Profile } from '@/core/profile';
import type { CountryEntry } from '@/core/profile/countries';
import { hasDialCode, phoneDigits } from '@/core/profile/phoneNumber';
import { Pressable } from '@/ui/button/Pressable';
import { AppText } from '@/ui/text/AppText';
import { useThemeStyles } from '@/ui/theme';
import { CaptionedField } from './CaptionedField';

interface PhoneFieldProps extends ComponentProps<typeof CaptionedField> {
  /** The country of the number, unless it is typed with a dial code of its own. */
  country?: CountryEntry;
  setCountry: (country: CountryEntry) => void;
  /** Shows dial codes with their plus. */
  withPlus?: boolean;
}

/** A phone number behind its dial code, which is picked from a list. */
export function PhoneField({ country, setCountry, withPlus = true, ...field }: PhoneFieldProps) {
  const { baseStyles, colors } = useThemeStyles();
  const { dialCode = '', iso2 } = country ?? {};
  const pick = () =>
    navigate('SelectCodeModal', {
      items: Profile.getCountries(withPlus),
      selectedCode: iso2,
      onGoBack: setCountry,
    });
  return (
    <CaptionedField
      keyboardType="number-pad"
      autoComplete="tel"
      textContentType="telephoneNumber"
      {...field}
      onChangeText={(text) => field.onChangeText?.(phoneDigits(text))}
      before={
        !hasDialCode(field.field?.value ?? '') && (
          <Pressable
            accessibilityRole="button"
            accessibilityLabel={`Dial code ${dialCode}`}
            onPress={pick}
            style={[baseStyles.newInput, baseStyles.bgUI8, styles.dialCode]}
          >
            <AppText size={16}>{dialCode}</AppText>
            <ChevronDown size={16} strokeWidth={1.5} color={colors.ui2} />
          </Pressable>
        )
      }
    />
  );
}

const styles = StyleSheet.create({
  dialCode: { flexDirection: 'row', alignItems: 'center', gap: 4, marginStart: 0, marginEnd: 0 },
});
