/*
 * Renders the card with nothing but an IBAN configured, and checks its rows and its copy button.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { setStringAsync } from 'expo-clipboard';
import { renderInAuctions } from '../../../test/renderInAuctions';
import { ConfigManager } from '../../Config/ConfigManager';
import { BankCard } from './BankCard';

jest.mock('expo-clipboard', () => ({ setStringAsync: jest.fn(async () => true) }));

it('shows and copies the numbers that the build names, and invents no others', () => {
  ConfigManager.configure({ settings: { receiving_iban: 'AE00 1234' } });
  renderInAuctions(<BankCard />);
  expect(screen.queryByText(/Account Number|Swift/)).toBeNull();
  // These are the bank's name and the account's name, whose rows do not depend on the configured
  // numbers.
  expect(screen.getAllByText('Ask your account manager')).toHaveLength(2);
  // getByRole throws when there are two buttons, so this also proves that one row alone can be
  // copied.
  fireEvent.press(screen.getByRole('button'));
  expect(setStringAsync).toHaveBeenCalledWith('AE00 1234');
});
