/*
 * Shows a hint in an overlay, placed beside the element that it explains. Tooltip hands its
 * trigger a ref and handlers; opening first measures that element through useAnchor, and the
 * resulting position reaches the card through a context. The card reports its own layout back to
 * the same hook.
 */
import { Overlay } from '@sellvane/platform/overlay/Overlay';
import { useAnchor } from '@sellvane/platform/overlay/useAnchor';
import { createContext, type ReactElement, type ReactNode, type Ref, use, useId, useState } from 'react';
import { type LayoutChangeEvent, Text as PlainText, View as PlainView, type ViewProps } from 'react-native';
import { animatedPart } from './animatedPart';
import * as records from './records';
import { type Styled, styled } from './styled';

interface Placement {
  id: string;
  start: number;
  top: number;
  onLayout?: (event: LayoutChangeEvent) => void;
}

const PlacementContext = createContext<Placement>({ id: '', start: 0, top: 0 });

const Frame = styled(PlainView, [records.Tooltip]);

interface TriggerProps {
  ref: Ref<PlainView>;
  onHoverIn: () => void;
  onHoverOut: () => void;
  onFocus: () => void;
  onBlur: () => void;
  onLongPress: () => void;
  onPressOut: () => void;
  'aria-describedby'?: string;
}

export interface TooltipProps extends Omit<Styled<typeof PlainView>, 'children'> {
  /** Draws what the hint explains; the given properties go to its pressable. */
  trigger: (props: TriggerProps) => ReactElement;
  side?: 'above' | 'below';
  children: ReactNode;
}

/** A hint that shows under the pointer, with the focus, or while a finger rests on its trigger. */
export function Tooltip({ trigger, side = 'above', children, ...frame }: TooltipProps) {
  // Shared by the trigger's aria-describedby and the card's nativeID, which ties the hint to what
  // it explains.
  const id = useId();
  const [isOpen, setOpen] = useState(false);
  const { anchor, measure, onLayout, start, top } = useAnchor({ side, align: 'center' });
  // The hint opens from the callback of measure, so a trigger that does not pass on the ref leaves
  // nothing to measure.
  const open = () => measure(() => setOpen(true));
  // Hover, focus and touch share one flag, so the first of them to end closes the hint, even if
  // another still holds.
  const close = () => setOpen(false);

  return (
    <>
      {trigger({
        ref: anchor,
        onHoverIn: open,
        onHoverOut: close,
        onFocus: open,
        onBlur: close,
        onLongPress: open,
        onPressOut: close,
        'aria-describedby': isOpen ? id : undefined,
      })}
      <Overlay isOpen={isOpen} isHint leaving={150}>
        <PlacementContext value={{ id, start, top, onLayout }}>
          <Frame {...frame}>{children}</Frame>
        </PlacementContext>
      </Overlay>
    </>
  );
}

/**
 * The record serves twice: here for its motion, and in TooltipContent below for its look.
 */
const Card = animatedPart(records.TooltipContent);

function PlacedCard({ style, ...props }: ViewProps) {
  const { id, start, top, onLayout } = use(PlacementContext);
  // onLayout and the position come after the caller's props and style, because replacing either
  // would break the placement.
  return (
    <Card
      role="tooltip"
      nativeID={id}
      {...props}
      onLayout={onLayout}
      style={[style, { position: 'absolute', left: start, top }]}
    />
  );
}

export const TooltipContent = styled(PlacedCard, [records.TooltipContent], { isWhole: true });
export const TooltipText = styled(PlainText, [records.Text, records.TooltipText], { part: '_text' });
