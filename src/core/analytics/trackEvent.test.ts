/*
 * Sends events with the analytics and crash-report services mocked, and looks at which calls reach
 * them. The claims and the dealer record go through the app's storage functions, where the sender
 * looks them up, so each case saves what it needs before it sends. Recorded calls and tokens are
 * cleared before each test.
 */
import { waitFor } from '@testing-library/react-native';
import { encode } from '#/core/base64';
import { logEvent } from '#/core/services/analyticsSdk';
import { writeCrashLog } from '#/core/services/crashReports';
import { removeTokens, saveDealerInfo, saveTokens } from '#/core/storage';
import { trackEvent } from '.';
import { sendTrackEvent } from './trackEvent';

jest.mock('#/core/services/analyticsSdk');
jest.mock('#/core/services/crashReports');
jest.mock('#/core/settings', () => ({
  ...jest.requireActual('#/core/settings'),
  NO_TRACKING_EMAILS: ['staff.example'],
}));

/**
 * Only the middle segment is ever decoded for claims; `h` and `s` merely fill the places around
 * it.
 */
const signIn = (claims: object) =>
  saveTokens({ refresh_token: 'r', access_token: `h.${encode(JSON.stringify(claims))}.s` });

const sent = () => jest.mocked(logEvent).mock.calls;

beforeEach(async () => {
  jest.clearAllMocks();
  removeTokens();
});

test.each([
  ['a dealer', { user_data: { email: 'sales@alnoor.example' } }, 1],
  ['the staff', { user_data: { email: 'sara@staff.example' } }, 0],
  ['the staff with an address of two ats', { user_data: { email: 'sara@staff.example@x' } }, 0],
  ['the staff in other letters', { user_data: { email: 'sara@Staff.example' } }, 1],
  ['a motors agent', { user_data: { email: 'sara@staff.example' }, flags: { is_motors_agent: true } }, 1],
  ['a user without an address', { user_data: {} }, 1],
])('events of %s are sent: %s', async (_, claims, times) => {
  await signIn(claims);
  await sendTrackEvent('log_in');
  expect(sent()).toHaveLength(times);
});

test('events carry the agency only when its id and name are known', async () => {
  await sendTrackEvent('log_in');
  saveDealerInfo({ agent: { id: 42 } });
  await sendTrackEvent('log_in');
  saveDealerInfo({ agent: { id: 42, name: 'Al Noor Cars' } });
  await sendTrackEvent('log_in');

  const common = { platform_type: 'dealer_app', platform_version: expect.any(String), language: 'en' };
  expect(sent()).toEqual([
    ['log_in', common],
    ['log_in', common],
    ['log_in', { ...common, agency_id: '42', agency_name: 'Al Noor Cars' }],
  ]);
});

test("a caller's parameter takes the place of a common one", async () => {
  await sendTrackEvent('change_language', { language: 'ar' });
  expect(sent()[0]?.[1]).toMatchObject({ language: 'ar' });
});

// The caller's name wins, then an entry for the event's key with `_ERROR` added, then the name
// that is sent.
test.each([
  ['its own name', 'EVENT_NAME_LOG_IN', undefined, 'EVENTS.EVENT_NAME_LOG_IN'],
  ['what is sent, where the reports have no name for it', 'EVENT_NAME_EXPORT_DATA', undefined, 'export_data'],
  ["the caller's name", 'EVENT_NAME_CHANGE_LANGUAGE', 'CHANGE_LANG_EXCEPTION', 'CHANGE_LANG_EXCEPTION'],
] as const)(
  'an event that is lost stops nobody and is reported under %s',
  async (_, event, failure, name) => {
    // `clearAllMocks` forgets calls but not this rejection, so a test added below would still meet
    // it.
    jest.mocked(logEvent).mockRejectedValue('offline');
    trackEvent(event, {}, failure);
    await waitFor(() => expect(writeCrashLog).toHaveBeenCalledWith(`${name} "offline"`));
  },
);
