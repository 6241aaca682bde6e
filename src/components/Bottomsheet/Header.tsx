import { type ReactNode, use } from 'react';
import { CloseButton } from '#/components/IconButtons';
import { Box, Heading, HStack, OverlayContext } from '#/components/kit';

export interface HeaderProps {
  title?: string;
  titleFontSize?: number;
  /** For owners that draw a close control of their own through `renderRight`. */
  hideClose?: boolean;
  /** Drawn at the trailing end. */
  renderRight?: () => ReactNode;
}

export function Header({ title, titleFontSize = 18, hideClose, renderRight }: HeaderProps) {
  const { close } = use(OverlayContext);
  return (
    <HStack alignItems="center" minH={48} ps="$4" pe="$1" borderBottomWidth="$1" borderColor="$grey50">
      <Heading flex={1} fontSize={titleFontSize} color="$grey1000" textAlign="left" numberOfLines={2}>
        {title}
      </Heading>
      {renderRight?.()}
      {hideClose ? <Box w="$3" /> : <CloseButton testID="bottomsheet-close-btn" onPress={close} />}
    </HStack>
  );
}
