import { PIECE_END, PIECE_START } from '@sellvane/platform/mirror/directed';
import { Text, type TextProps } from '#/components/kit';

/** Figures and the slash between them. It is one text: as texts of their own they would change places in Arabic. */
export const Fraction = ({ children, ...text }: TextProps) => (
  <Text {...text}>
    {PIECE_START}
    {children}
    {PIECE_END}
  </Text>
);
