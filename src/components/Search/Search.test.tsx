import { act, fireEvent, screen } from '@testing-library/react-native';
import { renderWithProviders } from '#test/renderWithProviders';
import { Search } from '.';

test('a busy phone, which draws only after the Enter key, searches for all that was typed', () => {
  const onChange = jest.fn();
  renderWithProviders(<Search onChange={onChange} />);
  const field = screen.getByTestId('header-search');
  act(() => {
    fireEvent.changeText(field, 'Patrol ');
    fireEvent(field, 'submitEditing', { nativeEvent: { text: 'Patrol ' } });
  });
  expect(onChange.mock.calls).toEqual([['Patrol']]);
});
