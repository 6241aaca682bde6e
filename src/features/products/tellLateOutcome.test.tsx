/*
 * Renders a Toast next to the hook, reports two outcomes at once, and steps through time to see
 * that they take turns.
 */
import { act, screen } from '@testing-library/react-native';
import { createRef, useImperativeHandle } from 'react';
import { Toast } from '#/components/Toast';
import { renderWithProviders } from '#test/renderWithProviders';
import { succeeded, useOutcomeDialog } from './outcome';

jest.useFakeTimers();

test('late outcomes are read one after another', async () => {
  // Carries the hook's result out of the component, so that the test can call it.
  const hook = createRef<ReturnType<typeof useOutcomeDialog>>();
  function App() {
    const dialog = useOutcomeDialog();
    useImperativeHandle(hook, () => dialog);
    return <Toast />;
  }
  renderWithProviders(<App />);
  // Both come in one act, so the second arrives while the first still waits to be read.
  await act(async () => {
    hook.current!.tellLateOutcome(succeeded('Premium'));
    hook.current!.tellLateOutcome(succeeded('Featured'));
  });
  const shown = () => screen.queryAllByText(/./).map(({ props }) => props.children);
  expect(shown()).toEqual(['Premium']);
  // Premium is in sight at 3 seconds, Featured at 10, and nothing at 14.
  for (const text of ['Premium', 'Featured']) {
    await act(async () => jest.advanceTimersByTimeAsync(3000));
    expect(shown()).toEqual([text]);
    await act(async () => jest.advanceTimersByTimeAsync(4000));
  }
  expect(shown()).toEqual([]);
});
