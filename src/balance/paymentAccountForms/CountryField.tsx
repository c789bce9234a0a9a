import ChevronDown from 'lucide-react-native/icons/chevron-down';
import { StyleSheet, View } from 'react-native';
import { navigate } from '@/core/navigation';
import { Profile } from '@/core/profile';
import { labelAndValue } from '@/platform/screen/labelAndValue';
import { Pressable } from '@/ui/button/Pressable';
import { CountryFlag } from '@/ui/flag/CountryFlag';
import { FieldCaption } from '@/ui/forms/FieldCaption';
import type { Field } from '@/ui/forms/useStepForm';
import { AppText } from '@/ui/text/AppText';
import { useThemeStyles } from '@/ui/theme';

interface CountryFieldProps {
  field?: Field;
  placeholder: string;
  /** Called with the country's two-letter code. */
  onChangeText: (code: string) => void;
  /** Shows the dial codes in the list with their plus. */
  withPlus?: boolean;
}

/** The country of a payout form, which is picked from a list. */
export function CountryField({ field, placeholder, onChangeText, withPlus }: CountryFieldProps) {
  const { baseStyles, colors } = useThemeStyles();
  if (!field) return null;
  const { value, touched, valid } = field;
  const isInvalid = touched && !valid;
  const name = Profile.getCountry(value)?.name;

  const open = () =>
    navigate('SelectCodeModal', {
      items: Profile.getCountries(withPlus),
      selectedCode: value,
      onGoBack: ({ iso2 }) => onChangeText(iso2),
    });
  return (
    <View>
      <FieldCaption text="Country:" isInvalid={isInvalid} />
      <Pressable
        accessibilityRole="button"
        {...labelAndValue('Country:', name ?? placeholder)}
        onPress={open}
        style={[
          baseStyles.newInput,
          name && baseStyles.bgUI8,
          styles.field,
          isInvalid && baseStyles.invalidInput,
        ]}
      >
        {name && <CountryFlag code={value} size={20} />}
        <AppText size={16} tone={name ? 'main' : 'second'} lines={1} style={styles.name}>
          {name ?? placeholder}
        </AppText>
        <ChevronDown size={20} strokeWidth={1.5} color={colors.ui2} />
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  field: { flexDirection: 'row', alignItems: 'center', gap: 8, marginStart: 0, marginEnd: 0 },
  name: { flex: 1 },
});
