/*
 * Defines the style vocabulary of the kit twice over: as a map for run time and as types for the
 * compiler. The map leads from each accepted name to the toolkit properties it sets and to a
 * reader that turns a token into its value. Short and long names end in the same targets: `px:
 * '$4'` sets `paddingLeft` and `paddingRight` to the `4` entry of the space table. The types below
 * the map repeat its names by hand, so a new property has to be added to both.
 */
import type { TextStyle, ViewStyle } from 'react-native';
import type { AxisName, AxisValues, ColorToken, SpaceToken } from './record';
import * as tokens from './tokens';

/**
 * Only keys written as strings become tokens; a key written as a bare number would fall out of the
 * type.
 */
type Token<Table> = `$${keyof Table & string}`;
type Percent = `${number}%`;

/**
 * Narrower than the toolkit's type of the same name: besides tokens and written-out colours only
 * three colour words pass, so `'red'` is a type error.
 */
export type ColorValue =
  ColorToken | 'transparent' | 'white' | 'black' | `#${string}` | `rgb(${string})` | `rgba(${string})`;
/**
 * Bare numbers are taken as they are, not looked up: `4` and `'$4'` are different values.
 */
export type SpaceValue = SpaceToken | number | Percent;
/**
 * Margins, sizes and offsets accept `auto`; padding and gaps stay with SpaceValue.
 */
export type LengthValue = SpaceValue | 'auto';
export type ShadowName = keyof typeof tokens.shadows;

interface Property {
  /** The toolkit's own properties that it sets; short and long names meet in them. */
  readonly sets: readonly string[];
  /** The value behind a token; other values as they are. */
  readonly read: (value: unknown) => unknown;
}

/**
 * Makes a reader for one token table. A string that starts with `$` is looked up without it, so
 * `'$5'` reads the entry `5`; numbers, percentages and plain strings pass through. A token that
 * the table lacks gives undefined, not an error.
 */
const from = (table: Readonly<Record<string, unknown>>) => (value: unknown) =>
  typeof value === 'string' && value.startsWith('$') ? table[value.slice(1)] : value;

/**
 * Also used by `readShadow` for the colour within a shadow.
 */
export const readColor = from(tokens.colors);

const asItIs = (value: unknown) => value;
/**
 * Presets are named without `$`, as in `'5'`, so they are looked up directly.
 */
const readPreset = (value: unknown) => tokens.shadows[value as ShadowName];
/**
 * Here the token stands inside a longer string, where `from` would miss it because it looks only
 * at the start. In `'0 0 0 2px $primary600'` the last word alone is exchanged for its colour. One
 * token is replaced per value.
 */
const readShadow = (value: unknown) => String(value).replace(/\$\w+/, color => String(readColor(color)));

const corners = ['TopLeft', 'TopRight', 'BottomRight', 'BottomLeft'];
const sides = ['Top', 'Right', 'Bottom', 'Left'];
/**
 * `around('border', 'Color')` gives `borderTopColor`, `borderRightColor`, `borderBottomColor` and
 * `borderLeftColor`; the suffix is needed because the side stands in the middle of such names.
 */
const around = (name: string, end = '') => sides.map(side => name + side + end);

/**
 * Maps every name of a four-sided property to the single sides it sets, so that for `padding` the
 * bare name leads to four sides, `paddingVertical` to top and bottom, and `paddingTop` to itself.
 * Since no group name is ever a target, a wide and a narrow property can be compared side by side
 * when both are given.
 */
const edges = (name: string, end = '') => ({
  [name + end]: around(name, end),
  [`${name}Horizontal${end}`]: [`${name}Left${end}`, `${name}Right${end}`],
  [`${name}Vertical${end}`]: [`${name}Top${end}`, `${name}Bottom${end}`],
  ...Object.fromEntries(around(name, end).map(side => [side, [side]])),
  // Left and right swap in a mirrored layout, so they are its start and end.
  [`${name}Start${end}`]: [`${name}Left${end}`],
  [`${name}End${end}`]: [`${name}Right${end}`],
});

/**
 * Kept in a constant because it serves twice: spread for the long names, and read by key for short
 * ones such as `px`, which then share the same array.
 */
