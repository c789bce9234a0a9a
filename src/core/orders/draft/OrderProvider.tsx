import { randomUUID } from 'expo-crypto';
import {
  createContext,
  type ReactNode,
  useContext,
  useEffect,
  useEffectEvent,
  useState,
} from 'react';
import { Auth } from '../../auth';
import { sameSessionLater, signedOut } from '../../auth/session';
import { useUser } from '../../contexts/user';
import type { PickedFile } from '../../files/pickedFile';
import type { FileListActions } from '../../records/file';
import type { OrderDraft } from '../../records/orderDraft';
import { dropKeptForm } from './keptForm';
import {
  dropKeptOrder,
  findKeptOrder,
  keepOrder,
  type KeptOrder,
  type GuestOrder,
} from './keptOrder';
import type { GuestOrderResult } from './placeGuestOrder';
import { useChosenWriter } from './useChosenWriter';

interface OrderContextValue {
  /** The order that a visitor filled in before having an account. */
  order: OrderDraft | null;
  /** Names the order to the server while it is nobody's: who signs up with it, gets it. */
  uniqueId?: string;
  /** `agreed` is the price at which it is to be placed; cents. */
  addOrder: (order: OrderDraft, agreed?: number) => void;
  clearOrder: () => void;
  /**
   * Places the order, once there is a customer to place it for. It is kept until all of it is there.
   * `price` is another one that the customer agrees to; cents.
   */
  placeOrder: (price?: number) => Promise<void>;
  /** The state of placing it. */
  placing?: GuestOrderResult | { state: 'running'; draft?: undefined };

  /** What the visitor attached, and what can be done with it. */
  files: { objects: PickedFile[]; actions: FileListActions };
  addFilesList: (files?: PickedFile[]) => void;
  removeFile: (front_id: unknown) => void;

  /** The writer whom the visitor wants to hire. The next order invites them. */
  inviteWrId: number | null;
  setWrId: (writerId: number) => void;
  clearInviteWrId: () => void;
}

const RETRY_MS = 5000;
const LONGEST_RETRY_MS = 60_000;

const FILE_ACTIONS = { is_delete: true, is_download: true, is_upload: true };

export const OrderContext = createContext<OrderContextValue | null>(null);

/**
 * Keeps a visitor's order until there is an account to place it with, also when the app is closed.
 */
export function OrderProvider({ children }: { children: ReactNode }) {
  const { user } = useUser();
  const [uniqueId, setUniqueId] = useState(randomUUID);
  const [held, setHeld] = useState<GuestOrder | null>(null);
  const [picked, setPicked] = useState<PickedFile[]>([]);
  const [inviteWrId, setInviteWrId] = useChosenWriter();
  const [placing, setPlacing] = useState<OrderContextValue['placing']>();
  const [tries, setTries] = useState(0);

  const letGo = () => {
    setHeld(null);
    setPicked([]);
    setPlacing(undefined);
  };
  const clearOrder = () => {
    letGo();
    void dropKeptOrder();
    void dropKeptForm();
  };

  const userId = user?.id;
  const takeUp = useEffectEvent((kept: KeptOrder | null) => {
    if (!kept || held) return;
    const { files, uniqueId: name, ...order } = kept;
    setHeld(order);
    setPicked(files);
    setUniqueId(name);
  });
  useEffect(() => {
    void findKeptOrder(userId).then((kept) => takeUp(kept));
  }, [userId]);

  // Writers cannot place orders: for them the order stays only while the app is open.
  const isKept = !user || user.role === 'customer';
  useEffect(() => {
    if (held) void (isKept ? keepOrder({ ...held, uniqueId, files: picked }) : dropKeptOrder());
  }, [held, uniqueId, picked, isKept]);

  // An order that is being placed for one account must not be placed for the next one.
  const leave = useEffectEvent(() => {
    if (placing) letGo();
    setInviteWrId(null);
    setUniqueId(randomUUID());
  });
  useEffect(() => signedOut.subscribe(() => leave()), []);

  const placeOrder = async (agreed = held?.agreed) => {
    if (!held || !user || !Auth.isCustomer) return;
    const change = (changes: Partial<GuestOrder>) =>
      setHeld((order) => order && { ...order, ...changes });
    change({ agreed, customer: user.id });
    setPlacing({ state: 'running' });
    const isSameSession = sameSessionLater();
    // Loaded on demand: most starts of the app don't need it.
    const { placeGuestOrder } = await import('./placeGuestOrder');
    const result = await placeGuestOrder({
      ...held,
      uniqueId,
      agreed,
      files: picked,
      draftMade: (draftId) => isSameSession() && change({ draftId }),
    });
    if (!isSameSession()) return;
    setTries((known) => known + 1);
    if (['placed', 'gone', 'outdated'].includes(result.state)) return clearOrder();
    setPicked(result.unsent);
    setPlacing(result);
  };

  const tryAgain = useEffectEvent(() => void placeOrder());
  useEffect(() => {
    if (placing?.state !== 'later' && placing?.state !== 'files') return;
    const timer = setTimeout(() => tryAgain(), Math.min(tries * RETRY_MS, LONGEST_RETRY_MS));
    return () => clearTimeout(timer);
  }, [placing, tries]);

  const value: OrderContextValue = {
    order: held?.values ?? null,
    uniqueId: held && held.customer === undefined ? uniqueId : undefined,
    addOrder: (values, agreed) => setHeld({ values, agreed }),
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
