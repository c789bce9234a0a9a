import { StackActions, useNavigation, useRoute } from '@react-navigation/native';

let isClosing = false;

/** Whether a screen is just closing itself, since its work is done. */
export const isClosingItself = () => isClosing;

/** Closes screens whose work is done, so that nobody is asked about what was typed there. */
export function closeUnasked(close: () => void) {
  isClosing = true;
  close();
  isClosing = false;
}

/**
 * Returns a function that closes the screen, or as many screens as it is given, from this one down.
 * A screen that a link or a push has opened over it meanwhile stays.
 */
export function useLeave() {
  const navigation = useNavigation();
  const { key: source } = useRoute();
  return (screens = 1) => {
    const stack = navigation.getState();
    if (!stack?.routes.some(({ key }) => key === source)) return;
    closeUnasked(() =>
      navigation.dispatch({ ...StackActions.pop(screens), source, target: stack.key }),
    );
  };
}
