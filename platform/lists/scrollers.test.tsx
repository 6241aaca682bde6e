import { render, screen } from '@testing-library/react-native';
import { StyleSheet, Text, type ViewStyle } from 'react-native';
import type { ReactTestRendererJSON } from 'react-test-renderer';
import { ScrollView } from './scrollers';

jest.unmock('react-native/Libraries/Components/ScrollView/ScrollView');
jest.mock('../device', () => ({ isIOS: true }));
jest.mock('../mirror', () => ({ isRTL: true }));

const lookOf = ({ props }: ReactTestRendererJSON): ViewStyle => StyleSheet.flatten(props.style);

test.each([
  ['with margins of its own', { style: { paddingHorizontal: 16 } }],
  ['with a column in its middle', { contentContainerStyle: { maxWidth: 560, alignSelf: 'center' } as const }],
  ['a short strip', { horizontal: true }],
])('on an Arabic iPhone content keeps its place where its scroller is wider: %s', (_, props) => {
  render(
    <ScrollView {...props}>
      <Text>دبي</Text>
    </ScrollView>,
  );
  const scroller = screen.toJSON() as ReactTestRendererJSON;
  const content = lookOf(scroller.children![0] as ReactTestRendererJSON);
  // The system takes it to the edge of a scroller that is itself mirrored.
  const isMirrored = lookOf(scroller).direction !== 'ltr';
  expect(isMirrored && !content.flexGrow).toBe(false);
  expect(isMirrored || content.direction === 'rtl').toBe(true);
});
