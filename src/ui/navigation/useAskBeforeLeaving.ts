import { useNavigation, usePreventRemove } from '@react-navigation/native';
import { confirm } from '../confirm';
import { isClosingItself } from './useLeave';

const QUESTION = {
  title: 'Leave this page?',
  text: 'What you have typed here will be lost.',
  yes: 'Leave',
  no: 'Keep editing',
  destructive: true,
};

/** Asks before "Back", or something else that closes the page, throws away what was typed. */
export function useAskBeforeLeaving(hasTyped: boolean) {
  const navigation = useNavigation();
  usePreventRemove(hasTyped, ({ data: { action } }) => {
    const leave = () => navigation.dispatch(action);
    // Signing out and the pages that close the app reset the navigation: they are not held up.
    if (action.type === 'RESET' || isClosingItself()) leave();
    else confirm(QUESTION, leave);
  });
}
