import { useState } from 'react';
import type { OptionItem } from '#/core/vocabulary';

/** The selection after a press; entries are told apart by their keys, for texts may occur twice. */
export function choose(selection: readonly OptionItem[], pressed: OptionItem, multiSelect: boolean) {
  if (!multiSelect) return [pressed];
  return isChosen(selection, pressed)
    ? selection.filter(({ key }) => key !== pressed.key)
    : [...selection, pressed];
}

export const isChosen = (selection: readonly OptionItem[], item: OptionItem) =>
  selection.some(({ key }) => key === item.key);

export const hasSameItems = (one: readonly OptionItem[], other: readonly OptionItem[]) =>
  one.length === other.length && one.every(({ key }, index) => key === other[index]?.key);

export function search(items: readonly OptionItem[], text: string) {
  const wanted = text.trim().toLowerCase();
  return wanted ? items.filter(item => item.text.toLowerCase().includes(wanted)) : items;
}

/** Two lines fit into it at any size of the system's text. */
export const optionHeight = (fontScale: number) => 50 * Math.max(1, fontScale);
const FEW = 5;
export const LIST_LEAST = 100;

/** A few entries are all in sight; a long list fills half the window, but is no shorter than a few. */
export function listHeight(windowHeight: number, count: number, rowHeight: number) {
  if (count <= FEW) return Math.max(LIST_LEAST, count * rowHeight);
  return Math.max(FEW * rowHeight, windowHeight / 2 - 118);
}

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
