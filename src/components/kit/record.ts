import type { ColorValue, StyleProps } from './properties';
import type { ColorName, fonts, fontSizes, SpaceName } from './tokens';

export type ColorToken = `$${ColorName}`;
export type SpaceToken = `$${SpaceName}`;

/** Only browsers know these; phones leave them out. */
interface Browser {
  readonly cursor?: 'default' | 'pointer' | 'text' | 'not-allowed';
  readonly outlineWidth?: SpaceToken | number;
  readonly outlineStyle?: 'solid' | 'none';
  readonly userSelect?: 'none';
  readonly boxShadow?:
    `inset 0 0 0 1px ${ColorToken}` | `inset 0 -1px 0 0 ${ColorToken}` | `0 0 0 2px ${ColorToken}`;
}

export type TextSize = keyof typeof fontSizes;
export type ShadowPreset = '1' | '2' | '3' | '5';

/** What a component or one of its parts is given beside its style. Colours are tokens, as in styles. */
export interface RecordProperties {
  readonly size?: TextSize | 'full' | number;
  readonly color?: ColorValue;
  readonly fill?: ColorValue | 'none';
  readonly placeholderTextColor?: ColorValue;
  readonly numberOfLines?: number;
  readonly ellipsizeMode?: 'tail';
  readonly multiline?: boolean;
  /** The heading element of the web build. */
  readonly as?: 'h1' | 'h2' | 'h3' | 'h4' | 'h5' | 'h6';
  readonly trackColor?: { readonly false: ColorValue; readonly true: ColorValue };
  readonly thumbColor?: ColorValue;
  readonly activeThumbColor?: ColorValue;
  readonly ios_backgroundColor?: ColorValue;
  readonly softShadow?: ShadowPreset;
}

export type PartKey =
  | '_text'
  | '_icon'
  | '_spinner'
  | '_titleText'
  | '_contentText'
  | '_item'
  | '_content'
  | '_sectionHeaderBackground'
  | '_badge'
  | '_image'
  | '_avatar'
  | '_button'
  | '_indicator'
  | '_labelText'
  | '_labelAstrick'
  | '_helperText'
  | '_errorText'
  | '_input'
  | '_filledTrack';

export type StateKey =
  ':hover' | ':active' | ':focus' | ':focusVisible' | ':disabled' | ':invalid' | ':checked';

export type ConditionKey = StateKey | '_dark' | '_light' | '_web';

interface Spring {
  readonly type: 'spring';
  readonly damping: number;
  readonly stiffness: number;
  readonly mass?: number;
}
interface Timing {
  readonly type: 'timing';
  readonly duration: number;
  readonly delay?: number;
}
export interface Pose {
  readonly opacity?: number;
  readonly scale?: number;
}
/** How an overlay comes and goes; `opacity` may move in its own way. */
export type Motion = (Spring | Timing) & { readonly opacity?: Spring | Timing };

/** Entries that hold together; parts, states, colour mode and platform nest in each other freely. */
export interface StyleEntries
  extends Readonly<Omit<StyleProps, 'fontFamily' | 'textAlign'>>, Browser, Nested {
  readonly fontFamily?: `$${keyof typeof fonts}`;
  readonly textAlign?: 'left' | 'right' | 'center' | 'inherit';
  readonly shadowOffset?: { readonly width: number; readonly height: number };
  readonly shadowRadius?: number;
  readonly shadowOpacity?: number;
  readonly elevation?: number;
  readonly props?: RecordProperties;
}
type Nested = { readonly [Key in PartKey | ConditionKey]?: StyleEntries };

/** The sizes of the app's texts. A text is 14 high and a heading 20 unless one of these says otherwise. */
export type TextVariant = 'caption' | 'note' | 'paragraph' | 'large' | 'title';

export interface AxisValues {
  readonly size: TextSize | 'full';
  readonly variant:
    | 'solid'
    | 'outline'
    | 'link'
    | 'accent'
    | 'filled'
    | 'unfilled'
    | 'elevated'
    | 'ghost'
    | 'underlined'
    | 'rounded'
    | 'default'
    | 'horizontal'
    | 'vertical'
    | TextVariant;
  readonly action:
    | 'primary'
    | 'secondary'
    | 'positive'
    | 'negative'
    | 'default'
    | 'error'
    | 'warning'
    | 'success'
    | 'info'
    | 'muted'
    | 'attention';
  readonly space: 'xs' | 'sm' | 'md' | 'lg' | 'xl' | '2xl' | '3xl' | '4xl';
  readonly orientation: 'horizontal' | 'vertical';
  readonly placement:
    'top right' | 'top left' | 'bottom right' | 'bottom left' | 'top center' | 'bottom center';
  readonly isAttached: true;
  readonly reversed: true;
  readonly isTruncated: true;
  readonly bold: true;
  readonly underline: true;
  readonly strikeThrough: true;
  readonly sub: true;
  readonly italic: true;
  readonly highlight: true;
}
export type AxisName = keyof AxisValues;

/** Where two selected values set the same property, the axis listed later wins. */
type Variants = {
  readonly [Axis in AxisName]?: { readonly [Value in `${AxisValues[Axis]}`]?: StyleEntries };
};

type Selection = { readonly [Axis in AxisName]?: AxisValues[Axis] };

export interface CompoundVariant extends Selection {
  readonly value: StyleEntries;
}

/** Values that an instance does not give: axes, shadow presets and the lowest layer of text styles. */
export interface RecordDefaults extends Selection {
  readonly hardShadow?: ShadowPreset;
  readonly softShadow?: ShadowPreset;
  readonly fontSize?: StyleEntries['fontSize'];
  readonly fontFamily?: StyleEntries['fontFamily'];
  readonly textAlign?: StyleEntries['textAlign'];
  readonly fill?: 'none';
}

export interface StyleRecord extends Omit<StyleEntries, 'props'> {
  readonly variants?: Variants;
  /** Each applies while all the axis values that it names are selected; later ones win. */
  readonly compoundVariants?: readonly CompoundVariant[];
  readonly defaultProps?: RecordDefaults;
  /** At the top of a record these may also name the default axis values. */
  readonly props?: Omit<RecordProperties, keyof Selection> & Selection;
  readonly ':initial'?: Pose;
  readonly ':animate'?: Pose;
  readonly ':exit'?: Pose;
  readonly ':transition'?: Motion;
}

/**
 * Declares the look of one kit component. The argument is checked against the tokens, axes, parts and
 * states that exist; a name that does not exist is a type error. Entries without any effect on a phone or in
 * a browser (automatic padding, vendor forms of `userSelect`) are left out; a "none" radius is `$none`,
 * a ring around a component is "0 0 0 2px" and its colour.
 */
export function styleRecord(record: StyleRecord): StyleRecord {
  return record;
}
