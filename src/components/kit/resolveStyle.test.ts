/*
 * Checks how resolveStyle lays its layers, on the kit's own records and on one made up here. A row
 * of the table names a rule, gives the input and lists the style properties to look at; `resolve`
 * turns it into a call. For a part inside a component, the enclosing record is resolved first and
 * its look for that part handed down. The last test reads the component properties instead of the
 * style, since a glyph size travels there.
 */
import type { DeviceOS } from '@sellvane/platform/device';
import type { PartKey, StyleRecord } from './record';
import * as records from './records';
import { type ColorMode, resolveStyle, type States } from './resolveStyle';
import { colors } from './tokens';

interface Case {
  records: StyleRecord[];
  props?: object;
  /**
   * States of the instance itself; those of the component around it are given in `whole`.
   */
  states?: States;
  mode?: ColorMode;
  platform?: DeviceOS;
  /**
   * Left out, it counts as 0, as the mode counts as light and the platform as android.
   */
  width?: number;
  /** The component around it, and what it calls this part. */
  whole?: { record: StyleRecord; part: PartKey; props?: object; states?: States };
}

/**
 * The enclosing record shares mode and platform with the part but not the width, so its own scoped
 * properties are resolved at width 0.
 */
function resolve({ records: own, props = {}, states, mode, platform, width, whole }: Case) {
  const around = whole && resolveStyle([whole.record], { ...whole.props }, whole.states, mode, platform);
  return resolveStyle(own, { ...props }, states, mode, platform, width, around?.parts[whole!.part]);
}

const { Text, Button, ButtonText, BaseIcon, Box } = records;
/**
 * The variant and the states go to the button, not to the text: the colour has to arrive through
 * `_text`.
 */
const buttonText = (props: object, states?: States): Case => ({
  records: [Text, ButtonText],
  whole: { record: Button, part: '_text', props, states },
});

/**
 * The dark hover entry stands before the plain one on purpose of the test: it wins by its depth of
 * 2 against 1, although the order would favour green.
 */
const pressedRed: StyleRecord = {
  px: '$4',
  ':active': { bg: '$red600' },
  ':disabled': { opacity: 0.4 },
  _dark: { ':hover': { bg: '$blue600' } },
  ':hover': { bg: '$green600' },
};

// `p: '$1'` lies over the record's `px`, so all four sides become 4 and are joined into `padding:
// 4`. With `px: '$2'` in the same layer the narrower property is written last: left is 8, top is
// 4, and nothing is joined. The md scope holds at 768, while 767 falls back to base.
test.each<[string, Case, object]>([
  [
    'the text of an outline button has the colour of its action',
    buttonText({ variant: 'outline' }),
    { color: colors.primary600 },
  ],
  [
    'the text of a solid button is white, also when pressed',
    buttonText({}, { active: true }),
    { color: colors.textLight0 },
  ],
  [
    'a compound entry beats the axis value',
    { records: [Button], props: { variant: 'outline' } },
    { backgroundColor: 'transparent' },
  ],
  [
    'a link button has no padding at any size',
    { records: [Button], props: { variant: 'link', size: 'xl' } },
    { paddingLeft: 0, paddingRight: 0 },
  ],
  [
    'an axis value that the record does not list changes nothing',
    { records: [Button], props: { size: '6xl' } },
    { height: undefined },
  ],
  [
    'the most deeply nested state wins',
    { records: [records.CheckboxIndicator], states: { hover: true, checked: true, disabled: true } },
    { borderColor: colors.primary600, backgroundColor: colors.primary600, opacity: 0.4 },
  ],
  [
    'a scope holds from its width up',
    { records: [Box], props: { '$base-w': '$full', '$md-w': '50%' }, width: 768 },
    { width: '50%' },
  ],
  [
    'and not below',
    { records: [Box], props: { '$md-w': '50%', '$base-w': '$full' }, width: 767 },
    { width: '100%' },
  ],
  [
    'the scope of every width beats the plain property',
    { records: [Text], props: { '$base-fontSize': 14, fontSize: 16 } },
    { fontSize: 14 },
  ],
  [
    'in light mode a nested dark entry does not count',
    { records: [pressedRed], states: { hover: true } },
    { backgroundColor: colors.green600 },
  ],
  [
    'in dark mode it does',
    { records: [pressedRed], states: { hover: true }, mode: 'dark' },
    { backgroundColor: colors.blue600 },
  ],
  [
    'the instance beats every state of the record',
    { records: [pressedRed], props: { bg: '$white' }, states: { active: true, disabled: true } },
    { backgroundColor: '#FFFFFF', opacity: 0.4 },
  ],
  [
    'padding on all sides replaces that of two sides below it',
    { records: [pressedRed], props: { p: '$1' } },
    { padding: 4 },
  ],
  [
    'but not that of its own layer',
    { records: [Box], props: { px: '$2', p: '$1' } },
    { paddingTop: 4, paddingLeft: 8 },
  ],
  [
    'browsers draw a ring around the focus',
    { records: [records.Pressable], states: { focusVisible: true }, platform: 'web' },
    { outlineWidth: 2 },
  ],
  [
    'phones do not',
    { records: [records.Pressable], states: { focusVisible: true }, platform: 'android' },
    { outlineWidth: undefined },
  ],
  [
    'a part takes its size from the whole',
    { records: [Text, records.BadgeText], whole: { record: records.Badge, part: '_text' } },
    { fontSize: 12 },
  ],
  [
    'a weight is a font of its own',
    { records: [Text], props: { bold: true } },
    { fontFamily: 'InterBold', fontWeight: undefined },
  ],
  [
    'a heavy font does not get lighter',
    { records: [Text], props: { fontFamily: '$heading' } },
    { fontFamily: 'InterSemiBold' },
  ],
])('%s', (_, given, expected) => {
  const { style } = resolve(given);
  // Compares only the properties that the row names. An expected `undefined` therefore asserts
  // that the property is absent, and other properties may change without failing the row.
  expect(Object.fromEntries(Object.keys(expected).map(name => [name, style[name]]))).toEqual(expected);
});

test('an icon part is given its glyph size in pixels', () => {
  // BaseIcon comes first, so that the icon's own record lies over it.
  const icon = (record: StyleRecord, whole?: Case['whole']) =>
    resolve({ records: [BaseIcon, record], whole }).properties;
  expect(icon(records.AlertIcon)).toEqual({ size: 18 });
  // Here `xs` is the size of the button. The icon must end up with a number, because a size that
  // is still a name is not passed on.
  expect(icon(records.ButtonIcon, { record: Button, part: '_icon', props: { size: 'xs' } })).toEqual({
    size: 12,
  });
});
