import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { navigate } from '@/core/navigation';
import { translate } from '@/core/texts';
import { playHaptic } from '@/platform/touch/haptics';
import { ReadFirstButton } from '@/ui/button/ReadFirstButton';
import { FadedFoot } from '@/ui/FadedFoot';
import { LoadingOverlay } from '@/ui/LoadingOverlay';
import { useParams } from '@/ui/navigation/routes';
import { useTitle } from '@/ui/navigation/useTitle';
import type { ReasonOption } from '@/ui/reasons/reasonList';
import { useReasons } from '@/ui/reasons/useReasons';
import { formColumn, useThemeStyles } from '@/ui/theme';
import { Figure } from '../contract/Figure';
import { withPercent } from '../contract/figures';
import { endReasons } from '../reasons/endReasons';
import { useLatestOrder } from '../useLatestOrder';
import { PercentChoice } from './PercentChoice';
import { useRelease } from './useRelease';

/** Below this value the thumb is so near the edge that a drag would be taken for "Back". */
const EDGE_PERCENT = 10;

/** Pays the writer of a running contract a part or the whole of it, or ends the contract. */
export default function ReleasePaymentScreen() {
  const params = useParams<'OrderReleasePaymentScreen'>();
  const { order, type } = params;
  const { total = 0, paid = 0, paid_percent = 0 } = useLatestOrder(order).contract ?? {};
  const isEnd = type === 'contract-end';

  const navigation = useNavigation();
  const { baseStyles } = useThemeStyles();
  const [chosen, setPercent] = useState(100);
  /**
   * At least the released part, but not one percent more: after a lost reply, the next press repeats
   * the same release, and nothing is paid twice.
   */
  const percent = Math.max(chosen, paid_percent);
  const min = isEnd ? paid_percent : Math.min(paid_percent + 1, percent);
  /** In cents. What is paid may be a fraction of a percent more than `percent` says. */
  const upTo = Math.max((percent * total) / 100, paid);
  const release = useRelease(params, percent);
  const reasons = useReasons(() => endReasons(order.id, 'id'));

  const endTitle = translate('RELEASE_PAYMENT.END_CONTRACT');
  const title = isEnd ? endTitle : translate('RELEASE_PAYMENT.RELEASE_PAYMENT');
  useTitle(title);

  const changeValue = (value: number) => {
    setPercent(value);
    playHaptic('light');
    navigation.setOptions({ gestureEnabled: value > EDGE_PERCENT });
  };

  const chooseReason = (options: ReasonOption[]) => {
    const select = { multi: false as const, options, title: endTitle, value: '' };
    navigate('ReasonSelect', { order, type: 'contract', percent, value: '', select });
  };

  const complete = () => void release.finishContract();
  const [label, press] = isEnd
    ? percent === 100
      ? (['RELEASE_END_CONTRACT', complete] as const)
      : (['NEXT', () => void reasons.openWith(chooseReason)] as const)
    : percent === 100
      ? (['END_CONTRACT', complete] as const)
      : (['RELEASE_PAYMENT', () => void release.releasePayment()] as const);

  return (
    <View style={[styles.screen, baseStyles.background]}>
      <LoadingOverlay shown={release.isBusy || reasons.isBusy} />
      <ScrollView bounces={false} contentContainerStyle={[styles.content, formColumn]}>
        <PercentChoice
          percent={percent}
          min={min}
          minusValue={() => setPercent((now) => Math.max(now - 1, min))}
          addValue={() => setPercent((now) => Math.min(Math.max(now, min) + 1, 100))}
          changeValue={changeValue}
        />
        <View style={[styles.summary, baseStyles.bgUI7]}>
          <Figure label={translate('RELEASE_PAYMENT.RELEASED_WRITER')}>
            {withPercent(paid, paid_percent)}
          </Figure>
          <Figure label={translate('RELEASE_PAYMENT.RELEASE_UP_TO')}>
            {withPercent(upTo, percent)}
          </Figure>
        </View>
      </ScrollView>
      <FadedFoot>
        <ReadFirstButton
          size={48}
          color="blue"
          txt={translate(`RELEASE_PAYMENT.${label}`)}
          about={total}
          disabled={release.isPaid}
          pressed={press}
        />
      </FadedFoot>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  content: { padding: 16, paddingTop: 24, gap: 16 },
  summary: { padding: 16, gap: 8, borderRadius: 12 },
});
