import { StyleSheet, View } from 'react-native';
import { handleError } from '@/core/failures/errorHandler';
import { type TextKey, translate } from '@/core/texts';
import { toggleBlocked } from '@/core/writers/writerActions';
import { EmptyList } from '@/ui/illustrations';
import { PagedList } from '@/ui/lists/PagedList';
import { useTitle } from '@/ui/navigation/useTitle';
import { WriterCard } from '../card/WriterCard';
import { InviteBar } from './InviteBar';
import { openWriter } from './openWriter';
import { SubjectBar } from './SubjectBar';
import { useWriters, type WritersListKind } from './useWriters';

const NOBODY: Record<WritersListKind['status'], TextKey> = {
  all: 'WRITERS.NO_WRITERS',
  my: 'WRITERS.NO_WRITERS_FAVORITE',
  blocked: 'WRITERS.NO_WRITERS_BLOCKED',
};

interface WriterListProps extends WritersListKind {
  /** The screen's title; "Loading" takes its place while other rows are loading. */
  title: string;
}

/** One list of writers: each leads to the profile, and can be hired or invited from here. */
export function WriterList({ title, ...kind }: WriterListProps) {
  const { status, order, type } = kind;
  const writers = useWriters(kind);
  const { list, subject, activity } = writers;

  useTitle(list.isFiltering ? translate('LOADING') : title);

  return (
    <PagedList
      list={list}
      failed="The writers could not be loaded"
      contentContainerStyle={styles.page}
      renderItem={({ item: writer }) => (
        <View style={styles.row}>
          <WriterCard
            writer={writer}
            order={order}
            type={type}
            fromList
            isInvite={order !== undefined}
            showUnblock={status === 'blocked'}
            unblockWriter={(blocked) => toggleBlocked(blocked).catch(handleError)}
            pressed={() => openWriter(writer, { order, type })}
          />
        </View>
      )}
      ListHeaderComponent={order ? <InviteBar {...writers} /> : <SubjectBar {...writers} />}
      ListEmptyComponent={
        <EmptyList
          type="writers"
          status={status}
          text1={NOBODY[status]}
          resZero={subject !== undefined || activity !== undefined}
        />
      }
    />
  );
}

const styles = StyleSheet.create({
  page: { paddingBottom: 16 },
  row: { paddingVertical: 4, paddingHorizontal: 16 },
});
