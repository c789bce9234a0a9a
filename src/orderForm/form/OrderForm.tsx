import { HeaderHeightContext } from '@react-navigation/elements';
import { useContext, useEffect, useRef, useState } from 'react';
import { KeyboardAvoidingView, StyleSheet } from 'react-native';
import { SignUpSheet } from '@/auth/social/SignUpSheet';
import { useUser } from '@/core/contexts/user';
import { useValue } from '@/core/live/useValue';
import { leaveDraftForm } from '@/core/orders/draft/leftDrafts';
import type { OrderFormParams } from '@/core/orders/draft/orderFormParams';
import { LoadingOverlay } from '@/ui/LoadingOverlay';
import { useParams } from '@/ui/navigation/routes';
import { ProgressBar } from '@/ui/progress/ProgressBar';
import { AppBottomSheet, type SheetHandle } from '@/ui/sheet/AppBottomSheet';
import { FloatingSheet } from '@/ui/sheet/FloatingSheet';
import { OrderFormModel } from '../model/OrderFormModel';
import { progressOf } from '../model/stepFlow';
import { OrderFormContext, useSteps } from '../model/useOrderForm';
import { PriceBar } from '../price/PriceBar';
import { PromoCodeSheet } from '../promocodes/PromoCodeSheet';
import { shownDrafts } from '../shownDrafts';
import { CloseFormQuestion } from './CloseFormQuestion';
import { StepCards } from './StepCards';
import { useCloseForm } from './useCloseForm';
import { useDraftNews } from './useDraftNews';
import { usePlaceOrder } from './usePlaceOrder';

/** Describes an order step by step, keeps it as a draft and places it. */
export default function OrderForm() {
  const params = useParams<'OrderForm'>() as OrderFormParams;
  const { user } = useUser();
  const [model] = useState(() => new OrderFormModel(params, !user));
  const headerHeight = useContext(HeaderHeightContext) ?? 0;
  const { draft } = model;
  const { promocode } = useValue(draft.fields);
  const refused = useValue(draft.refused);
  const order = useValue(draft.order);
  const { isSaving, unsaved, failed } = useValue(draft.state);
  const closeDialog = useRef<SheetHandle>(null);
  const signUpSheet = useRef<SheetHandle>(null);
  const promoSheet = useRef<SheetHandle>(null);
  const { progress, isComplete } = progressOf(useSteps(model));
  useDraftNews(model);

  useEffect(() => {
    model.start();
    shownDrafts.add(model.draft);
    return () => {
      shownDrafts.delete(model.draft);
      void leaveDraftForm(model.draft);
    };
  }, [model]);

  const { saveDraft, deleteDraft } = useCloseForm(model, closeDialog);
  const { isPlacing, placeOrder } = usePlaceOrder({
    model,
    askToSignUp: () => signUpSheet.current?.present(),
  });

  return (
    <OrderFormContext value={model}>
      <KeyboardAvoidingView
        behavior="padding"
        keyboardVerticalOffset={headerHeight}
        style={styles.page}
      >
        <ProgressBar progress={progress} />
        <LoadingOverlay shown={isPlacing} />
        <StepCards bannerInfo={params.bannerInfo} pressPromo={promoSheet} />
        {isComplete && (
          <PriceBar
            final
            newForm
            withVas
            order={order}
            finalPrice={{ ...order, price: order?.price ?? 0 }}
            isPricing={isSaving || unsaved.length > failed.length}
            retryPrice={failed.length > 0 ? () => void draft.save() : undefined}
            pressNext={placeOrder}
          />
        )}
      </KeyboardAvoidingView>
      <FloatingSheet detachModalRef={closeDialog}>
        <CloseFormQuestion
          pressSaveDraft={saveDraft}
          pressDelete={deleteDraft}
          cancel={() => closeDialog.current?.dismiss()}
        />
      </FloatingSheet>
      <AppBottomSheet bottomSheetRef={promoSheet} snap="93%">
        <PromoCodeSheet
          chosen={promocode}
          isRefused={refused.promocode !== undefined}
          choose={(code) => model.saveStep('promocode', { promocode: code })}
          close={() => promoSheet.current?.dismiss()}
        />
      </AppBottomSheet>
      <SignUpSheet sheet={signUpSheet} />
    </OrderFormContext>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
