import './pressKeys';
import { isFocusByKeyboard } from '@sellvane/platform/keyboardFocus';
import { type ReactNode, use } from 'react';
import { Pressable, type PressableProps, type PressableStateCallbackType } from 'react-native';
import { BreakpointContext, useColorMode } from './KitProvider';
import type { StyleRecord } from './record';
import type { States } from './resolveStyle';
import { lookOf, readInstance, sheetOf } from './styleCache';
import { type Role, type Styled, WholeContext } from './styled';

/** Browsers tell more than phones do. */
type Interaction = PressableStateCallbackType & { hovered?: boolean; focused?: boolean };

export type StyledPressableProps = Omit<Styled<typeof Pressable>, 'children' | 'style'> & {
  children?: ReactNode;
  style?: Exclude<PressableProps['style'], (...states: never[]) => unknown>;
};

/** Browsers centre the text of buttons. */
const plain: StyleRecord = { _web: { textAlign: 'inherit' } };

/** A pressable with the look of style records; presses, hovering and focus are states of that look. */
export function styledPressable(
  records: readonly StyleRecord[],
  { part, isWhole }: Role = {},
  defaults: PressableProps = {},
) {
  const sheet = sheetOf([plain, ...records]);

  return function StyledPressable({ children, ...props }: StyledPressableProps) {
    const mode = useColorMode();
    const whole = part ? use(WholeContext) : null;
    const { key, rest, isResponsive, states } = readInstance(props);
    const width = isResponsive ? use(BreakpointContext) : 0;
    const disabled = Boolean(states.disabled || rest.disabled);

    const lookIn = ({ pressed, hovered, focused }: Interaction) => {
      // An overlay gives its first row the focus; after a tap that row must not look chosen.
      const isFocusSeen = focused && isFocusByKeyboard();
      const now: States = {
        ...states,
        disabled,
        hover: hovered,
        active: pressed,
        focus: states.focus || isFocusSeen,
        focusVisible: isFocusSeen,
      };
      return lookOf(sheet, props, key, { mode, width, states: now, whole, part });
    };

    return (
      <Pressable
        {...defaults}
        {...(rest as PressableProps)}
        disabled={disabled}
        style={interaction => [lookIn(interaction).style, rest.style as StyledPressableProps['style']]}
      >
        {isWhole
          ? interaction => <WholeContext value={lookIn(interaction)}>{children}</WholeContext>
          : children}
      </Pressable>
    );
  };
}
