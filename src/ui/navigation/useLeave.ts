import { StackActions, useNavigation, useRoute } from '@react-navigation/native';

let isClosing = false;

/** Whether a screen is just closing itself, since its work is done. */
export const isClosingItself = () => isClosing;

/**
 * Closes the screen, with as many below it as wanted. A link or a push may have opened another one
 * over it since; that one stays.
 */
export function useLeave() {
  const navigation = useNavigation();
  const { key: source } = useRoute();
  return (screens = 1) => {
    const stack = navigation.getState();
    if (!stack?.routes.some(({ key }) => key === source)) return;
    isClosing = true;
    navigation.dispatch({ ...StackActions.pop(screens), source, target: stack.key });
    isClosing = false;
  };
}
