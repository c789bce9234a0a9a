import { createContext, type ReactNode, use } from 'react';
import { Modal as SystemModal, type ModalProps, Platform, StyleSheet, View } from 'react-native';
import { FullWindowOverlay } from 'react-native-screens';

const InLayerContext = createContext(false);

/** Stands above all that is on the screen when it is mounted, on iOS modal screens too. */
export function TopLayer({ children }: { children: ReactNode }) {
  if (Platform.OS !== 'ios') return children;
  return (
    <FullWindowOverlay unstable_accessibilityContainerViewIsModal={false}>
      <InLayerContext value>{children}</InLayerContext>
    </FullWindowOverlay>
  );
}

/** React Native's own. From within a layer iOS would not show it, so there it is a further layer. */
export function Modal(props: ModalProps) {
  const isInLayer = use(InLayerContext);
  if (!isInLayer) return <SystemModal {...props} />;
  if (props.visible === false) return null;
  return (
    <TopLayer>
      <View
        accessibilityViewIsModal
        onStartShouldSetResponder={() => true}
        style={StyleSheet.absoluteFill}
      >
        {props.children}
      </View>
    </TopLayer>
  );
}
