import { StyleSheet, View } from 'react-native';
import { navigate } from '@/core/navigation';
import { accountDate } from '@/core/profile/accountDate';
import type { Order } from '@/core/records/order';
import { translate } from '@/core/texts';
import { Button } from '@/ui/button/Button';
import { confirm } from '@/ui/confirm';
import { AppText } from '@/ui/text/AppText';
import { ContractCard } from './ContractCard';
import { Bonus, Figure } from './Figure';
import { earned, NONE, released, writersShare } from './figures';
import { undoContract } from './undoContract';

const askToReopen = ({ id }: Order) =>
  confirm(
    {
      title: `${translate('RELEASE_PAYMENT.WARNING')}!`,
      text: `${translate('RELEASE_PAYMENT.ARE_YOU_SURE_REOPEN')}?`,
      yes: translate('RELEASE_PAYMENT.REOPEN_ORDER'),
      no: translate('RELEASE_PAYMENT.NO'),
    },
    () => undoContract(id, 'cancel'),
  );

/** What a writer earns with a contract, with the buttons to cancel it or to take it up again. */
export function ContractBlockComponentWriter({ order }: { order: Order }) {
  const { contract, status, locked, canceled_by } = order;
  const isCompleted = status === 'COMPLETED';
  const canUndo =
    status === 'CANCELED' && canceled_by === 'executor' && !locked && !contract?.bonus;
  const isRunning = status === 'IN_PROGRESS' && Boolean(contract);
  return (
    <View style={styles.block}>
      <AppText heading size={16} weight="semibold">
        Contract details
      </AppText>
      <ContractCard
        order={order}
        worth={
          <Figure size={16} label={translate('RELEASE_PAYMENT.MY_SHARE')}>
            {writersShare(contract)}
            <Bonus size={16} cents={contract?.bonus} />
          </Figure>
        }
        started={contract ? accountDate(contract.created) || NONE : undefined}
        ended={
          contract && contract.completed_date !== null
            ? accountDate(contract.completed_date) || NONE
            : undefined
        }
      >
        {contract && (
          <Figure
            label={translate(
              isCompleted ? 'RELEASE_PAYMENT.RELEASE_PAID' : 'RELEASE_PAYMENT.RELEASED',
            )}
          >
            {released(contract)}
          </Figure>
        )}
      </ContractCard>
      {isCompleted && (
        <Figure tone="success" label={translate('RELEASE_PAYMENT.GREAT_EARNED')}>
          {earned(contract)}
          <Bonus size={14} cents={contract?.bonus} />
        </Figure>
      )}
      {canUndo && (
        <Button
          size={48}
          color="neutral7"
          icon="undoCancel"
          txt={translate('RELEASE_PAYMENT.UNDO_CANCEL')}
          pressed={() => askToReopen(order)}
        />
      )}
      {isRunning && (
        <Button
          size={48}
          color="neutral7"
          txt={translate('RELEASE_PAYMENT.CANCEL_CONTRACT')}
          pressed={() => navigate('OrderContractCancelScreen', { order, type: 'contract' })}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ block: { gap: 8 } });
