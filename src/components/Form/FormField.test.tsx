import { renderWithProviders } from '#test/renderWithProviders';
import { spoken } from '#test/spoken';
import { TextField } from './TextField';

test('Android says what is wrong with a field as soon as that shows', () => {
  const { rerender } = renderWithProviders(<TextField label="Name" />);
  expect(spoken()).toEqual([]);
  rerender(<TextField label="Name" error="Enter a name" />);
  expect(spoken()).toEqual(['Enter a name']);
});
