import { randomUUID } from 'expo-crypto';
import { createContext, type ReactNode, useContext, useEffect, useState } from 'react';
import { signedOut } from '@/core/auth/session';
import type { FileListActions } from '@/core/records/file';
import type { PickedFile } from '@/files/upload/pickedFile';

interface OrderContextValue {
  /** The order that a visitor filled in before having an account. */
  order: object | null;
  /** Names that order to the server, which gives it to the account that signs up with it. */
  uniqueId: string;
  addOrder: (order: object) => void;
  clearOrder: () => void;
  /** What the visitor attached, and what can be done with it. */
  files: { objects: PickedFile[]; actions: FileListActions };
  addFilesList: (files: PickedFile[]) => void;
  removeFile: (front_id: unknown) => void;
}

const FILE_ACTIONS = { is_delete: true, is_download: true, is_upload: true };

const OrderContext = createContext<OrderContextValue | null>(null);

/** Keeps a visitor's order until there is an account to place it with, or the app is closed. */
export function OrderProvider({ children }: { children: ReactNode }) {
  const [uniqueId, setUniqueId] = useState(randomUUID);
  const [order, addOrder] = useState<object | null>(null);
  const [picked, setPicked] = useState<PickedFile[]>([]);

  // An order that went with one account must not go with the next one too.
  useEffect(
    () =>
      signedOut.subscribe(() => {
        addOrder(null);
        setPicked([]);
        setUniqueId(randomUUID());
      }),
    [],
  );

  const value: OrderContextValue = {
    order,
    uniqueId,
    addOrder,
    clearOrder() {
      addOrder(null);
      setPicked([]);
    },
    files: { objects: picked, actions: FILE_ACTIONS },
    addFilesList: (files) => setPicked((known) => [...files, ...known]),
    removeFile: (front_id) =>
      setPicked((known) => known.filter((file) => file.front_id !== front_id)),
  };
  return <OrderContext value={value}>{children}</OrderContext>;
}

export function useOrderContext() {
  const context = useContext(OrderContext);
  if (!context) throw new Error('useOrderContext must be used within an OrderProvider');
  return context;
}
