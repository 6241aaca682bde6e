import { type ReactElement, type ReactNode, type Ref, use, useRef, useState } from 'react';
import { Text as PlainText, useWindowDimensions, type View as PlainView } from 'react-native';
import { isRTL } from '#/core/mirror';
import { backdrop } from './backdrop';
import { Overlay, OverlayContext } from './Overlay';
import { posed } from './posed';
import * as records from './records';
import { type Styled, styled } from './styled';
import { styledPressable, type StyledPressableProps } from './styledPressable';

interface TriggerProps {
  ref: Ref<PlainView>;
  onPress: () => void;
  'aria-expanded': boolean;
}

interface Place {
  start: number;
  top: number;
  height: number;
}

const GAP = 4;
const EDGE = 8;

const Cover = styled(backdrop(records.MenuBackdrop), [records.MenuBackdrop]);
const Card = styled(posed(records.Menu), [records.Menu]);

export interface MenuProps extends Omit<Styled<typeof PlainView>, 'children'> {
  /** Draws what opens the menu; the given properties go to its pressable. */
  trigger: (props: TriggerProps) => ReactElement;
  onOpen?: () => void;
  onClose?: () => void;
  /** `MenuItem`s. */
  children: ReactNode;
}

/** A card of choices under its trigger, or above it where there is no room below. */
export function Menu({ trigger, onOpen, onClose, children, ...card }: MenuProps) {
  const anchor = useRef<PlainView>(null);
  const window = useWindowDimensions();
  const [isOpen, setOpen] = useState(false);
  const [place, setPlace] = useState<Place>({ start: 0, top: 0, height: 0 });
  const [cardHeight, setCardHeight] = useState(0);

  const open = () =>
    anchor.current?.measureInWindow((x, y, width, height) => {
      setPlace({ start: isRTL ? window.width - x - width : x, top: y, height });
      setOpen(true);
      onOpen?.();
    });
  const close = () => {
    setOpen(false);
    onClose?.();
  };

  const below = place.top + place.height + GAP;
  const hasRoom = below + cardHeight <= window.height - EDGE;
  const top = hasRoom ? below : Math.max(EDGE, place.top - GAP - cardHeight);

  return (
    <>
      {trigger({ ref: anchor, onPress: isOpen ? close : open, 'aria-expanded': isOpen })}
      <Overlay isOpen={isOpen} onClose={close}>
        <Cover />
        <Card
          accessibilityRole="menu"
          position="absolute"
          left={place.start}
          top={top}
          {...card}
          onLayout={event => setCardHeight(event.nativeEvent.layout.height)}
        >
          {children}
        </Card>
      </Overlay>
    </>
  );
}

const Item = styledPressable([records.MenuItem], { isWhole: true }, { accessibilityRole: 'menuitem' });

export interface MenuItemProps extends StyledPressableProps {
  closeOnSelect?: boolean;
}

export function MenuItem({ closeOnSelect = true, onPress, ...props }: MenuItemProps) {
  const { close } = use(OverlayContext);
  return (
    <Item
      {...props}
      onPress={event => {
        onPress?.(event);
        if (closeOnSelect) close();
      }}
    />
  );
}

export const MenuLabel = styled(PlainText, [records.Text, records.MenuLabel], { part: '_other' });
