import { fireEvent, screen } from '@testing-library/react-native';
import { fetchNext } from '#/core/client/fetchNext';
import { renderWithProviders } from '#test/renderWithProviders';
import { PerformanceLeaderboard } from './PerformanceLeaderboard';

jest.mock('#/core/client/fetchNext');

// A phone refuses what a browser lets pass, such as a number outside a text.
test('a phone draws figures with gaps in them, their chart and the picker', async () => {
  jest.mocked(fetchNext).mockImplementation(async address =>
    (await address).includes('leaderboard')
      ? { by_make: [{ make: 'land rover' }, { rank: 2 }, { rank: '22', make: 'BMW', leads: 0 }] }
      : {
          aggregations: [
            { date: '2024-05-14', views: 9999 },
            { clicks: 3 },
            { date: '2024-05-15', views: 1 },
          ],
          insights: [{ slug: 'other', name: 'Saves', value: 0 }, { slug: 'click_conversion' }],
        },
  );
  renderWithProviders(<PerformanceLeaderboard />);

  await screen.findByText('10.00K');
  expect(screen.getAllByTestId('performance-overview-insight')).toHaveLength(1);
  fireEvent(screen.getByTestId('performance-graph'), 'layout', { nativeEvent: { layout: { width: 328 } } });
  await screen.findByTestId('performance-chart');

  fireEvent.press(screen.getByText('Leads Breakdown'));
  expect(screen.getByTestId('leaderboard-table')).toHaveTextContent('RankMakeLeadsLand Rover022ndBMW0');

  fireEvent.press(screen.getByTestId('period-filter-btn'));
  expect(await screen.findByTestId('dates-save')).toBeEnabled();
});
