import { getHeaderTitle, Header } from '@react-navigation/elements';
import type { NativeStackHeaderProps } from '@react-navigation/native-stack';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

/** As in browsers. Android's own shows no title in Arabic, and takes taps on the pictures of its buttons alone. */
export function AndroidHeader({ back, options, route }: NativeStackHeaderProps) {
  const { left, right } = useSafeAreaInsets();
  // Like the page, it keeps the wider of the two free on both sides.
  const side = Math.max(left, right);
  return (
    <Header
      {...options}
      back={back}
      title={getHeaderTitle(options, route.name)}
      headerLeftContainerStyle={[besideTitle, { marginStart: side, paddingStart: 16 }]}
      headerTitleContainerStyle={{ flexShrink: 1 }}
      headerRightContainerStyle={[besideTitle, { marginEnd: side, paddingEnd: 16 }]}
    />
  );
}

/** A long title gives way: a phone would squeeze the buttons instead. A side without one is as wide as the other. */
const besideTitle = { flexBasis: 'auto', minWidth: 40 } as const;
