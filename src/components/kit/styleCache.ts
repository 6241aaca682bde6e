import { deviceOS } from '@sellvane/platform/device';
import { StyleSheet } from 'react-native';
import { properties } from './properties';
import type { PartKey, StyleRecord } from './record';
import {
  type ColorMode,
  isTokenProperty,
  type Look,
  resolveStyle,
  type State,
  type States,
} from './resolveStyle';

type Props = Record<string, unknown>;

/** A look that was resolved before, with the states in which it holds; parts take theirs from it. */
export interface KeptLook extends Look {
  readonly id: number;
  readonly states: States;
}

/** The records behind one component, and every look that they have given so far. */
export interface Sheet {
  readonly records: readonly StyleRecord[];
  readonly looks: Map<string, KeptLook>;
}

export const sheetOf = (records: readonly StyleRecord[]): Sheet => ({ records, looks: new Map() });

/** A part that no record addresses still shares the states of the whole. */
export type Part = PartKey | '_other';

export interface Surroundings {
  readonly mode: ColorMode;
  readonly width: number;
  readonly states?: States;
  readonly whole?: KeptLook | null;
  readonly part?: Part;
}

const axes = [
  'size',
  'variant',
  'action',
  'space',
  'orientation',
  'placement',
  'isAttached',
  'reversed',
  'isTruncated',
  'bold',
  'underline',
  'strikeThrough',
  'sub',
  'italic',
  'highlight',
];
const flags = new Map<string, State>([
  ['isDisabled', 'disabled'],
  ['isInvalid', 'invalid'],
  ['isChecked', 'checked'],
  ['isHovered', 'hover'],
  ['isFocused', 'focus'],
]);
/** The flags by which an instance says in which state it is. */
export interface FlagProps {
  isDisabled?: boolean;
  isInvalid?: boolean;
  isChecked?: boolean;
  isHovered?: boolean;
  isFocused?: boolean;
}

const styling = new Set([...properties.keys(), ...axes]);
const noStates: States = {};
const MOST_LOOKS = 2000;
let looksSoFar = 0;

/** What an instance says about its look, as a key, and the properties left for the toolkit's component. */
export function readInstance(props: Props) {
  const rest: Props = {};
  let key = '';
  let isResponsive = false;
  let states = noStates;
  for (const name in props) {
    const value = props[name];
    const isScoped = name.startsWith('$');
    if (isScoped || styling.has(name) || isTokenProperty(name)) {
      if (value === undefined) continue;
      if (isScoped) isResponsive ||= /^\$(xs|sm|md|lg)-/.test(name);
      key += `${name}:${typeof value === 'object' ? JSON.stringify(value) : String(value)};`;
    } else if (flags.has(name)) {
      if (value) states = { ...states, [flags.get(name)!]: true };
    } else rest[name] = value;
  }
  return { key, rest, isResponsive, states };
}

export function lookOf(sheet: Sheet, props: Props, ownKey: string, around: Surroundings): KeptLook {
  const { mode, width, whole, part } = around;
  const own = around.states ?? noStates;
  let key = `${mode}${width}|${whole?.id}|${ownKey}`;
  if (own !== noStates) for (const state in own) if (own[state as State]) key += state;

  const kept = sheet.looks.get(key);
  if (kept) return kept;

  const states = whole ? { ...whole.states, ...own } : own;
  const inherited = part && part !== '_other' ? whole?.parts[part] : undefined;
  const look = resolveStyle(sheet.records, props, states, mode, deviceOS, width, inherited);
  const { style } = StyleSheet.create({ style: look.style });
  const made = { ...look, style, states, id: ++looksSoFar };
  // Sizes that follow a finger or a figure would fill the memory.
  if (sheet.looks.size >= MOST_LOOKS) sheet.looks.clear();
  sheet.looks.set(key, made);
  return made;
}
