import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { RefreshControl as Control, type RefreshControlProps } from 'react-native';

/**
 * Whoever comes back to a screen of an iPhone would find its spinner standing still, over a gap. So it ends as the screen
 * is left, and stays away until the next refresh: what is in sight would move.
 */
export function RefreshControl({ refreshing, onRefresh, ...props }: RefreshControlProps) {
  const isFocused = useIsFocused();
  const [wasLeft, setLeft] = useState(false);
  const isLeft = refreshing && (wasLeft || !isFocused);
  if (isLeft !== wasLeft) setLeft(isLeft);
  const refresh = () => {
    setLeft(false);
    onRefresh?.();
  };
  return <Control {...props} refreshing={refreshing && !isLeft} onRefresh={refresh} />;
}
