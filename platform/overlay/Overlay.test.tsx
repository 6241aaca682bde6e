import {
  createNavigationContainerRef,
  NavigationContainer,
  type ParamListBase,
} from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { cloneElement, type ReactElement, useState } from 'react';
import { Text, type ViewProps } from 'react-native';
import { GROUND } from './layers';
import { Overlay } from './Overlay';
import { Toasts, toasts } from './toasts';

// As on an iPhone, where a window lies above every screen.
jest.mock('./Window', () => jest.requireActual('./Window.ios'));
jest.mock('react-native-screens', () => ({
  ...jest.requireActual('react-native-screens'),
  FullWindowOverlay: MockWindow,
}));

function MockWindow({ children }: { children: ReactElement<ViewProps> }) {
  return cloneElement(children, { testID: 'window' });
}

const unseen = { includeHiddenElements: true };
const Stack = createNativeStackNavigator();
const Next = () => null;

function Counter() {
  const [count, setCount] = useState(0);
  return <Text onPress={() => setCount(count + 1)}>{`Chosen: ${count}`}</Text>;
}

function Cars() {
  const [isAsking, setAsking] = useState(false);
  return (
    <>
      <Text onPress={() => setAsking(true)}>Ask</Text>
      <Overlay isOpen>
        <Counter />
      </Overlay>
      <Overlay isOpen={isAsking}>
        <Text>Are you sure?</Text>
      </Overlay>
    </>
  );
}

test('a sheet leaves with its screen, returns as it was, and none comes up over another one', async () => {
  const navigation = createNavigationContainerRef<ParamListBase>();
  await render(
    <NavigationContainer ref={navigation}>
      <Stack.Navigator>
        <Stack.Screen name="Cars" component={Cars} />
        <Stack.Screen name="Next" component={Next} />
      </Stack.Navigator>
      <Toasts layer={GROUND} />
    </NavigationContainer>,
  );
  await fireEvent.press(screen.getByText('Chosen: 0'));
  const ask = screen.getByText('Ask');

  await act(async () => navigation.navigate('Next'));
  await fireEvent.press(ask);
  await act(async () => void toasts.show({ text: 'Saved', render: () => <Text>Saved</Text> }));
  expect(screen.getByTestId('window', unseen)).toHaveStyle({ opacity: 0 });
  expect(screen.queryByText('Are you sure?', unseen)).toBeNull();
  expect(screen.getByText('Saved')).toBeVisible();

  await act(async () => navigation.goBack());
  expect(screen.getByText('Chosen: 1')).toBeVisible();
  expect(screen.getByText('Are you sure?')).toBeVisible();
});
