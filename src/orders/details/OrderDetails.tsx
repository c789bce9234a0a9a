import { useRef, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { Constants } from '@/core/constants';
import { sourceCountsOfThesis } from '@/core/constants/lists';
import { useUser } from '@/core/contexts/user';
import { useValue } from '@/core/live/useValue';
import { Orders } from '@/core/orders';
import { accountDate } from '@/core/profile/accountDate';
import type { Order } from '@/core/records/order';
import type { OrderVasFeature } from '@/core/records/vasFeature';
import { translate } from '@/core/texts';
import type { SheetHandle } from '@/ui/sheet/AppBottomSheet';
import { useThemeStyles } from '@/ui/theme';
import { AddOnSheet } from './AddOnSheet';
import { assignmentType } from './assignmentType';
import { BudgetRow } from './BudgetRow';
import { DraftDeadlineRow } from './DraftDeadlineRow';
import { OrderDetailsRow } from './OrderDetailsRow';
import { RowAction } from './RowAction';
import { SizeDetail } from './SizeDetail';

interface OrderDetailsProps {
  order: Order;
  changeOrder: (fields: Partial<Order>) => void;
  /** A new deadline is on its way to the server. */
  isExtending: boolean;
  openPicker: () => void;
}

const EXECUTORS_DEADLINE = 'Order Deadline';

/** All details of an order, one row each. */
export function OrderDetails(props: OrderDetailsProps) {
  const { order, changeOrder, isExtending, openPicker } = props;
  const { baseStyles } = useThemeStyles();
  const { isCustomer, isWriter } = useUser();
  const directory = useValue(Constants.directory);
  const [settings] = useState(() => Constants.settingsValue);
  const [addOn, setAddOn] = useState<OrderVasFeature>();
  const addOnSheet = useRef<SheetHandle>(null);

  const { unit, unpagedType, group } = assignmentType(directory, order.product);
  const { category_other_description: ownType, promocode_info: promo, number_of_sources } = order;
  const type = Orders.getValue(order.product, 'types', directory);
  // The longest list: the directory holds only the counts that the last open form has offered.
  const sources = sourceCountsOfThesis[number_of_sources ?? -1];
  const addOns = order.vas_features?.filter(({ is_benefit }) => !is_benefit) ?? [];
  const hasStyle = Boolean(unpagedType ? unpagedType.show_style : order.style);
  const takesBudget =
    settings?.is_budget_button_enabled && group?.is_manual_price && order.status === 'BIDDING';

  return (
    <ScrollView style={baseStyles.background} contentContainerStyle={styles.page}>
      <OrderDetailsRow title={translate('ORDER_DETAILS.DETAILS_TOPIC')} value={order.topic} />
      <OrderDetailsRow
        title={translate('ORDER_DETAILS.ASSIGNMENT_TYPE')}
        value={[type, ownType].filter(Boolean).join(' \\ ')}
      />
      <OrderDetailsRow
        title={translate('ORDER_DETAILS.ORDER_SERVICE')}
        value={Orders.getValue(order.service, 'services', directory)}
      />
      <SizeDetail order={order} unit={unit} />
      <OrderDetailsRow
        title={translate('ORDER_DETAILS.EDUCATION_LEVEL')}
        value={Orders.getValue(order.level, 'levels', directory)}
      />
      <OrderDetailsRow
        title={translate('ORDER_DETAILS.ORDER_LANGUAGE')}
        value={Orders.getValue(order.language, 'languages', directory)}
        languageFlag={Orders.languageCode(order.language)}
      />
      <OrderDetailsRow
        title={translate('ORDER_DETAILS.ORDER_VISIBILITY')}
        value={translate(order.is_private ? 'ORDER_DETAILS.PRIVATE' : 'ORDER_DETAILS.OPEN')}
      />
      {order.promocode && (
        <OrderDetailsRow
          title={translate('ORDER_DETAILS.PROMO_CODE')}
          value={promo ? `${promo.promocode} (${promo.discount}%)` : order.promocode}
        />
      )}
      {!(isWriter && order.for_final_date) && (
        <OrderDetailsRow
          title={isCustomer ? translate('ORDER_DETAILS.YOUR_DEADLINE') : EXECUTORS_DEADLINE}
          value={accountDate(order.initial_deadline)}
        >
          {isCustomer && Orders.isInProgress(order) && (
            <RowAction
              icon="calendar"
              txt={translate('ORDER_DETAILS.EXTEND')}
              loading={isExtending}
              pressed={openPicker}
            />
          )}
        </OrderDetailsRow>
      )}
      {order.draft_deadline && <DraftDeadlineRow deadline={order.draft_deadline} />}
      <OrderDetailsRow title={translate('ORDER_DETAILS.DETAILS_SUBJECT')} value={order.subject} />
      {sources && (unpagedType?.show_sources ?? true) && (
        <OrderDetailsRow title={translate('ORDER_DETAILS.DETAILS_SOURCES')} value={sources.title} />
      )}
      {hasStyle && (
        <OrderDetailsRow
          title={translate('ORDER_DETAILS.CITATION_STYLE')}
          value={Orders.getValue(order.style, 'styles', directory)}
        />
      )}
      {takesBudget && <BudgetRow order={order} changed={(price) => changeOrder({ price })} />}
      {addOns.length > 0 && (
        <OrderDetailsRow
          title="Add-ons"
          showNewBadge
          multipleValues={addOns}
          pressDeActive={isCustomer}
          setCurrentAddOn={(pressed) => {
            setAddOn(pressed);
            addOnSheet.current?.present();
          }}
        />
      )}
      <AddOnSheet sheetRef={addOnSheet} addOn={addOn} />
    </ScrollView>
  );
}

const styles = StyleSheet.create({ page: { paddingHorizontal: 16, paddingBottom: 32 } });
