import { useState, type ReactElement } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';
import { ShowMoreLink } from './ShowMoreLink';

const LIMIT = 6;

/** The first six of its children, and a link to the others. */
export function FirstSix({ style, children }: { style: StyleProp<ViewStyle>; children: ReactElement[] }) {
  const [showMore, setShowMore] = useState(false);
  return (
    <>
      <View style={style}>{showMore ? children : children.slice(0, LIMIT)}</View>
      {children.length > LIMIT && <ShowMoreLink showMore={showMore} setShowMore={setShowMore} />}
    </>
  );
}
