import { randomUUID } from 'expo-crypto';
import {
  createContext,
  type ReactNode,
  useContext,
  useEffect,
  useEffectEvent,
  useState,
} from 'react';
import { Auth } from '../auth';
import { sameSessionLater, signedOut } from '../auth/session';
import type { PickedFile } from '../files/pickedFile';
import type { FileListActions } from '../records/file';
import type { OrderDraft } from '../records/orderDraft';
import type { GuestOrderState } from './placeGuestOrder';

interface OrderContextValue {
  /** The order that a visitor filled in before having an account. */
  order: OrderDraft | null;
  /** Names that order to the server, which gives it to the account that signs up with it. */
  uniqueId: string;
  addOrder: (order: OrderDraft) => void;
  clearOrder: () => void;
  /** Places the order, once there is a customer to place it for. It is kept until all of it is there. */
  placeOrder: () => Promise<void>;
  /** How that is getting on. */
  placing?: 'running' | Exclude<GuestOrderState, 'placed'>;

  /** What the visitor attached, and what can be done with it. */
  files: { objects: PickedFile[]; actions: FileListActions };
  addFilesList: (files?: PickedFile[]) => void;
  removeFile: (front_id: unknown) => void;

  /** The writer whom the visitor wants to hire; the next order invites him. */
  inviteWrId: number | null;
  setWrId: (writerId: number) => void;
  clearInviteWrId: () => void;
}

const RETRY_MS = 5000;
const LONGEST_RETRY_MS = 60_000;

const FILE_ACTIONS = { is_delete: true, is_download: true, is_upload: true };

export const OrderContext = createContext<OrderContextValue | null>(null);

/** Keeps a visitor's order until there is an account to place it with, or the app is closed. */
export function OrderProvider({ children }: { children: ReactNode }) {
  const [uniqueId, setUniqueId] = useState(randomUUID);
  const [order, addOrder] = useState<OrderDraft | null>(null);
  const [picked, setPicked] = useState<PickedFile[]>([]);
  const [inviteWrId, setInviteWrId] = useState<number | null>(null);
  const [placing, setPlacing] = useState<OrderContextValue['placing']>();
  const [tries, setTries] = useState(0);

  // An order that went with one account must not go with the next one too.
  useEffect(
    () =>
      signedOut.subscribe(() => {
        addOrder(null);
        setPicked([]);
        setInviteWrId(null);
        setPlacing(undefined);
        setUniqueId(randomUUID());
      }),
    [],
  );

  const clearOrder = () => {
    addOrder(null);
    setPicked([]);
  };

  const placeOrder = async () => {
    if (!order || !Auth.isCustomer) return;
    setPlacing('running');
    const isSameSession = sameSessionLater();
    // The start of the app does not wait for what only a few need.
    const { placeGuestOrder } = await import('./placeGuestOrder');
    const state = await placeGuestOrder({ order, files: picked, uniqueId });
    if (!isSameSession()) return;
    setTries((known) => known + 1);
    setPlacing(state === 'placed' ? undefined : state);
    if (state === 'placed') clearOrder();
  };

  const tryAgain = useEffectEvent(() => void placeOrder());
  useEffect(() => {
    if (placing !== 'later' && placing !== 'files') return;
    const timer = setTimeout(() => tryAgain(), Math.min(tries * RETRY_MS, LONGEST_RETRY_MS));
    return () => clearTimeout(timer);
  }, [placing, tries]);

  const value: OrderContextValue = {
    order,
    uniqueId,
    addOrder,
    clearOrder,
    placeOrder,
    placing,
    files: { objects: picked, actions: FILE_ACTIONS },
    addFilesList: (files = []) => setPicked((known) => [...files, ...known]),
    removeFile: (front_id) =>
      setPicked((known) => known.filter((file) => file.front_id !== front_id)),
    inviteWrId,
    setWrId: setInviteWrId,
    clearInviteWrId: () => setInviteWrId(null),
  };
  return <OrderContext value={value}>{children}</OrderContext>;
}

export function useOrderContext() {
  const context = useContext(OrderContext);
  if (!context) throw new Error('useOrderContext must be used within an OrderProvider');
  return context;
}
