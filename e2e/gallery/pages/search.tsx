import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ChoiceCard } from '@/ui/choice/ChoiceCard';
import { normalizeText } from '@/ui/search/normalizeText';
import { SlidingSearch } from '@/ui/search/SlidingSearch';
import { Sample } from '../Sample';

const subjects = [
  'Économie générale',
  'Literature',
  'A very long name of a subject that does not fit into a single line of the list',
  'Übersetzung',
].map((title) => ({ title }));

const ignore = () => {};

export function SearchPage() {
  const [search, setSearch] = useState('');
  const [chosen, setChosen] = useState(subjects[1]);
  const found = subjects.filter(({ title }) => normalizeText(title).includes(search));
  return (
    <>
      <Sample title="In place at once, above the rows of the order form">
        <View style={styles.sheet}>
          <SlidingSearch searchDisplay noAnimation withoutIcon onChangeText={setSearch} />
          {found.map((item) => (
            <ChoiceCard
              key={item.title}
              hasRadioMark
              item={item}
              select={setChosen}
              isSelected={item === chosen}
            />
          ))}
        </View>
      </Sample>
      <Sample title="Slid in and focused, above plain rows">
        <View style={styles.screen}>
          <SlidingSearch searchDisplay onChangeText={ignore} />
          {subjects.map((item) => (
            <ChoiceCard
              key={item.title}
              item={item}
              select={setChosen}
              isSelected={item === chosen}
            />
          ))}
        </View>
      </Sample>
    </>
  );
}

const styles = StyleSheet.create({
  sheet: { paddingTop: 116 },
  screen: { paddingTop: 64 },
});
