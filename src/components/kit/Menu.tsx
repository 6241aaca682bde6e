import { Overlay, OverlayContext } from '@sellvane/platform/overlay/Overlay';
import { type ReactElement, type ReactNode, use } from 'react';
import { Text as PlainText, type View as PlainView } from 'react-native';
import { animatedPart } from './animatedPart';
import { backdrop } from './backdrop';
import { choiceKeys } from './choiceKeys';
import * as records from './records';
import { type Styled, styled } from './styled';
import { styledPressable, type StyledPressableProps } from './styledPressable';
import { type OpenerProps, useOpener } from './useOpener';

const Cover = styled(backdrop(records.MenuBackdrop), [records.MenuBackdrop]);
const Card = styled(animatedPart(records.Menu), [records.Menu]);

export interface MenuProps extends Omit<Styled<typeof PlainView>, 'children'> {
  /** Draws what opens the menu; the given properties go to its pressable. */
  trigger: (props: OpenerProps) => ReactElement;
  onOpen?: () => void;
  onClose?: () => void;
  isAsWideAsTrigger?: boolean;
  /** `MenuItem`s. */
  children: ReactNode;
}

/** A card of choices under its trigger, or above it where there is no room below. */
export function Menu({ trigger, onOpen, onClose, isAsWideAsTrigger, children, ...card }: MenuProps) {
  const { isOpen, close, opener, onLayout, start, top, box } = useOpener({ onOpen, onClose });

  return (
    <>
      {trigger(opener)}
      <Overlay isOpen={isOpen} label={card.accessibilityLabel} onClose={close}>
        <Cover />
        <Card
          role="menu"
          position="absolute"
          left={start}
          top={top}
          {...(isAsWideAsTrigger && { w: box.width })}
          {...choiceKeys}
          {...card}
          onLayout={onLayout}
        >
          {children}
        </Card>
      </Overlay>
    </>
  );
}

const Item = styledPressable([records.MenuItem], { isWhole: true }, { role: 'menuitem' });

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
