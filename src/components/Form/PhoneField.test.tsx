import { fireEvent, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { renderWithProviders } from '#test/renderWithProviders';
import { PhoneField } from './PhoneField';
import { TextField } from './TextField';

jest.mock('@sellvane/platform/mirror', () => ({ isRTL: true }));

test.each(['+971 50 123 4567', '00971501234567', '0501234567', '٥٠١٢٣٤٥٦٧', '50123456789'])(
  'of "%s" the digits after the country code are kept',
  async text => {
    const onChangeText = jest.fn();
    renderWithProviders(
      <PhoneField placeholder="number" countryCode="+971" maxLength={9} onChangeText={onChangeText} />,
    );
    await fireEvent.changeText(screen.getByPlaceholderText('number'), text);
    expect(onChangeText).toHaveBeenCalledWith('501234567');
  },
);

test('in Arabic a number begins on the left, and any other text on the right, whatever language the phone speaks', () => {
  renderWithProviders(
    <>
      <PhoneField placeholder="number" countryCode="+971" maxLength={9} />
      <TextField placeholder="name" />
    </>,
  );
  const sideOf = (id: string) => StyleSheet.flatten(screen.getByPlaceholderText(id).props.style).textAlign;
  expect(['number', 'name'].map(sideOf)).toEqual(['left', 'right']);
});
