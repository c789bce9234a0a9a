import { View } from 'react-native';
import type { FormControl } from '@/ui/forms/formControl';
import { FieldError } from '@/ui/input/FieldError';
import { Input } from '@/ui/input/Input';
import { useThemeStyles } from '@/ui/theme';

interface NameInputProps {
  placeholder: string;
  field: FormControl<string>;
  canEdit: boolean;
  change: (value: string) => void;
  save: () => void;
}

export function NameInput({ placeholder, field, canEdit, change, save }: NameInputProps) {
  const { txtStyles } = useThemeStyles();
  const isWrong = field.touched && !field.valid;
  const isBlank = field.value.trim() === '';
  return (
    <View>
      <Input
        value={field.value}
        placeholder={placeholder}
        changeInput={change}
        isInvalid={isWrong}
        editable={canEdit}
        extraStyle={!canEdit && txtStyles.txtUI3}
        autoCapitalize="words"
        returnKeyType="done"
        onSubmitEditing={save}
      />
      {isWrong && (
        <FieldError text={isBlank ? placeholder : 'Use up to 30 Latin letters and spaces'} />
      )}
    </View>
  );
}
