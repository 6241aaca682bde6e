import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useEffect } from 'react';
import { Text } from 'react-native';
import { newStarts } from '../navigation/newStarts';
import { PagedListView } from './PagedListView';
import { usePagedList } from './usePagedList';

// The list measures itself once more a moment after it was drawn.
jest.useFakeTimers();

const PAGE = 10;
const ROW_HEIGHT = 100;

/** A list of 50 cars whose prices the test can change. */
function showCars() {
  const answers = {
    price: 'old price',
    asked: [] as number[],
    isReady: Promise.resolve(),
    sell: (_id: number) => {},
  };
  const source = {
    keyOf: ({ id }: { id: number }) => id,
    fetchPage: async (_query: null, start = 0) => {
      answers.asked.push(start);
      await answers.isReady;
      const rows = Array.from({ length: PAGE }, (_, index) => ({ id: start + index, price: answers.price }));
      return { rows, next: start + PAGE < 50 ? start + PAGE : undefined };
    },
  };
  function Cars({ visit = 1 }) {
    const { changeRows, ...list } = usePagedList(source, null);
    useEffect(() => {
      answers.sell = sold => changeRows(rows => rows.filter(({ id }) => id !== sold));
    });
    return (
      <PagedListView
        key={visit}
        {...list}
        testID="list"
        renderItem={({ item }) => <Text>{`${item.id}: ${item.price}`}</Text>}
        empty={null}
        loader={<Text>Loading</Text>}
        moreLoader={<Text>Loading</Text>}
        renderFailure={() => null}
        tintColor="red"
      />
    );
  }
  const { rerender } = render(<Cars />);
  return Object.assign(answers, { showAnew: () => rerender(<Cars visit={2} />) });
}

const settle = () => act(async () => jest.advanceTimersByTimeAsync(500));

async function scrollTo(row: number) {
  fireEvent.scroll(screen.getByTestId('list'), {
    nativeEvent: {
      contentOffset: { x: 0, y: row * ROW_HEIGHT },
      contentSize: { width: 400, height: 50 * ROW_HEIGHT },
      layoutMeasurement: { width: 400, height: 900 },
    },
  });
  await settle();
}

test('after a long absence a list renews what is in sight, and the rest once it comes into sight', async () => {
  const cars = showCars();
  await settle();
  for (const row of [5, 15, 25, 35]) await scrollTo(row);
  expect(cars.asked).toEqual([0, 10, 20, 30, 40]);

  Object.assign(cars, { price: 'new price', asked: [] });
  newStarts.expectWorkElsewhere();
  newStarts.leave();
  await act(async () => newStarts.comeBack());
  await settle();
  expect(cars.asked).toEqual([30, 40]);
  screen.getByText('35: new price');

  await scrollTo(12);
  screen.getByText('12: new price');

  // As when its screen is opened again, and finds the rows of the last visit: it begins at the top.
  cars.showAnew();
  await settle();
  screen.getByText('0: new price');
});

test.each([0, 14])('a refresh that begins at row %i takes nothing away that is in sight', async start => {
  const cars = showCars();
  await settle();
  for (const row of [5, 15, start]) await scrollTo(row);

  const holdAnswers = () => {
    let answer = () => {};
    cars.isReady = new Promise(resolve => (answer = resolve));
    return answer;
  };
  Object.assign(cars, { price: 'new price', asked: [] });
  const answerFirst = holdAnswers();
  act(() => void screen.getByTestId('list').props.refreshControl.props.onRefresh());
  if (start < 14) await scrollTo(14);
  const answerRest = holdAnswers();
  answerFirst();
  await settle();
  screen.getByText('14: old price');
  answerRest();
  await settle();
  screen.getByText('14: new price');
  expect(cars.asked).toEqual([0, 10, 20]);
});

test.each([
  ['all, when the topmost in sight has gone and those above come down', 14, 0],
  ['those behind it, when another has gone', 16, 16],
])('rows that have just come to stand elsewhere take no tap: %s', async (_, gone, firstShielded) => {
  const cars = showCars();
  await settle();
  for (const row of [5, 15, 14]) await scrollTo(row);
  act(() => cars.sell(gone));
  const moved = screen.getAllByText(/price/).filter(({ props }) => parseInt(props.children) >= firstShielded);
  expect(screen.getAllByTestId('finger-guard')).toHaveLength(moved.length);
  await settle();
  expect(screen.queryByTestId('finger-guard')).toBeNull();
});
