import { fitMask } from '@/ui/input/mask';

/** A card's date as MM/YY, also when somebody types "1/29" or a phone fills in "01/2029". */
export const fitExpiry = (text: string) =>
  fitMask(text.replace(/^(\d)\//, '0$1/').replace(/^(\d\d)\/20(\d\d)$/, '$1/$2'), '[99]/[99]');
