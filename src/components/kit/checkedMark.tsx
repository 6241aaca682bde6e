import { type ElementType, use } from 'react';
import { iconPart } from './glyph';
import type { StyleRecord } from './record';
import { WholeContext } from './styled';

/** The tick or dot that shows while its control is checked. */
export function checkedMark(record: StyleRecord, picture: ElementType) {
  const Mark = iconPart(record, { part: '_icon' });
  return function CheckedMark(props: Parameters<typeof Mark>[0]) {
    const isChecked = use(WholeContext)?.states.checked;
    return isChecked ? <Mark as={picture} {...props} /> : null;
  };
}
