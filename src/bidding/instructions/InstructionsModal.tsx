import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Storage } from '@/core/storage';
import { translate } from '@/core/texts';
import { ReadFirstButton } from '@/ui/button/ReadFirstButton';
import { FadedFoot } from '@/ui/FadedFoot';
import { useParams } from '@/ui/navigation/routes';
import { AppText } from '@/ui/text/AppText';
import { formColumn, useThemeStyles } from '@/ui/theme';
import { InstructionPicture } from './InstructionPicture';
import { type InstructionKind, instructions, sentence } from './instructionTexts';

const kindOf = (type: string): InstructionKind =>
  type === 'private' || type === 'notif' ? type : 'public';

/** Explains once how bidding works, or the notifications. */
export default function InstructionsModal() {
  const navigation = useNavigation();
  const { type } = useParams<'InstructionsBidding'>();
  const [kind] = useState(() => kindOf(type));
  const { baseStyles } = useThemeStyles();
  const { top } = useSafeAreaInsets();
  const { title, subtitle, steps, paragraphs, button } = instructions[kind];

  const close = async () => {
    await Storage.storeData(`${kind}Instruction`, 'true');
    if (navigation.isFocused()) navigation.goBack();
  };

  return (
    <View style={[styles.page, baseStyles.background]}>
      <ScrollView contentContainerStyle={[styles.content, formColumn, { paddingTop: top + 16 }]}>
        <View style={styles.picture}>
          <InstructionPicture kind={kind} />
        </View>
        <View style={styles.heading}>
          <AppText heading size={20} weight="semibold" center>
            {translate(title)}
          </AppText>
          {subtitle && (
            <AppText size={16} center>
              {sentence(subtitle)}
            </AppText>
          )}
        </View>
        {steps && (
          <View style={styles.steps}>
            {steps.map(([lead, rest], index) => (
              <View key={lead} accessible style={styles.step}>
                <AppText size={16} weight="semibold" style={styles.number}>
                  {index + 1}.
                </AppText>
                <AppText size={16} tone="second" style={styles.text}>
                  <AppText size={16} weight="semibold">
                    {translate(lead)}
                  </AppText>{' '}
                  {sentence(rest)}
                </AppText>
              </View>
            ))}
          </View>
        )}
        {paragraphs?.map((text) => (
          <AppText key={text} size={16} tone="second" center>
            {translate(text)}
          </AppText>
        ))}
      </ScrollView>
      <FadedFoot>
        <ReadFirstButton
          size={48}
          color={kind === 'notif' ? 'primary' : 'green'}
          txt={translate(button)}
          pressed={close}
        />
      </FadedFoot>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { flexGrow: 1, justifyContent: 'center', padding: 16, gap: 24 },
  picture: { alignItems: 'center' },
  heading: { gap: 8 },
  steps: { gap: 12 },
  step: { flexDirection: 'row' },
  number: { minWidth: 24 },
  text: { flex: 1 },
});
