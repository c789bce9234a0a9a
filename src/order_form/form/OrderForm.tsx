import { HeaderHeightContext } from '@react-navigation/elements';
import { useContext, useEffect, useRef, useState } from 'react';
import { KeyboardAvoidingView, StyleSheet, View } from 'react-native';
import { SocButtonsComponent } from '@/auth/social/SocButtonsComponent';
import { useUser } from '@/core/contexts/user';
import { navigate } from '@/core/navigation';
import { useHeldFiles } from '@/files/list/useHeldFiles';
import { LoadingOverlay } from '@/ui/LoadingOverlay';
import { useParams } from '@/ui/navigation/routes';
import { AppBottomSheet, type SheetHandle } from '@/ui/sheet/AppBottomSheet';
import { DetachModal } from '@/ui/sheet/DetachModal';
import { useStream } from '@/core/live/useStream';
import { FirstLoadContext, makeFirstLoad } from '../cards/firstLoad';
import { leaveForm, openForm } from '../model/openForm';
import { progressOf } from '../model/stepFlow';
import type { OrderFormParams } from '@/core/orders/orderFormParams';
import { NextStepButton } from '../price/NextStepButton';
import { PromoCodeSheet } from '../promocodes/PromoCodeSheet';
import { makeOpenStep, OpenStepContext } from '../steps/openStep';
import { DiscardDraftModal } from './DiscardDraftModal';
import { ProgressBar } from './ProgressBar';
import { StepCards } from './StepCards';
import { useCloseForm } from './useCloseForm';
import { usePlaceOrder } from './usePlaceOrder';

/** Describes an order step by step, keeps it as a draft and places it. */
export default function OrderForm() {
  const params = useParams<'OrderForm'>() as OrderFormParams;
  const { user } = useUser();
  const [model] = useState(() => openForm(params, !user));
  const [firstLoad] = useState(makeFirstLoad);
  const [openStep] = useState(makeOpenStep);
  const headerHeight = useContext(HeaderHeightContext) ?? 0;
  const { formStep } = useStream(model.state);
  const order = useStream(model.sync.order);
  const { isSaving, unsaved, failed } = useStream(model.sync.state);
  const closeDialog = useRef<SheetHandle>(null);
  const signUpSheet = useRef<SheetHandle>(null);
  const promoSheet = useRef<SheetHandle>(null);
  const { progress, isComplete } = progressOf(formStep);
  const promoStep = formStep.at(-1);
  useHeldFiles(model.sync);

  useEffect(() => {
    model.start();
    return () => void leaveForm(model);
  }, [model]);

  const { saveDraft, deleteDraft } = useCloseForm(model, closeDialog);
  const { isPlacing, placeOrder } = usePlaceOrder({
    model,
    openStep,
    writer: params.writer,
    askToSignUp: () => signUpSheet.current?.present(),
  });
  const signUpByEmail = () => {
    signUpSheet.current?.dismiss();
    setTimeout(() => navigate('Register'));
  };

  return (
    <FirstLoadContext value={firstLoad}>
      <KeyboardAvoidingView
        behavior="padding"
        keyboardVerticalOffset={headerHeight}
        style={styles.page}
      >
        <ProgressBar progress={progress} />
        <LoadingOverlay shown={isPlacing} />
        <OpenStepContext value={openStep}>
          <StepCards {...params} model={model} pressPromo={promoSheet} />
        </OpenStepContext>
        {isComplete && (
          <NextStepButton
            final
            newForm
            withVas
            order={order}
            finalPrice={{ price: order?.price ?? 0, discount: order?.discount }}
            isPricing={isSaving || unsaved.length > failed.length}
            retryPrice={failed.length > 0 ? () => void model.sync.save() : undefined}
            pressNext={placeOrder}
          />
        )}
      </KeyboardAvoidingView>
      <DetachModal detachModalRef={closeDialog}>
        <DiscardDraftModal
          pressSaveDraft={saveDraft}
          pressDelete={deleteDraft}
          cancel={() => closeDialog.current?.dismiss()}
        />
      </DetachModal>
      <AppBottomSheet bottomSheetRef={promoSheet} snap="93%">
        {promoStep && (
          <PromoCodeSheet
            promoStep={promoStep}
            index={formStep.length - 1}
            close={() => promoSheet.current?.dismiss()}
            updateDraft={model.setValue}
          />
        )}
      </AppBottomSheet>
      <AppBottomSheet bottomSheetRef={signUpSheet}>
        <View style={styles.signUp}>
          <SocButtonsComponent orderAuth new_signup_flow closeModal={signUpByEmail} />
        </View>
      </AppBottomSheet>
    </FirstLoadContext>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 }, signUp: { paddingVertical: 12 } });
