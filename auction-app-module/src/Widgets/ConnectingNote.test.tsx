import { act, screen } from '@testing-library/react-native';
import { renderInAuctions } from '../../test/renderInAuctions';
import * as line from '../Realtime/line';
import { ConnectingNote } from './ConnectingNote';

test('only a longer break of the line is told, and only until it is over', () => {
  jest.useFakeTimers();
  const state = jest.spyOn(line, 'useLineState').mockReturnValue('behind');
  const { rerender } = renderInAuctions(<ConnectingNote />);
  const pass = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds));
  pass(1000);
  expect(screen.queryByText('Connecting…')).toBeNull();
  pass(1000);
  screen.getByText('Connecting…');

  state.mockReturnValue('upToDate');
  rerender(<ConnectingNote />);
  expect(screen.queryByText('Connecting…')).toBeNull();
  jest.useRealTimers();
});
