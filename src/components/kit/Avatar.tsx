import { Text as PlainText, type TextProps, View as PlainView } from 'react-native';
import { NamedPicture } from './Image';
import * as records from './records';
import { styled } from './styled';

/** A round picture over the initials of its owner, which show until it is loaded. */
export const Avatar = styled(PlainView, [records.Avatar], { part: '_avatar', isWhole: true });
export const AvatarImage = styled(NamedPicture, [records.AvatarImage], { part: '_image' });
export const AvatarBadge = styled(PlainView, [records.AvatarBadge], { part: '_badge' });
export const AvatarGroup = styled(PlainView, [records.AvatarGroup], { isWhole: true });

/** Keeps Arabic letters from joining into a word. */
const APART = '\u200c';

interface InitialsProps extends Omit<TextProps, 'children'> {
  /** The full name. */
  children: string;
}

function Initials({ children, ...props }: InitialsProps) {
  const words = children.split(/\s+/).filter(Boolean);
  const letters = words.slice(0, 2).map(word => [...word][0]);
  return (
    <PlainText accessibilityLabel={children} numberOfLines={1} {...props}>
      {letters.join(APART)}
    </PlainText>
  );
}

export const AvatarFallbackText = styled(Initials, [records.Text, records.AvatarFallbackText], {
  part: '_text',
});
