import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { translate } from '@/core/texts';
import { Button } from '@/ui/button/Button';
import { ChoiceList } from '@/ui/choice/ChoiceList';
import { choiceRows } from '@/ui/choice/choiceRows';
import { FadedFoot } from '@/ui/FadedFoot';
import { useParams } from '@/ui/navigation/routes';
import { useTitle } from '@/ui/navigation/useTitle';
import { useThemeStyles } from '@/ui/theme';
import type { SelectOption } from './selectField';

/** A list of options of which one or several are chosen. */
export default function MultiSelectModal() {
  const { select, value, onSelectChange } = useParams<'MultiSelect'>();
  const navigation = useNavigation();
  const { baseStyles } = useThemeStyles();
  const [chosen, setChosen] = useState(() => new Set(value));

  useTitle(select.title);

  const toggle = (option: SelectOption) => {
    const others = select.multi ? [...chosen].filter((one) => one !== option.value) : [];
    setChosen(new Set(chosen.has(option.value) ? others : [...others, option.value]));
  };

  const known = select.options.map((option) => option.value).filter((one) => chosen.has(one));
  const apply = () => {
    navigation.goBack();
    onSelectChange(select, known);
  };

  return (
    <View style={[styles.screen, baseStyles.bgUI8]}>
      <ChoiceList
        isMany
        rows={choiceRows([{ options: select.options }])}
        isChosen={(option) => chosen.has(option.value)}
        choose={toggle}
      />
      <FadedFoot>
        <Button
          size={48}
          color="blue"
          txt={translate('ORDER_DETAILS.APPLY')}
          disabled={known.length === 0}
          pressed={apply}
        />
      </FadedFoot>
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1 } });
