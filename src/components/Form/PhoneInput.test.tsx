import { fireEvent, screen } from '@testing-library/react-native';
import { renderWithProviders } from '#test/renderWithProviders';
import { PhoneInput } from './PhoneInput';

test.each(['+971 50 123 4567', '00971501234567', '0501234567', '٥٠١٢٣٤٥٦٧', '50123456789'])(
  'of "%s" the digits after the country code are kept',
  async text => {
    const onChangeText = jest.fn();
    renderWithProviders(
      <PhoneInput testID="number" countryCode="+971" maxLength={9} onChangeText={onChangeText} />,
    );
    await fireEvent.changeText(screen.getByTestId('number'), text);
    expect(onChangeText).toHaveBeenCalledWith('501234567');
  },
);
