import { useState } from 'react';
import { translate } from '@/core/texts';
import { ListPages } from '@/ui/pager/ListPages';
import { PromoCodeList } from './PromoCodeList';

const pages = (['active', 'inactive'] as const).map((status) => ({
  status,
  text: translate(status === 'active' ? 'PROMOCODE.ACTIVE_TAB' : 'PROMOCODE.INACTIVE_TAB'),
  list: <PromoCodeList promocodeState={status} />,
}));

/** The customer's promo codes: those that can be used, and those that cannot any more. */
export default function PromocodeScreen() {
  const [page, setPage] = useState(0);
  return <ListPages pages={pages} page={page} open={setPage} />;
}
