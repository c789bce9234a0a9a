import { type FileOwner, orderPlace } from '../../files/orderFiles';
import { sampleOf } from '../../files/seededFile';
import type { OrderRow } from '../../records/order';
import { PRIVATE, RUNNING, UNREVIEWED, WITH_BIDS } from '../../records/seededOrders';
import type { StoredUpload } from '../../records/upload';
import { daysAgo } from '../../server/daysAgo';

type Attached = [orderId: number, owner: FileOwner, name: string, type?: string, isNew?: true];

const ATTACHED: Attached[] = [
  [RUNNING, 'customer', 'Rubric.pdf'],
  [RUNNING, 'customer', 'Notes from the care home.docx'],
  [RUNNING, 'executor', 'Outline.docx', 'Draft', true],
  [40_342, 'customer', 'The case.pdf'],
  [40_342, 'customer', 'Falls by ward.xlsx'],
  [40_342, 'customer', 'Course reader.zip'],
  [WITH_BIDS, 'customer', 'Rubric.pdf'],
  [WITH_BIDS, 'customer', 'Course reader, pages 12 to 31.pdf'],
  [PRIVATE, 'customer', 'My notes from the ward.docx'],
  [UNREVIEWED, 'executor', 'Group therapy for anxiety.docx', 'Final', true],
];

/** Files of the orders: every finished one has its final file. */
export function seedOrderFiles(orders: OrderRow[]): StoredUpload[] {
  const finals = orders
    .filter(({ id, status }) => status === 'COMPLETED' && id !== UNREVIEWED)
    .map(({ id, topic }): Attached => [id, 'executor', `${topic?.slice(0, 40)}.docx`, 'Final']);
  const owners = new Map(orders.map((row) => [row.id, row]));
  return [...ATTACHED, ...finals].map(
    ([orderId, owner, file_name, document_type, isNew], index) => {
      const { customerId = 0, contract, status_change_date = '' } = owners.get(orderId) ?? {};
      const { path, ...details } = sampleOf(file_name);
      return {
        userId: owner === 'customer' ? customerId : (contract?.writerId ?? 0),
        place: orderPlace(orderId, owner),
        path,
        file: {
          id: 66_001 + index,
          file_name,
          ...details,
          file_type: owner === 'customer' ? 'CUSTOMER_FILE' : 'EXECUTOR_FILE',
          ...(document_type && { document_type }),
          file_upload_date: isNew ? daysAgo(0.2) : status_change_date,
          file_download_date: isNew ? null : status_change_date,
          actions: { can_delete: false, can_download: true },
        },
      };
    },
  );
}
