import dayjs from 'dayjs';
import relativeTime from 'dayjs/plugin/relativeTime';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useUser } from '@/core/contexts/user';
import { isHtml } from '@/core/markup/tags';
import type { DescriptionComment } from '@/core/records/order';
import { HtmlView } from '@/ui/richText/HtmlView';
import { AppText } from '@/ui/text/AppText';
import { useTimeText } from '@/ui/text/useTimeText';
import { useThemeStyles } from '@/ui/theme';

dayjs.extend(relativeTime);

interface DescriptionEntryProps extends DescriptionComment {
  /** Stands below the text. */
  children?: ReactNode;
}

/** What the customer has written, once at the beginning or later. */
export function DescriptionEntry({ sender, text, create_date, children }: DescriptionEntryProps) {
  const { baseStyles } = useThemeStyles();
  const { isWriter } = useUser();
  const when = useTimeText(() => (create_date ? dayjs(create_date).fromNow() : ''));
  return (
    <View style={[styles.entry, baseStyles.borderBottomUI6]}>
      <View style={styles.head}>
        <AppText weight="semibold" lines={1} style={styles.name}>
          {isWriter ? sender?.nickname : 'You'}
        </AppText>
        {when !== '' && (
          <AppText size={12} tone="second">
            {when}
          </AppText>
        )}
      </View>
      {isHtml(text) ? <HtmlView html={text} /> : <AppText selectable>{text}</AppText>}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  entry: { paddingVertical: 16, marginHorizontal: 16, gap: 8 },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  name: { flexShrink: 1 },
});
