import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useUser } from '@/core/contexts/user';
import { useFrames } from '@/core/live/useFrames';
import { Orders } from '@/core/orders';
import type { Order } from '@/core/records/order';
import { translate } from '@/core/texts';
import { FilesList } from '@/files/list/FilesList';
import { useParams } from '@/ui/navigation/routes';
import { Pager } from '@/ui/pager/Pager';
import { DatePickerSheet } from '@/ui/pickers/date/DatePickerSheet';
import { RecordFrame } from '@/ui/reading/RecordFrame';
import { useRecord } from '@/ui/reading/useRecord';
import { SegmentedControl } from '@/ui/SegmentedControl';
import { useThemeStyles } from '@/ui/theme';
import { OrderHeading } from '../screen/OrderHeading';
import { OrderDescription } from './OrderDescription';
import { OrderDetails } from './OrderDetails';
import { useDeadlineExtension } from './useDeadlineExtension';

const INSTRUCTIONS = 1;
const FILES = 2;

/** What the customer has added since the writer looked last. An opened page shows all there is. */
function newsOf(order: Order, opened: number[]) {
  const { new_comments, new_customer_files, customer_files_count = 0 } = order;
  const files = translate('ORDER_DETAILS.FILES');
  const newComments = opened.includes(INSTRUCTIONS) ? 0 : new_comments;
  const newFiles = opened.includes(FILES) ? 0 : new_customer_files;
  const hasOldFilesOnly = !newFiles && customer_files_count > 0;
  return {
    files: hasOldFilesOnly ? `${files} (${customer_files_count})` : files,
    badges: [undefined, newComments || undefined, newFiles || undefined],
  };
}

/** What an order is about: its details, its instructions and the files of its customer. */
export default function DetailsScreen() {
  const { order: known } = useParams<'DetailsScreen'>();
  const navigation = useNavigation();
  const { baseStyles } = useThemeStyles();
  const { isWriter } = useUser();
  const [page, setPage] = useState(0);
  const [opened, setOpened] = useState([page]);
  const [isPicking, setPicking] = useState(false);

  const order = useRecord(() => Orders.getOrder(known.id), {
    reloadOn: ['fileDownload'],
    isQuiet: true,
  });
  const { record } = order;
  useFrames('order', ({ event, object }) => {
    if (event === 'new' && object?.id === known.id) void order.load();
  });
  const open = (next: number) => {
    setPage(next);
    setOpened((pages) => [...pages, next]);
  };
  const { isExtending, extendDate } = useDeadlineExtension(record, order.change);

  useLayoutEffect(() => {
    navigation.setOptions({ headerTitle: () => <OrderHeading order={record ?? known} /> });
  }, [navigation, record, known]);

  const news = isWriter && record ? newsOf(record, opened) : undefined;
  // For the server, what the app has read is no longer new. So a writer's news wait until their page opens.
  const isRead = (index: number) => !isWriter || opened.includes(index);
  return (
    <View style={[styles.screen, baseStyles.background]}>
      <SegmentedControl
        values={[
          translate('ORDER_DETAILS.DETAILS'),
          translate('ORDER_DETAILS.DESCRIPTION'),
          news?.files ?? translate('ORDER_DETAILS.FILES'),
        ]}
        badges={news?.badges}
        selected={page}
        select={open}
      />
      <RecordFrame of={order} failed="The details could not be loaded">
        {(shown) => (
          <Pager page={page} onPageChange={open}>
            <OrderDetails
              order={shown}
              changeOrder={order.change}
              isExtending={isExtending}
              openPicker={() => setPicking(true)}
            />
            {isRead(INSTRUCTIONS) && <OrderDescription order={shown} />}
            {isRead(FILES) && (
              <FilesList
                isDetails
                order={shown}
                filesListProps={Orders.getOrderFiles(shown.id)}
                // This adds a button to the header, which belongs only to the open page.
                multiSelect={page === FILES}
                showEmpty={isWriter}
              />
            )}
          </Pager>
        )}
      </RecordFrame>
      {isPicking && (
        <DatePickerSheet
          dateValue={record?.initial_deadline ? new Date(record.initial_deadline) : new Date()}
          changeValue={(date) => void extendDate(date)}
          closeModal={() => setPicking(false)}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1 } });
