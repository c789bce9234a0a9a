import type { Order } from '@/core/records/order';
import type { OrderState } from '@/core/records/orderState';
import { EARLY_DRAFT_ID, type OrderVasFeature } from '@/core/records/vasFeature';
import type { OrderReview } from '@/core/records/writer';
import { categoryOf, subjectId } from '../accounts/stats';
import { writerFor } from '../accounts/writers';
import { chatInfo, chatOf } from '../chats/chats';
import { orderFiles } from '../files/orderFiles';
import { contractFigures, movedFor } from '../money/contractFigures';
import type { Account } from '../records/account';
import type { ContractRow } from '../records/contract';
import type { OrderRow } from '../records/order';
import type { ReviewRow } from '../records/review';
import { accountById, type World } from '../server/world';
import { isParty } from './access';
import { cancellationOf } from './cancellation';
import { newsOf } from './news';
import { priceOf } from './promocodes';
import { typeOf } from './rules/price';
import { writerSide } from './writerSide';

const TEN_MINUTES_MS = 600_000;

/** Writers who were not hired see the order as closed. */
const statusFor = (viewer: Account, row: OrderRow): OrderState =>
  isParty(viewer, row) || ['BIDDING', 'CANCELED'].includes(row.status) ? row.status : 'CLOSED';

export const dueDate = ({ extendedDeadline, deadline }: OrderRow) => extendedDeadline ?? deadline;

const activeBids = ({ state }: World, orderId: number) =>
  state.bids.filter(({ order_id, status }) => order_id === orderId && status === 'OPENED');

/** Halfway to the deadline, for those who ordered an early draft. */
function draftDeadline({ placed, deadline, addOns }: OrderRow): string | null {
  if (!placed || !addOns.includes(EARLY_DRAFT_ID)) return null;
  return new Date((Date.parse(placed.date) + Date.parse(deadline)) / 2).toISOString();
}

const reviewOf = ({ id, rate_value, review_comment, create_date }: ReviewRow): OrderReview => ({
  id,
  rate_value,
  review_comment,
  create_date,
});

/** The fields that only the order's customer gets. */
function customerSide(row: OrderRow, discount: number): Partial<Order> {
  const { promocode, placed, status, contract, resubmittedAs } = row;
  const isOver = ['COMPLETED', 'CANCELED'].includes(status);
  return {
    promocode,
    promocode_info: promocode && discount ? { promocode, discount } : null,
    can_be_resubmitted: status === 'CANCELED' && resubmittedAs === null,
    review_edit: isOver && contract !== null,
    pick_right_expert_feature_date:
      placed && new Date(Date.parse(placed.date) + TEN_MINUTES_MS).toISOString(),
  };
}

/** The writer's price without the order's add-ons, which it includes. */
function priceWithoutAddOns(contract: ContractRow, addOns: OrderVasFeature[]) {
  const ofAddOns = addOns.reduce((sum, { value }) => sum + value, 0);
  return Math.max(movedFor(contract, 'price') - ofAddOns, 0);
}

/** The order as one person sees it. */
export function orderView(world: World, viewer: Account, row: OrderRow): Order {
  const { id, placed, contract } = row;
  const isCustomer = viewer.user.role === 'customer';
  const party = isParty(viewer, row);
  const writer = party && contract && accountById(world, contract.writerId);
  const { order_price, discount, vas_features, price } = priceOf(world, row);
  const { new_comments, new_customer_files } = newsOf(world, viewer, row);
  const chat = chatOf(world, viewer, row);
  const review = world.state.reviews.find(({ orderId }) => orderId === id);
  return {
    id,
    status: statusFor(viewer, row),
    is_private: row.is_private,
    locked: row.locked,
    archived: isCustomer && row.archived,
    status_change_date: row.status_change_date,
    bid_creation_counter: placed?.date ?? row.created,

    topic: row.topic,
    description: row.description,
    product: row.product,
    category_other_description: row.category_other_description,
    service: row.service,
    level: row.level,
    language: row.language,
    subject: row.subject,
    category: categoryOf(row) ?? null,
    subject_other_description: subjectId(row) ? null : row.subject,
    quantity: row.quantity,
    words_count: row.words_count,
    space: row.space,
    size_type: row.size_type,
    quantity_type_key: typeOf(row)?.quantity_type_key ?? null,
    number_of_sources: row.number_of_sources,
    style: row.style,

    deadline: dueDate(row),
    initial_deadline: dueDate(row),
    draft_deadline: draftDeadline(row),
    for_final_date: row.for_final_date,

    price,
    vas_features,
    ...(isCustomer && {
      order_price: contract ? priceWithoutAddOns(contract, vas_features) : order_price,
      discount,
    }),

    executor: writer ? writerFor(world, viewer, writer) : null,
    contract: party && contract ? contractFigures(contract) : null,
    bids_count: activeBids(world, id).length,
    ...(party && cancellationOf(world, row)),
    review: party && review ? reviewOf(review) : null,
    new_comments,
    new_customer_files,
    customer_files_count: orderFiles(world, id, 'customer').length,
    ...(chat && { chat_info: chatInfo(chat, viewer.user.id, row) }),
    ...(isCustomer ? customerSide(row, discount) : writerSide(world, viewer, row)),
  };
}
