import type { DeviceOS } from '@sellvane/platform/device';
import { properties as styleProperties, readColor } from './properties';
import type { PartKey, StyleEntries, StyleRecord } from './record';
import { breakpoints, type fonts } from './tokens';

export type ColorMode = 'light' | 'dark';
export type State = 'hover' | 'active' | 'focus' | 'focusVisible' | 'disabled' | 'invalid' | 'checked';
export type States = { readonly [Name in State]?: boolean };

type Values = Record<string, unknown>;

/** What an enclosing component says for one of its parts. */
export interface PartLook {
  readonly style: Values;
  readonly props: Values;
  readonly parts: { readonly [Key in PartKey]?: PartLook };
}

export interface Look {
  readonly style: Values;
  /** What the component is given beside its style: a glyph size, a spinner's colour, a number of lines. */
  readonly properties: Values;
  readonly parts: PartLook['parts'];
}

type Draft = { style: Values; props: Values; parts: { [Key in PartKey]?: Draft } };
type Found = { entries: StyleEntries; depth: number };
type Holds = (condition: string) => boolean;

/**
 * The look of one instance. Layers lie over one another, and a later one wins for every property that it
 * sets: the records' single defaults, their own entries, the selected axis values, the compound entries,
 * what the enclosing component says for this part, the instance's properties, its scoped properties in force.
 * A part that is itself a text or an icon names that component's record first.
 */
export function resolveStyle(
  records: readonly StyleRecord[],
  properties: Values = {},
  states: States = {},
  mode: ColorMode = 'light',
  platform: DeviceOS = 'android',
  width = 0,
  inherited?: PartLook,
): Look {
  const holds: Holds = condition =>
    condition === `_${mode}` ||
    condition === `_${platform}` ||
    (condition.startsWith(':') && states[condition.slice(1) as State] === true);

  const look: Draft = { style: {}, props: {}, parts: {} };
  const given: Values = {};
  for (const { defaultProps, props } of records) {
    setStyles(look.style, defaultProps);
    Object.assign(given, defaultProps, props);
  }
  Object.assign(given, inherited?.props);
  for (const name in properties) if (properties[name] !== undefined) given[name] = properties[name];

  for (const record of records) {
    layOver(look, [{ entries: record as StyleEntries, depth: 0 }], holds);
    for (const [axis, values] of Object.entries(record.variants ?? {})) {
      const entries = (values as Record<string, StyleEntries>)[String(given[axis])];
      if (entries) layOver(look, [{ entries, depth: 0 }], holds);
    }
    for (const { value, ...selection } of record.compoundVariants ?? []) {
      const isSelected = Object.entries(selection).every(([axis, wanted]) => given[axis] === wanted);
      if (isSelected) layOver(look, [{ entries: value, depth: 0 }], holds);
    }
  }
  if (inherited) addPart(look, inherited);
  setStyles(look.style, properties);
  for (const scoped of inForce(properties, states, platform, width)) setStyles(look.style, scoped);

  return {
    style: forToolkit(look.style, platform),
    properties: componentProperties(look.props, properties),
    parts: look.parts,
  };
}

/** Lays one layer: those of its entries that count, the more deeply nested ones last. */
function layOver(look: Draft, roots: readonly Found[], holds: Holds) {
  const found: Found[] = [];
  const visit = (entries: StyleEntries, depth: number) => {
    found.push({ entries, depth });
    for (const key in entries) {
      // Whatever is being pressed has the focus as well, and shows that it is pressed.
      if (holds(key)) visit(entries[key as ':active']!, depth + (key === ':active' ? 1.5 : 1));
    }
  };
  roots.forEach(({ entries, depth }) => visit(entries, depth));
  found.sort((one, other) => one.depth - other.depth);

  const parts = new Map<PartKey, Found[]>();
  for (const { entries, depth } of found) {
    setStyles(look.style, entries);
    setProps(look.props, entries.props);
    for (const key in entries) {
      if (!isPart(key)) continue;
      if (!parts.has(key)) parts.set(key, []);
      parts.get(key)!.push({ entries: entries[key]!, depth });
    }
  }
  parts.forEach((entries, key) => layOver(partOf(look, key), entries, holds));
}

const isPart = (key: string): key is PartKey =>
  key.startsWith('_') && key !== '_dark' && key !== '_light' && key !== '_web';

const partOf = (look: Draft, key: PartKey) => (look.parts[key] ??= { style: {}, props: {}, parts: {} });

function addPart(look: Draft, part: PartLook) {
  Object.assign(look.style, part.style);
  setProps(look.props, part.props);
  for (const key in part.parts) addPart(partOf(look, key as PartKey), part.parts[key as PartKey]!);
}

/** Within one layer `p` gives way to `px` and `px` to `pl`, whatever their order. */
function setStyles(style: Values, entries: object = {}) {
  const found = [];
  for (const [name, value] of Object.entries(entries)) {
    const property = styleProperties.get(name);
    const read = property?.read(value);
    if (read !== undefined) found.push({ sets: property!.sets, read });
  }
  found.sort((one, other) => other.sets.length - one.sets.length);
  for (const { sets, read } of found) for (const name of sets) style[name] = read;
}

