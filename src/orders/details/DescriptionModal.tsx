import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { translate } from '@/core/texts';
import { Button } from '@/ui/button/Button';
import { AutoGrowTextInput } from '@/ui/input/AutoGrowTextInput';
import { KeyboardPage } from '@/ui/KeyboardPage';
import { useParams } from '@/ui/navigation/routes';
import { PageFoot } from '@/ui/PageFoot';
import { AppText } from '@/ui/text/AppText';
import { useThemeStyles } from '@/ui/theme';

/** Lets the user write a text, which goes back to the screen that opened this one. */
export default function DescriptionModal() {
  const { value = '', field, onGoBack, changed } = useParams<'DescriptionModal'>();
  const navigation = useNavigation();
  const { baseStyles, txtStyles, colors } = useThemeStyles();
  const [text, setText] = useState(value);

  const change = (typed: string) => {
    setText(typed);
    changed?.(typed);
  };
  const apply = () => {
    onGoBack(field, text);
    navigation.goBack();
  };
  return (
    <KeyboardPage style={baseStyles.background}>
      <View style={styles.page}>
        <AppText heading size={16} weight="semibold">
          {translate('ORDER_DETAILS.ORDER_ADD_COMMENT')}:
        </AppText>
        <AutoGrowTextInput
          autoFocus
          accessibilityLabel={translate('ORDER_DETAILS.ADD_COMMENT')}
          placeholder={translate('ORDER_DETAILS.ADD_COMMENT')}
          placeholderTextColor={colors.ui4}
          minHeight={60}
          maxHeight={260}
          value={text}
          onChangeText={change}
          style={[
            styles.field,
            txtStyles.fs14Regular,
            txtStyles.txtUI1,
            baseStyles.bgUI8,
            baseStyles.brUI5,
          ]}
        />
      </View>
      {text !== '' && (
        <PageFoot>
          <Button
            size={48}
            color="primary"
            txt={translate('ORDER_DETAILS.APPLY')}
            pressed={apply}
          />
        </PageFoot>
      )}
    </KeyboardPage>
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1, padding: 16, gap: 12 },
  field: { padding: 12, borderWidth: 1, borderRadius: 12, textAlignVertical: 'top' },
});
