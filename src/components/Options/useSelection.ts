import { useState } from 'react';
import type { OptionItem } from '#/core/vocabulary';
import { hasSameItems } from './selection';

const none: readonly OptionItem[] = [];

/** Starts from the owner's selection and follows it; a new list of the same entries is no change. */
export function useSelection(given: readonly OptionItem[] = none) {
  const [selection, setSelection] = useState(given);
  const [followed, setFollowed] = useState(given);
  if (!hasSameItems(given, followed)) {
    setFollowed(given);
    setSelection(given);
  }
  return [selection, setSelection] as const;
}
