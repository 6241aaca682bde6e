import { render, screen, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';

// Phones run the package's sources, and Jest would take what was built from them.
const { Screen } = jest.requireActual<typeof import('react-native-screens')>('react-native-screens/src');

const tab = (isOpen: boolean) => (
  <Screen freezeOnBlur shouldFreeze={!isOpen} activityState={isOpen ? 2 : 0}>
    <Text>Leads</Text>
  </Screen>
);

test('a tab that is left again at once tells the phone so before it is frozen', async () => {
  render(tab(true));
  screen.rerender(tab(false));
  await waitFor(() => expect(screen.toJSON()).toBeNull());

  screen.rerender(tab(true));
  screen.rerender(tab(false));
  expect(screen.toJSON()).toHaveProperty('props.activityState', 0);
  await waitFor(() => expect(screen.toJSON()).toBeNull());
});
