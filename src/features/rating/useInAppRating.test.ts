import { act } from '@testing-library/react-native';
import { Linking } from 'react-native';
import {
  getRatingPopupInfo,
  type RatingPopupInfo,
  saveRatingPopupInfo,
  STORAGE,
  storage,
} from '#/core/storage';
import { renderHookWithProviders } from '#test/renderWithProviders';
import { increaseMainCounter } from './ratingRecords';
import { afterAnswer, afterCheck, isPromptDue } from './ratingRules';
import { useInAppRating } from './useInAppRating';

jest.mock('#/core/client/claims', () => ({
  getUserDetails: async () => ({ user_data: { email: 'me@cars.ae' } }),
}));

/** Mondays of the second and the third week. */
const [MAY_2, MAY_3, JUNE_2, JUNE_3] = [
  new Date(2024, 4, 13),
  new Date(2024, 4, 20),
  new Date(2024, 5, 10),
  new Date(2024, 5, 17),
];
const fourChecks = { mainCounter: 10, currentWeek: 2, currentMonth: 5, timesAWeek: 4 };

test.each<[string, RatingPopupInfo, Date, boolean, boolean]>([
  ['nine starts, even when forced', { ...fourChecks, mainCounter: 9 }, MAY_2, true, false],
  ['the first check', { mainCounter: 10 }, MAY_2, false, false],
  ['the first check, forced', { mainCounter: 10 }, MAY_2, true, true],
  ['the fifth check', fourChecks, MAY_2, false, true],
  ['the fifth, a week later', fourChecks, MAY_3, false, true],
  ['the fifth, in the same week of the next month', fourChecks, JUNE_2, false, true],
  ['another week of another month counts anew', fourChecks, JUNE_3, false, false],
  ['answered this month', { ...fourChecks, onceAMonth: true }, MAY_3, true, false],
  ['answered last month', { ...fourChecks, onceAMonth: true }, JUNE_3, true, true],
])('%s', (_, record, now, force, isDue) => {
  expect(isPromptDue(afterCheck(record, now), force)).toBe(isDue);
});

test('an answer holds for its own month, also when the count began in the one before', () => {
  const answered = afterAnswer(afterCheck(fourChecks, JUNE_2), JUNE_2);
  expect(isPromptDue(afterCheck({ ...answered, mainCounter: 10 }, JUNE_3), true)).toBe(false);
});

test.each(['{"me@cars', 'null', '7'])('the stored text %s counts as empty', async text => {
  storage.set(STORAGE.RATING_POPUP_INFO_PAYLOAD, text);
  await increaseMainCounter();
  expect(getRatingPopupInfo()).toEqual({ 'me@cars.ae': { mainCounter: 1 } });
});

test('rating opens the store, closes the dialog though the store fails, and leaves other users alone', async () => {
  const openURL = jest.spyOn(Linking, 'openURL').mockRejectedValue(new Error('no store'));
  saveRatingPopupInfo({ 'me@cars.ae': { mainCounter: 10 }, 'you@cars.ae': fourChecks });
  const { result, store } = renderHookWithProviders(useInAppRating, { auth: { isLoggedIn: true } });

  await act(() => result.current.inAppRating(true));
  await act(async () => store.getState().dialogState.dialogActions[1]!.callback());

  expect(openURL).toHaveBeenCalledWith(expect.stringMatching(/^market:\/\/details\?id=/));
  expect(store.getState().dialogState.showDialog).toBe(false);
  expect(getRatingPopupInfo()).toMatchObject({
    'me@cars.ae': { mainCounter: 0, onceAMonth: true },
    'you@cars.ae': fourChecks,
  });
});
