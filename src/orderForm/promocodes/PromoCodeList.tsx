import { useFeatureIsOn } from '@growthbook/growthbook-react';
import { useRef, useState } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { UserPromoCode } from '@/core/records/promocode';
import { PagedList } from '@/ui/lists/PagedList';
import { usePagedList } from '@/ui/lists/usePagedList';
import { AppBottomSheet, type SheetHandle } from '@/ui/sheet/AppBottomSheet';
import { NoActivePromo } from './NoActivePromo';
import { OwnPromoCodeCard, type PromocodeState } from './OwnPromoCodeCard';
import { PromoCodeDetails } from './PromoCodeDetails';
import { Promocodes } from './Promocodes';

const SHEET_HEIGHT = 250;
const SHEET_HEIGHT_WITH_ORDERS = 435;

/** The customer's promo codes of one state. */
export function PromoCodeList({ promocodeState }: { promocodeState: PromocodeState }) {
  const list = usePagedList(() => Promocodes.getPromocodes(promocodeState), {
    // A new order may have used a code.
    reloadOn: ['orders:OPENED'],
    isLive: true,
  });
  const showsOrders = useFeatureIsOn('promocode_info');
  const { bottom } = useSafeAreaInsets();
  const sheet = useRef<SheetHandle>(null);
  const [chosen, setChosen] = useState<UserPromoCode>();

  return (
    <View style={{ flex: 1 }}>
      <PagedList
        list={list}
        failed="Your promo codes could not be loaded"
        contentContainerStyle={{ paddingTop: 8, paddingBottom: 16 }}
        ListEmptyComponent={<NoActivePromo status={promocodeState} />}
        renderItem={({ item }) => (
          <OwnPromoCodeCard
            key={item.id}
            state={promocodeState}
            promocode={item}
            showInactivePromocodeInfo={() => {
              setChosen(item);
              sheet.current?.present();
            }}
          />
        )}
      />
      <AppBottomSheet
        bottomSheetRef={sheet}
        snap={(showsOrders ? SHEET_HEIGHT_WITH_ORDERS : SHEET_HEIGHT) + bottom}
        enableContentPanningGesture={false}
      >
        {chosen && (
          <PromoCodeDetails
            key={chosen.id}
            promocode={chosen}
            closeBottomSheet={() => sheet.current?.dismiss()}
          />
        )}
      </AppBottomSheet>
    </View>
  );
}
