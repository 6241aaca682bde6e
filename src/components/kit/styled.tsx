import { type ComponentPropsWithRef, createContext, type ElementType, type ReactNode, use } from 'react';
import { BreakpointContext, useColorMode } from './KitProvider';
import type { AxisProps, KitProps } from './properties';
import type { StyleRecord } from './record';
import { type FlagProps, type KeptLook, lookOf, type Part, readInstance, sheetOf } from './styleCache';

/** The composite component around a part: it styles its parts and shares its states with them. */
export const WholeContext = createContext<KeptLook | null>(null);

export type Styled<Component extends ElementType> = Omit<
  ComponentPropsWithRef<Component>,
  keyof KitProps | keyof AxisProps
> &
  KitProps &
  AxisProps &
  FlagProps;

export interface Role {
  /** The name by which the enclosing component addresses it. */
  part?: Part;
  /** It has parts of its own. */
  isWhole?: boolean;
}

/** Gives a component of the toolkit the look of style records and the kit's style properties. */
export function styled<Component extends ElementType>(
  Component: Component,
  records: readonly StyleRecord[],
  { part, isWhole }: Role = {},
) {
  const sheet = sheetOf(records);
  const Toolkit = Component as ElementType;

  return function StyledComponent(props: Styled<Component>): ReactNode {
    const mode = useColorMode();
    const whole = part ? use(WholeContext) : null;
    const { key, rest, isResponsive, states } = readInstance(props);
    const width = isResponsive ? use(BreakpointContext) : 0;
    const look = lookOf(sheet, props, key, { mode, width, states, whole, part });
    const style = rest.style ? [look.style, rest.style] : look.style;
    const element = <Toolkit {...look.properties} {...rest} style={style} />;
    return isWhole ? <WholeContext value={look}>{element}</WholeContext> : element;
  };
}
