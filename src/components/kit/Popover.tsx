import { Overlay } from '@sellvane/platform/overlay/Overlay';
import { createContext, type ReactElement, type ReactNode, use } from 'react';
import { type LayoutChangeEvent, View as PlainView, type ViewProps } from 'react-native';
import { animatedPart } from './animatedPart';
import { backdrop } from './backdrop';
import { closeButton } from './closeButton';
import type { StyleRecord } from './record';
import * as records from './records';
import { type Styled, styled } from './styled';
import { type OpenerProps, useOpener } from './useOpener';

interface Placement {
  start: number;
  top: number;
  /** Where the arrow points from. */
  tip: { start: number; top: number };
  onLayout?: (event: LayoutChangeEvent) => void;
}

const PlacementContext = createContext<Placement>({ start: 0, top: 0, tip: { start: 0, top: 0 } });

const Frame = styled(PlainView, [records.Popover], { isWhole: true });

export interface PopoverProps extends Omit<Styled<typeof PlainView>, 'children'> {
  /** Draws what opens the popover; the given properties go to its pressable. */
  trigger: (props: OpenerProps) => ReactElement;
  side?: 'above' | 'below';
  onOpen?: () => void;
  onClose?: () => void;
  children: ReactNode;
}

/** A card with an arrow to what opened it. */
export function Popover({ trigger, side, onOpen, onClose, children, ...frame }: PopoverProps) {
  const { isOpen, close, opener, onLayout, box, card, ...place } = useOpener(
    { onOpen, onClose },
    { side, align: 'center', gap: 10 },
  );
  const tip = {
    start: box.start + box.width / 2,
    top: place.side === 'below' ? place.top : place.top + card.height,
  };

  return (
    <>
      {trigger(opener)}
      <Overlay isOpen={isOpen} label={frame.accessibilityLabel} onClose={close} leaving={100}>
        <PlacementContext value={{ start: place.start, top: place.top, tip, onLayout }}>
          <Frame {...frame}>{children}</Frame>
        </PlacementContext>
      </Overlay>
    </>
  );
}

export const PopoverBackdrop = styled(backdrop(records.PopoverBackdrop), [records.PopoverBackdrop]);

const fading: StyleRecord = {
  ...records.PopoverContent,
  ':initial': { opacity: 0 },
  ':animate': { opacity: 1 },
  ':exit': { opacity: 0 },
};
const Fading = animatedPart(fading);

function PlacedCard({ style, ...props }: ViewProps) {
  const { start, top, onLayout } = use(PlacementContext);
  return (
    <Fading {...props} onLayout={onLayout} style={[style, { position: 'absolute', left: start, top }]} />
  );
}
export const PopoverContent = styled(PlacedCard, [records.PopoverContent], { part: '_content' });

/** Half of its side, as the record draws it. */
const HALF = 7;

function Arrow({ style, ...props }: ViewProps) {
  const { tip } = use(PlacementContext);
  return (
    <Fading style={{ position: 'absolute', left: tip.start - HALF, top: tip.top - HALF }}>
      <PlainView {...props} style={[style, { position: 'relative', transform: [{ rotate: '45deg' }] }]} />
    </Fading>
  );
}
/** Stands beside the content, which clips what lies in it. */
export const PopoverArrow = styled(Arrow, [records.PopoverArrow]);

export const PopoverHeader = styled(PlainView, [records.PopoverHeader]);
export const PopoverBody = styled(PlainView, [records.PopoverBody]);
export const PopoverFooter = styled(PlainView, [records.PopoverFooter]);
export const PopoverCloseButton = closeButton(records.PopoverCloseButton);
