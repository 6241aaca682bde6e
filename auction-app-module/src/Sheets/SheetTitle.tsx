import { OverlayContext } from '@sellvane/platform/overlay/Overlay';
import { use } from 'react';
import type { TextProps } from 'react-native';
import { CustomFontTextView } from '../Widgets/CustomFontTextView';

/** What a sheet is about. It also names the sheet for screen readers, so each sheet has one with a text. */
export function SheetTitle({ children, style }: Pick<TextProps, 'style' | 'children'>) {
  const { titleId } = use(OverlayContext);
  return (
    <CustomFontTextView nativeID={children ? titleId : undefined} style={style}>
      {children}
    </CustomFontTextView>
  );
}
