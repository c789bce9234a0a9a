import { useNavigation } from '@react-navigation/native';
import X from 'lucide-react-native/icons/x';
import { type RefObject, useEffect, useEffectEvent, useLayoutEffect } from 'react';
import { Keyboard, StyleSheet } from 'react-native';
import { isIOS } from '@/core/isIOS';
import { appEvents } from '@/core/live/appEvents';
import { navigate } from '@/core/navigation';
import { onAppStateChange } from '@/platform/device/appState';
import { PressableScale } from '@/ui/button/PressableScale';
import type { SheetHandle } from '@/ui/sheet/AppBottomSheet';
import { useThemeStyles } from '@/ui/theme';
import type { OrderFormModel } from '../model/OrderFormModel';
import { reportClose } from './formTracking';

function CloseButton({ close }: { close: () => void }) {
  const { colors } = useThemeStyles();
  return (
    <PressableScale
      accessibilityLabel="Close"
      hitSlop={16}
      handlePress={close}
      style={isIOS ? undefined : styles.apart}
    >
      <X size={24} strokeWidth={1.5} color={colors.ui1} />
    </PressableScale>
  );
}

/** Closing the form. If something is filled in, the user is asked first. */
export function useCloseForm(model: OrderFormModel, dialog: RefObject<SheetHandle | null>) {
  const navigation = useNavigation();
  const { draft } = model;

  const leave = () => {
    reportClose('of_close_click', model);
    navigation.goBack();
  };

  const close = useEffectEvent(() => {
    Keyboard.dismiss();
    model.keepOpenStep();
    const { product, service } = draft.fields.value;
    const isBegun = draft.isGuest ? product && service : draft.isBegun;
    if (isBegun) dialog.current?.present();
    else leave();
  });
  useLayoutEffect(() => {
    navigation.setOptions({ headerLeft: () => <CloseButton close={close} /> });
  }, [navigation]);
  // The system's back gesture asks no question, so the open step is saved here.
  useEffect(() => navigation.addListener('beforeRemove', model.keepOpenStep), [navigation, model]);
  // Saved here, too, because the system may close an app that is in the background.
  useEffect(() => onAppStateChange(model.keepOpenStep), [model]);

  const discard = async () => {
    await draft.discard();
    appEvents.emit('orders:DRAFTS');
  };

  return {
    saveDraft: () => {
      dialog.current?.dismiss();
      leave();
    },
    deleteDraft: () => {
      dialog.current?.dismiss();
      reportClose('of_discard_draft_popup', model);
      void discard();
      if (draft.isGuest) navigation.goBack();
      else navigate('Orders');
    },
  };
}

const styles = StyleSheet.create({ apart: { marginHorizontal: 11 } });
