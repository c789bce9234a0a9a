import ChevronRight from 'lucide-react-native/icons/chevron-right';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Contact } from '@/core/records/account';
import { translate } from '@/core/texts';
import { Pressable } from '@/ui/button/Pressable';
import { LoadingOverlay } from '@/ui/LoadingOverlay';
import { StateBadge } from '@/ui/StateBadge';
import { AppText } from '@/ui/text/AppText';
import { useThemeStyles } from '@/ui/theme';

interface ContactCardProps {
  contact: Contact;
  note?: ReactNode;
  /** The contact is being changed: the screen is covered. */
  isBusy: boolean;
  /** Offers to confirm, change or delete the contact. */
  onPress: () => void;
}

/** An e-mail address or a phone number, and whether its owner has confirmed it. */
export function ContactCard({ contact, note, isBusy, onPress }: ContactCardProps) {
  const { baseStyles, colors } = useThemeStyles();
  const { value, confirmed } = contact;
  return (
    <>
      <Pressable
        accessibilityRole="button"
        onPress={onPress}
        style={({ pressed }) => [styles.card, baseStyles.bgUI7, pressed && baseStyles.bgUI8]}
      >
        <View style={styles.row}>
          <View style={styles.contact}>
            <AppText size={16} style={styles.value}>
              {value}
            </AppText>
            <StateBadge
              state={confirmed ? 'approved' : 'declined'}
              title={translate(confirmed ? 'CONTACTS.VERIFIED' : 'CONTACTS.UNVERIFIED')}
            />
          </View>
          <ChevronRight size={20} strokeWidth={1.5} color={colors.ui3} />
        </View>
        {note}
      </Pressable>
      <LoadingOverlay shown={isBusy} />
    </>
  );
}

const styles = StyleSheet.create({
  card: { padding: 16, gap: 12 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  contact: { flex: 1, alignItems: 'flex-start', gap: 6 },
  value: { maxWidth: '100%' },
});
