import { useEffect, useEffectEvent } from 'react';
import { useUser } from '@/core/contexts/user';
import type { PickedFile } from '@/core/files/pickedFile';
import { uploadTargets } from '@/core/files/uploadTarget';
import type { ValueSubject } from '@/core/live/subject';
import { useValue } from '@/core/live/useValue';
import { useOrderContext } from '@/core/orders/draft/OrderProvider';
import { FileUploadFacade } from '../FileUploadFacade';

interface Draft {
  /** Has an id as soon as the server has the draft. */
  order: ValueSubject<{ id?: number } | undefined>;
  /** The draft is not wanted any more. */
  isOver: boolean;
}

const send = (orderId: number, files: PickedFile[]) =>
  new FileUploadFacade(uploadTargets.customerFiles(orderId)).uploadFilesToOrder(files);

/** Sends what a customer has picked for a draft before the server had it, also after leaving. */
export function useFilesOfNewDraft(draft: Draft) {
  const { user } = useUser();
  const { order: handedIn, files, removeFile } = useOrderContext();
  const id = useValue(draft.order)?.id;
  // A visitor's files are uploaded when the order is placed.
  const held = user && !handedIn ? files.objects : [];
  const count = held.length;

  const take = useEffectEvent(() => {
    held.forEach(({ front_id }) => removeFile(front_id));
    return held;
  });
  useEffect(() => {
    if (id !== undefined && count > 0) send(id, take());
  }, [id, count]);

  const leave = useEffectEvent(() => {
    // The phone keeps a visitor's files with the form. Another order starts without them.
    if (!user && !handedIn) files.objects.forEach(({ front_id }) => removeFile(front_id));
    let waiting = take();
    if (waiting.length === 0) return;
    draft.order.subscribe((made) => {
      if (made?.id === undefined || draft.isOver) return;
      const left = waiting;
      waiting = [];
      if (left.length > 0) send(made.id, left);
    });
  });
  useEffect(() => () => leave(), []);
}