/** The name of a size has selected its axis value; the glyph size that came with that value stays. */
function setProps(props: Values, more: object | undefined) {
  const { size } = props;
  Object.assign(props, more);
  if (typeof size === 'number' && typeof props.size === 'string') props.size = size;
}

const scopeOrder = [
  'base',
  'xs',
  'sm',
  'md',
  'lg',
  'web',
  'ios',
  'android',
  'hover',
  'focus',
  'pressed',
  'active',
];

/** The instance's scoped properties that hold now: by window width, then by platform, then by state. */
function inForce(properties: Values, states: States, platform: DeviceOS, width: number) {
  const found: Values[] = [];
  for (const name in properties) {
    if (!name.startsWith('$')) continue;
    const [scope = '', property = ''] = name.slice(1).split('-');
    const holds =
      scope in breakpoints
        ? width >= breakpoints[scope as keyof typeof breakpoints]
        : scope === platform || states[scope === 'pressed' ? 'active' : (scope as State)];
    if (holds) (found[scopeOrder.indexOf(scope)] ??= {})[property] = properties[name];
  }
  return found.filter(Boolean);
}

const tokenProperty = /Color$|^fill$/;

/** Colour properties that are no styles take tokens as well. */
export const isTokenProperty = (name: string) => tokenProperty.test(name) && !styleProperties.has(name);

function componentProperties(props: Values, own: Values) {
  const result: Values = {};
  const add = (name: string, value: unknown) => {
    if (name === 'size' ? typeof value === 'number' : value !== undefined) result[name] = readColors(value);
  };
  for (const name in props) if (name !== 'variant' && name !== 'action') add(name, props[name]);
  for (const name in own) if (name === 'size' || isTokenProperty(name)) add(name, own[name]);
  return result;
}

const readColors = (value: unknown): unknown =>
  value && typeof value === 'object'
    ? Object.fromEntries(Object.entries(value).map(([name, color]) => [name, readColor(color)]))
    : readColor(value);

const browserOnly = /^outline|^cursor$|^userSelect$/;
const corners = ['TopLeft', 'TopRight', 'BottomRight', 'BottomLeft'];
const sides = ['Top', 'Right', 'Bottom', 'Left'];
const joined = [
  ['padding', sides.map(side => `padding${side}`)],
  ['margin', sides.map(side => `margin${side}`)],
  ['borderWidth', sides.map(side => `border${side}Width`)],
  ['borderColor', sides.map(side => `border${side}Color`)],
  ['borderRadius', corners.map(corner => `border${corner}Radius`)],
] as const;

/** Rewrites what phones and browsers draw differently, or not at all. */
function forToolkit(style: Values, platform: DeviceOS) {
  for (const name in style) if (platform !== 'web' && browserOnly.test(name)) delete style[name];

  for (const [whole, parts] of joined) {
    const value = style[parts[0]!];
    if (value === undefined || parts.some(part => style[part] !== value)) continue;
    for (const part of parts) delete style[part];
    style[whole] = value;
  }
  // A browser's own outline has a width that no style takes away.
  if (style.outlineWidth === 0) style.outlineStyle = 'none';
  joinShadow(style);
  chooseFace(style);
  return style;
}

/** One shadow property serves everywhere; the older four and the elevation do not. */
function joinShadow(style: Values) {
  const { shadowColor, shadowOffset, shadowRadius, shadowOpacity, elevation, ...rest } = style;
  if (rest.boxShadow === undefined && shadowColor && shadowOpacity) {
    const { width, height } = (shadowOffset ?? { width: 0, height: 0 }) as { width: number; height: number };
    const alpha = Math.round(Number(shadowOpacity) * 255);
    const color = String(shadowColor) + alpha.toString(16).padStart(2, '0');
    style.boxShadow = `${width}px ${height}px ${shadowRadius ?? 0}px ${color}`;
  }
  for (const name of ['shadowColor', 'shadowOffset', 'shadowRadius', 'shadowOpacity', 'elevation'])
    delete style[name];
  if (style.boxShadow === 'none') delete style.boxShadow;
}

type Face = (typeof fonts)['body' | 'medium' | 'heading'] | 'InterLight' | 'InterBold';
const faces: [Face, number][] = [
  ['InterLight', 300],
  ['InterRegular', 400],
  ['InterMedium', 500],
  ['InterSemiBold', 600],
  ['InterBold', 700],
];

/** Each weight is a font of its own; a weight asked of another face would be drawn by smearing it. */
function chooseFace(style: Values) {
  const face = faces.find(([name]) => name === style.fontFamily);
  if (!face) return;
  const asked = style.fontWeight === 'bold' ? 700 : Number(style.fontWeight) || 400;
  const weight = Math.min(Math.max(face[1], asked), 700);
  style.fontFamily = faces.find(([, each]) => each >= weight)![0];
  delete style.fontWeight;
}
