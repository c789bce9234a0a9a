import { useNavigation, usePreventRemove } from '@react-navigation/native';
import { confirm } from '../confirm';

const QUESTION = {
  title: 'Leave without applying?',
  text: 'What you have typed here will be lost.',
  yes: 'Leave',
  no: 'Keep editing',
  destructive: true,
};

/** The actions of the back buttons; leaving for other reasons needs no question. */
const BACK = ['GO_BACK', 'POP'];

/** Asks before "Back" throws away what was typed. */
export function useAskBeforeBack(hasTyped: boolean) {
  const navigation = useNavigation();
  usePreventRemove(hasTyped, ({ data: { action } }) => {
    const leave = () => navigation.dispatch(action);
    if (BACK.includes(action.type)) confirm(QUESTION, leave);
    else leave();
  });
}
