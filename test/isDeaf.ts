import { StyleSheet } from 'react-native';
import type { ReactTestInstance } from 'react-test-renderer';

/** Whether taps pass it by, as they do a button that costs money in its first moment. */
export const isDeaf = (node: ReactTestInstance | null): boolean =>
  node !== null && (StyleSheet.flatten(node.props.style)?.pointerEvents === 'none' || isDeaf(node.parent));
