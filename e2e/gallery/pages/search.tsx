import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SimpleSelectCard } from '@/ui/choice/SimpleSelectCard';
import { DropSearchInput } from '@/ui/search/DropSearchInput';
import { normalizeText } from '@/ui/search/normalizeText';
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
          <DropSearchInput searchDisplay noAnimation withoutIcon onChangeText={setSearch} />
          {found.map((item) => (
            <SimpleSelectCard
              key={item.title}
              newForm
              item={item}
              select={setChosen}
              isSelected={item === chosen}
            />
          ))}
        </View>
      </Sample>
      <Sample title="Slid in and focused, above plain rows">
        <View style={styles.screen}>
          <DropSearchInput searchDisplay onChangeText={ignore} />
          {subjects.map((item) => (
            <SimpleSelectCard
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
