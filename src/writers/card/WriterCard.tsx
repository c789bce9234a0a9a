import { StyleSheet, Text, View } from 'react-native';
import { useUser } from '@/core/contexts/user';
import type { PublicProfile } from '@/core/records/account';
import { useThemeStyles } from '@/ui/theme';
import { WriterCardNoUserButton } from './WriterCardNoUserButton';
import { WriterStats } from './WriterStats';
import { WriterTags } from './WriterTags';
import { WriterTopSections } from './WriterTopSections';

interface WriterCardProps {
  /** A writer as lists carry him, or the whole profile. */
  writer: PublicProfile;
}

/** A writer at a glance. */
export function WriterCard({ writer }: WriterCardProps) {
  const { baseStyles, txtStyles } = useThemeStyles();
  const { user } = useUser();
  return (
    <View style={[styles.card, baseStyles.bgUI7]}>
      <WriterTopSections writer={writer} />
      {Boolean(writer.short_about) && (
        <Text style={[txtStyles.fs14Regular, txtStyles.txtUI1]}>{writer.short_about}</Text>
      )}
      <WriterStats writer={writer} />
      {Boolean(writer.orders_by_subjects?.length) && <WriterTags writer={writer} />}
      {!user && <WriterCardNoUserButton writerId={writer.id} />}
    </View>
  );
}

const styles = StyleSheet.create({ card: { padding: 16, gap: 12, borderRadius: 12 } });