const padding = edges('padding');
const margin = edges('margin');
/**
 * For names that set just the toolkit property of the same name.
 */
const same = (...names: string[]) => Object.fromEntries(names.map(name => [name, [name]]));

/**
 * Each pair joins a reader to the names whose values it reads, so the group a name stands in
 * decides which token table its `$` values come from. When the pairs are flattened into the map, a
 * name listed twice would keep its later entry. Targets may be undefined in the type because the
 * short names fetch theirs by key.
 */
const families: [Property['read'], Record<string, readonly string[] | undefined>][] = [
  [
    readColor,
    {
      ...same('color', 'backgroundColor', 'outlineColor', 'shadowColor', 'textDecorationColor', 'tintColor'),
      bg: ['backgroundColor'],
      bgColor: ['backgroundColor'],
      ...edges('border', 'Color'),
    },
  ],
  [
    from(tokens.space),
    {
      ...padding,
      p: padding.padding,
      px: padding.paddingHorizontal,
      py: padding.paddingVertical,
      pt: ['paddingTop'],
      pb: ['paddingBottom'],
      pl: ['paddingLeft'],
      pr: ['paddingRight'],
      ps: ['paddingLeft'],
      pe: ['paddingRight'],
      ...margin,
      m: margin.margin,
      mx: margin.marginHorizontal,
      my: margin.marginVertical,
      mt: ['marginTop'],
      mb: ['marginBottom'],
      ml: ['marginLeft'],
      mr: ['marginRight'],
      ms: ['marginLeft'],
      me: ['marginRight'],
      ...same('gap', 'rowGap', 'columnGap'),
      ...same('width', 'height', 'minWidth', 'minHeight', 'maxWidth', 'maxHeight', 'flexBasis'),
      w: ['width'],
      h: ['height'],
      minW: ['minWidth'],
      minH: ['minHeight'],
      maxW: ['maxWidth'],
      maxH: ['maxHeight'],
      ...same('top', 'right', 'bottom', 'left'),
      start: ['left'],
      end: ['right'],
      ...same('outlineWidth'),
    },
  ],
  [from(tokens.borderWidths), edges('border', 'Width')],
  [
    from(tokens.radii),
    {
      borderRadius: corners.map(corner => `border${corner}Radius`),
      rounded: corners.map(corner => `border${corner}Radius`),
      ...same(...corners.map(corner => `border${corner}Radius`)),
    },
  ],
  [from(tokens.fontSizes), same('fontSize')],
  [from(tokens.lineHeights), same('lineHeight')],
  [from(tokens.fontWeights), same('fontWeight')],
  [from(tokens.fonts), same('fontFamily')],
  [from(tokens.letterSpacings), same('letterSpacing')],
  [readPreset, { shadow: ['boxShadow'], hardShadow: ['boxShadow'], softShadow: ['boxShadow'] }],
  [readShadow, same('boxShadow')],
  [
    asItIs,
    same(
      'flex',
      'flexGrow',
      'flexShrink',
      'flexDirection',
      'flexWrap',
      'alignItems',
      'alignSelf',
      'alignContent',
      'justifyContent',
      'position',
      'zIndex',
      'opacity',
      'overflow',
      'display',
      'aspectRatio',
      'transform',
      'pointerEvents',
      'borderStyle',
      'textAlign',
      'textAlignVertical',
      'textTransform',
      'textDecorationLine',
      'fontStyle',
      'shadowOffset',
      'shadowRadius',
      'shadowOpacity',
      'elevation',
      'cursor',
      'outlineStyle',
      'userSelect',
    ),
  ],
];

/** Every style property that records and instances may name. */
export const properties: ReadonlyMap<string, Property> = new Map(
  families.flatMap(([read, names]) =>
    Object.entries(names).map(([name, sets]) => [name, { sets: sets!, read }] as const),
  ),
);

/**
 * The names are optional, so that an instance gives only what it changes.
 */
type Each<Names extends string, Value> = { [Name in Names]?: Value };
/**
 * These must stay in step with the suffixes that `edges` builds; a name added only here would pass
 * the compiler and yet be absent from `properties`.
 */
