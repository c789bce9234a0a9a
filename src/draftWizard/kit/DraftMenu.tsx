import { StyleSheet } from 'react-native';
import { appEvents } from '@/core/live/appEvents';
import { navigate } from '@/core/navigation';
import { translate } from '@/core/texts';
import { sendEvent } from '@/core/tracking/sendEvent';
import { remoteConfig } from '@/platform/settings/remoteConfig';
import { PressableScale } from '@/ui/button/PressableScale';
import { SvgIcon, svgList } from '@/ui/icons';
import { LoadingOverlay } from '@/ui/LoadingOverlay';
import { actionSheet } from '@/ui/sheet/actionSheet';
import { useThemeStyles } from '@/ui/theme';
import { useWork } from '@/ui/useWork';
import { useWizard } from '../model/useWizard';

const HOME = 0;
const DISCARD = 1;

/** The ways out of an order that is not finished: it stays a draft, or it is deleted. */
export function DraftMenu({ goHome }: { goHome: () => void }) {
  const { colors } = useThemeStyles();
  const { draft } = useWizard();
  const { isBusy, run } = useWork();

  const discard = async () => {
    sendEvent('discard_draft', { order_id: draft.id });
    await run(() => draft.discard());
    if (!draft.isOver) return;
    appEvents.emit('orders:DRAFTS');
    navigate('Orders');
  };

  const open = () => {
    const isShort = remoteConfig.getBoolean('short_order_form');
    const options = [
      translate(isShort ? 'DRAFT_ORDER.SAVE_DRAFT' : 'DRAFT_ORDER.HOME_PAGE'),
      translate('DRAFT_ORDER.DISCARD_DRAFT'),
      translate('DRAFT_ORDER.CANCEL'),
    ];
    const choose = (index: number) => {
      if (index === HOME) goHome();
      if (index === DISCARD) void discard();
    };
    actionSheet(options, choose, DISCARD);
  };

  return (
    <>
      <PressableScale
        accessibilityLabel="Draft menu"
        hitSlop={12}
        handlePress={open}
        style={styles.button}
      >
        <SvgIcon url={svgList.orderDraftThreeDote} size={20} color={colors.ui1} />
      </PressableScale>
      <LoadingOverlay shown={isBusy} />
    </>
  );
}

const styles = StyleSheet.create({ button: { marginEnd: 16 } });
