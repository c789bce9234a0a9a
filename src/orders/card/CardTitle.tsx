import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { OrderListItem } from '@/core/records/order';
import { translate } from '@/core/texts';
import { BadgePulse } from '@/ui/motion/BadgePulse';
import { AppText } from '@/ui/text/AppText';
import { shortened } from '@/ui/text/shortened';

const MOST_CHARACTERS = 46;

interface CardTitleProps {
  topic: OrderListItem['topic'];
  isUnread: boolean;
  /** Stands at the end of the line. */
  children?: ReactNode;
}

export function CardTitle({ topic, isUnread, children }: CardTitleProps) {
  return (
    <View style={styles.row}>
      {isUnread && <BadgePulse />}
      <AppText lines={1} weight={topic ? 'semibold' : 'regular'} style={styles.topic}>
        {topic ? shortened(topic, MOST_CHARACTERS) : `(${translate('NO_TOPIC')})`}
      </AppText>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  topic: { flexGrow: 1, flexShrink: 1, marginEnd: 4 },
});