type Edge = 'Top' | 'Right' | 'Bottom' | 'Left' | 'Horizontal' | 'Vertical' | 'Start' | 'End';
type Corner = 'TopLeft' | 'TopRight' | 'BottomRight' | 'BottomLeft';

/** Style properties that every kit component takes, with tokens. */
export interface StyleProps
  extends
    Each<
      | 'color'
      | 'bg'
      | 'bgColor'
      | 'backgroundColor'
      | 'borderColor'
      | `border${Edge}Color`
      | 'outlineColor'
      | 'shadowColor'
      | 'textDecorationColor'
      | 'tintColor',
      ColorValue
    >,
    Each<
      'p' | 'px' | 'py' | 'pt' | 'pb' | 'pl' | 'pr' | 'ps' | 'pe' | 'padding' | `padding${Edge}`,
      SpaceValue
    >,
    Each<'gap' | 'rowGap' | 'columnGap', SpaceValue>,
    Each<
      'm' | 'mx' | 'my' | 'mt' | 'mb' | 'ml' | 'mr' | 'ms' | 'me' | 'margin' | `margin${Edge}`,
      LengthValue
    >,
    Each<
      | 'w'
      | 'h'
      | 'minW'
      | 'minH'
      | 'maxW'
      | 'maxH'
      | 'width'
      | 'height'
      | 'minWidth'
      | 'minHeight'
      | 'maxWidth'
      | 'maxHeight'
      | 'flexBasis'
      | 'top'
      | 'right'
      | 'bottom'
      | 'left'
      | 'start'
      | 'end',
      LengthValue
    >,
    Each<'borderWidth' | `border${Edge}Width`, Token<typeof tokens.borderWidths> | number>,
    Each<'rounded' | 'borderRadius' | `border${Corner}Radius`, Token<typeof tokens.radii> | number>,
    Each<'shadow' | 'hardShadow' | 'softShadow', ShadowName>,
    Pick<
      ViewStyle,
      | 'flex'
      | 'flexGrow'
      | 'flexShrink'
      | 'flexDirection'
      | 'flexWrap'
      | 'alignItems'
      | 'alignSelf'
      | 'alignContent'
      | 'justifyContent'
      | 'position'
      | 'zIndex'
      | 'opacity'
      | 'overflow'
      | 'display'
      | 'aspectRatio'
      | 'transform'
      | 'pointerEvents'
      | 'borderStyle'
    >,
    Pick<
      TextStyle,
      'textAlign' | 'textAlignVertical' | 'textTransform' | 'textDecorationLine' | 'fontStyle'
    > {
  fontSize?: Token<typeof tokens.fontSizes> | number;
  lineHeight?: Token<typeof tokens.lineHeights> | number;
  fontWeight?: Token<typeof tokens.fontWeights> | TextStyle['fontWeight'];
  /**
   * The intersection with `{}` keeps the union from collapsing into plain `string`, so editors
   * still suggest the tokens while any font name is accepted.
   */
  fontFamily?: Token<typeof tokens.fonts> | (string & {});
  letterSpacing?: Token<typeof tokens.letterSpacings> | number;
}

export type Breakpoint = keyof typeof tokens.breakpoints;
type Scope = Breakpoint | 'web' | 'ios' | 'android' | 'hover' | 'pressed' | 'active' | 'focus';

/** `$md-w`, `$android-pt`, `$pressed-bg`: values that hold only in their scope. */
export type ScopedProps = {
  /**
   * The value type is carried over from the unscoped name, so `$pressed-bg` takes exactly what
   * `bg` takes.
   */
  [Name in keyof StyleProps as `$${Scope}-${Name}`]?: StyleProps[Name];
};

/**
 * An axis whose only value is `true` becomes a boolean, so that `isAttached={false}` can be
 * written; unions such as `action` stay as they are.
 */
type OneOf<Value> = true extends Value ? boolean : Value;

/** What an instance selects of its record; icons also take their size in pixels. */
export type AxisProps = { [Axis in Exclude<AxisName, 'size'>]?: OneOf<AxisValues[Axis]> } & {
  size?: AxisValues['size'] | number;
};

export interface KitProps extends StyleProps, ScopedProps {}
