import { ScrollView, StyleSheet } from 'react-native';
import { Constants } from '@/core/constants';
import { useValue } from '@/core/live/useValue';
import type { PublicProfile } from '@/core/records/account';
import { Chip } from '../Chip';

const MOST_TAGS = 3;

/** The subjects of most of the writer's orders. */
export function WriterTags({ writer }: { writer: PublicProfile }) {
  const subjects = useValue(Constants.directory)?.subjects;
  const top = writer.orders_by_subjects?.slice(0, MOST_TAGS) ?? [];
  const titles = top.map(
    ({ subject_id, title }) => subjects?.find(({ value }) => value === subject_id)?.title ?? title,
  );
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.strip}
      contentContainerStyle={styles.row}
    >
      {titles.map((title) => (
        <Chip key={title} title={title} />
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  // Runs to the edge of the card, to show that it scrolls.
  strip: { marginHorizontal: -16 },
  row: { gap: 8, paddingHorizontal: 16 },
});
