import { act, screen } from '@testing-library/react-native';
import { fakeRealtime } from '../../../test/fakeRealtime';
import { renderInAuctions } from '../../../test/renderInAuctions';
import { NegotiationsTab } from './NegotiationsTab';

const cards = () => screen.queryAllByTestId(/^negotiation-card-/).map(({ props }) => props.testID);

test('the first negotiations come all at once, and stay while a new one is awaited', () => {
  const database = fakeRealtime();
  renderInAuctions(<NegotiationsTab setListingCount={() => {}} />);
  const enter = (...ids: number[]) =>
    act(() =>
      database.write(
        'users/4182/negotiation_auctions',
        Object.fromEntries(ids.map(id => [id + 90_000, { negotiation: { negotiation_id: id } }])),
      ),
    );
  const tell = (id: number) => act(() => database.write(`negotiations/${id}`, { id }));

  enter(1, 2);
  tell(1);
  expect(cards()).toEqual([]);
  tell(2);
  expect(cards()).toEqual(['negotiation-card-2', 'negotiation-card-1']);
  enter(1, 2, 3);
  expect(cards()).toHaveLength(2);
  tell(3);
  expect(cards()).toHaveLength(3);
});
