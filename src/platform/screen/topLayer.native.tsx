import { NavigationContext } from '@react-navigation/native';
import { type ReactNode, use, useEffect } from 'react';
import {
  Modal as SystemModal,
  type ModalProps,
  Platform,
  StyleSheet,
  TextInput,
} from 'react-native';
import Animated from 'react-native-reanimated';
import { FullWindowOverlay } from 'react-native-screens';

// Do not use Reanimated's `entering`, `exiting` or `layout` here: iOS would keep the layer's window
// after it has closed, and nothing below it would take touches.
const ANIMATIONS = {
  none: undefined,
  fade: { animationName: { from: { opacity: 0 } }, animationDuration: 200 },
  slide: {
    animationName: { from: { transform: [{ translateY: '100%' }] } },
    animationDuration: 300,
  },
} as const;

/** Stands above all that is on the screen when it is mounted, on iOS modal screens too. */
export function TopLayer({ children }: { children: ReactNode }) {
  if (Platform.OS !== 'ios') return children;
  return (
    <FullWindowOverlay unstable_accessibilityContainerViewIsModal={false}>
      {children}
    </FullWindowOverlay>
  );
}

/**
 * Covers the whole screen. On iOS it does not use the system's modal: when one opens while another
 * one closes, the screen takes no touches until the app is restarted.
 */
export function Modal(props: ModalProps) {
  if (Platform.OS !== 'ios') return <SystemModal {...props} />;
  return props.visible === false ? null : <ModalLayer {...props} />;
}

function ModalLayer({ animationType = 'none', children }: ModalProps) {
  useKeyboardAway();
  return (
    <FullWindowOverlay>
      <Animated.View
        onStartShouldSetResponder={() => true}
        style={[StyleSheet.absoluteFill, ANIMATIONS[animationType]]}
      >
        {children}
      </Animated.View>
    </FullWindowOverlay>
  );
}

/** Closes the keyboard, which would lie above the layer; afterwards it comes back on the same page. */
function useKeyboardAway() {
  const page = use(NavigationContext);
  useEffect(() => {
    const field = TextInput.State.currentlyFocusedInput();
    field?.blur();
    return () => {
      if (page?.isFocused() !== false) field?.focus();
    };
  }, [page]);
}
