import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useUser } from '@/core/contexts/user';
import { uploadTargets } from '@/core/files/uploadTarget';
import { Orders } from '@/core/orders';
import type { Order } from '@/core/records/order';
import { FilesList } from '@/files/list/FilesList';
import { AppText } from '@/ui/text/AppText';
import { useThemeStyles } from '@/ui/theme';
import { ContractHeader } from './ContractHeader';
import { ResubmitSheet } from './ResubmitSheet';

interface ContractProps {
  order: Order;
  /** Offers the order to the writers once more. */
  resubmit: () => void;
}

/** An order that has left bidding: its two sides, its money and what the writer has delivered. */
export function Contract({ order, resubmit }: ContractProps) {
  const { isCustomer, isWriter } = useUser();
  const { baseStyles } = useThemeStyles();
  const isRunning = order.status === 'IN_PROGRESS';
  const [files] = useState(() => Orders.getOrderFiles(order.id, 'executor'));
  return (
    <View style={[styles.page, baseStyles.background]}>
      <FilesList
        order={order}
        filesListProps={files}
        filesObject={uploadTargets.writerFiles(order.id)}
        type="executor"
        newActions
        showTypes={isWriter}
        // The writer of a running contract sees the upload button instead of the empty message.
        showEmpty={isCustomer || !isRunning}
        isOver={!isRunning}
        showNew={isCustomer}
        showUpload={isWriter && isRunning}
        listHeader={
          <View style={styles.header}>
            <ContractHeader order={order} />
            <AppText heading size={16} weight="semibold">
              Files {isCustomer ? 'from writer' : 'for customer'}
            </AppText>
          </View>
        }
      />
      <ResubmitSheet orderId={order.id} resubmit={resubmit} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  header: { padding: 16, paddingBottom: 0, gap: 16 },
});
