import { BankCardsPicture } from './BankCardsPicture';
import { RowsPicture } from './RowsPicture';
import { SheetsPicture } from './SheetsPicture';
import { TrayPicture } from './TrayPicture';

const LIGHT = '#42445A';
const DARK = 'white';

export const EmptyOpenOrdersLight = () => <TrayPicture ink={LIGHT} sheets />;
export const EmptyOpenOrdersDark = () => <TrayPicture ink={DARK} width={201} sheets />;
export const EmptyClosedOrdersLight = () => <TrayPicture ink={LIGHT} sheets face />;
export const EmptyClosedOrdersDark = () => <TrayPicture ink={DARK} width={201} sheets face />;
export const EmptyDraftsLight = () => <TrayPicture ink={LIGHT} />;
export const EmptyDraftsDark = () => <TrayPicture ink={DARK} width={201} />;

export const EmptyNotificationsLight = () => <RowsPicture ink={LIGHT} mark="bell" />;
export const EmptyNotificationsDark = () => <RowsPicture ink={DARK} mark="bell" />;
export const EmptySearchLight = () => <RowsPicture ink={LIGHT} mark="magnifier" />;
export const EmptySearchDark = () => <RowsPicture ink={DARK} width={201} mark="magnifier" />;

export const EmptyReviewsLight = () => <SheetsPicture ink={LIGHT} mark="star" />;
export const EmptyReviewsDark = () => <SheetsPicture ink={DARK} width={201} mark="star" />;
export const EmptyFavouriteWritersDark = () => <SheetsPicture ink={DARK} mark="star" />;
export const EmptyBlockedWritersLight = () => <SheetsPicture ink={LIGHT} mark="cross" />;
export const EmptyBlockedWritersDark = () => <SheetsPicture ink={DARK} width={201} mark="cross" />;

export const EmptyTransactionsLight = () => <BankCardsPicture ink={LIGHT} />;
export const EmptyTransactionsDark = () => <BankCardsPicture ink={DARK} width={201} />;
