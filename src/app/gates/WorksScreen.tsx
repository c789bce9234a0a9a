import { translate } from '@/core/texts';
import { GatePage } from './GatePage';

export default function WorksScreen() {
  return (
    <GatePage
      title={translate('WORKS_SCREEN.BACK_SOON')}
      text={translate('WORKS_SCREEN.MAKING_IMPROVEMENTS_INFO')}
    />
  );
}
