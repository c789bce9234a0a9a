import CircleCheck from 'lucide-react-native/icons/circle-check';
import { View } from 'react-native';
import { translate } from '@/core/texts';
import { BadgedLine } from '../card/BadgedLine';

/** Stands in place of the buttons of a bid whose writer was hired. */
export const ContractStarted = () => (
  <View style={{ minHeight: 48, justifyContent: 'center' }}>
    <BadgedLine
      glyph={CircleCheck}
      color="success"
      text={translate('ORDER_BIDDING_ITEM.YOUR_CONTRACT_STARTED')}
    />
  </View>
);
