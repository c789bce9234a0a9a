import { screen } from '@testing-library/react-native';
import type { ReactTestRendererNode } from 'react-test-renderer';

/** Texts on the screen that stand in no text component. A browser shows them, a phone stops. */
export const looseTexts = () => [screen.toJSON()].flat().flatMap(textsIn);

function textsIn(node: ReactTestRendererNode | null): string[] {
  if (typeof node === 'string') return [node];
  if (!node || /Text|TSpan/.test(node.type)) return [];
  return (node.children ?? []).flatMap(textsIn);
}

/**
 * Texts that the phone would enlarge a second time: their sizes follow the system's text size
 * already.
 */
export const textsScaledTwice = () => [screen.toJSON()].flat().flatMap(scaledIn);

function scaledIn(node: ReactTestRendererNode | null): unknown[] {
  if (!node || typeof node === 'string') return [];
  if (node.type !== 'Text') return (node.children ?? []).flatMap(scaledIn);
  return node.props.allowFontScaling === false ? [] : [node.children];
}
