import { act, renderHook } from '@testing-library/react-native';
import { useSteadyRows } from './useSteadyRows';

const HEIGHT = 100;

/** A list that shows four rows at a time, each named by a letter. */
function show(first: string) {
  let rows = [...first];
  let offset = 0;
  /** Android does what it is told before it lays out the rows that come in the same frame. */
  let laidOut = rows.length;
  const list = {
    getFirstItemOffset: () => 0,
    getLayout: (index: number) => ({ y: index * HEIGHT }),
    getAbsoluteLastScrollOffset: () => offset,
    computeVisibleIndices: () => {
      const startIndex = Math.floor(offset / HEIGHT);
      return { startIndex, endIndex: Math.min(startIndex + 3, rows.length - 1) };
    },
    scrollToIndex: async ({ index = 0, viewOffset = 0 }) => scrollTo(index * HEIGHT + viewOffset),
    scrollToOffset: (to: { offset: number }) => scrollTo(to.offset),
  };
  const view = { current: list as never };
  const keyOf = (row: string) => row;
  const { result, rerender } = renderHook(() => useSteadyRows(view, rows, keyOf));
  const scrollTo = (to: number) => {
    offset = Math.min(to, (laidOut - 4) * HEIGHT);
    result.current.noteRows();
  };
  return {
    scrollTo,
    change(next: string) {
      rows = [...next];
      rerender({});
      requestAnimationFrame(() => (laidOut = rows.length));
      act(() => jest.advanceTimersByTime(40));
    },
    /** The rows in sight, from the upper edge of the list. */
    inSight: () =>
      rows
        .slice(Math.round(offset / HEIGHT))
        .slice(0, 4)
        .join(''),
  };
}

jest.useFakeTimers();

test.each([
  ['rows come above', ['XYabcdefghijkl'], 'defg'],
  ['more come above than there was room below', ['QRSTUVWXYabcdefghijkl'], 'defg'],
  ['one in sight goes, then the first', ['abcdfghijkl', 'abcfghijkl'], 'cfgh'],
  ['two in sight go one by one, then the first', ['abcdfghijkl', 'abcdghijkl', 'abcghijkl'], 'cghi'],
  ['the first has moved to the top', ['dabcefghijkl'], 'cefg'],
  ['the first has moved to the top, where others are new', ['dVWXYabcefghijkl'], 'cefg'],
])('what is in sight stays where it stands: %s', (_, changes, expected) => {
  const list = show('abcdefghijkl');
  list.scrollTo(3 * HEIGHT);
  changes.forEach(list.change);
  expect(list.inSight()).toBe(expected);
});

test('at what looks like its top a list shows what is new', () => {
  const list = show('abcdefghijkl');
  for (const offset of [250, 19]) list.scrollTo(offset);
  list.change('XYabcdefghijkl');
  expect(list.inSight()).toBe('XYab');
});
