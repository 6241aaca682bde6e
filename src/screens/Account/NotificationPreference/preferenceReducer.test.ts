import { createNotificationDataPayload, type NotificationGroup } from '#/features/notifications/preferences';
import {
  initialState,
  type PreferenceAction,
  preferenceReducer,
  type PreferenceState,
} from './preferenceReducer';

const group = (id: number, slug: string, allowed: boolean, children?: NotificationGroup[]) =>
  ({ id, slug, allowed, children }) as NotificationGroup;
const groups = [group(1, 'a', true, [group(11, 'a1', false), group(12, 'a2', true)]), group(2, 'b', false)];

const loaded = (wasOn: boolean): PreferenceAction => ({ type: 'loaded', groups, wasOn });
const system = (isPermitted: boolean): PreferenceAction => ({ type: 'permissionChecked', isPermitted });
const toggle = (slug: string): PreferenceAction => ({ type: 'groupToggled', slug });
const master: PreferenceAction = { type: 'masterToggled' };
const closed: PreferenceAction = { type: 'sheetClosed' };

type Case = [what: string, PreferenceAction[], switchedOn: string, Partial<PreferenceState>];

test.each<Case>([
  [
    'a permission that is as it was sends nothing',
    [loaded(true), system(true)],
    'a a2',
    { isMasterOn: true, override: '' },
  ],
  [
    'a withdrawn one switches all off',
    [loaded(true), system(false)],
    'a a2',
    { isMasterOn: false, override: 'DISABLED' },
  ],
  [
    'a new one switches all on',
    [loaded(false), system(true)],
    'a a2',
    { isMasterOn: true, override: 'ENABLED' },
  ],
  [
    'without groups nothing is sent',
    [{ type: 'loaded', groups: null, wasOn: false }, system(true)],
    '',
    { isMasterOn: true, override: '' },
  ],
  [
    'a failed override is not repeated',
    [loaded(false), system(true), { type: 'saveFailed' }, system(true)],
    'a a2',
    { override: '' },
  ],
  [
    'a group takes its sub-groups along',
    [loaded(true), toggle('a'), toggle('a')],
    'a a1 a2',
    { changesMade: true },
  ],
  ['a sub-group leaves its group alone', [loaded(true), toggle('a2')], 'a', { changesMade: true }],
  [
    'the master switch only asks',
    [loaded(true), toggle('b'), master],
    '',
    { isSheetOpen: true, isMasterOn: false, changesMade: false, override: '' },
  ],
  [
    'a double tap on it asks the same',
    [loaded(true), master, master],
    '',
    { isSheetOpen: true, isMasterOn: false },
  ],
  [
    'the system does not move it under the sheet',
    [loaded(false), master, system(false)],
    'a a1 a2 b',
    { isMasterOn: true, override: '' },
  ],
  [
    'closing the sheet drops what was not saved',
    [loaded(true), toggle('b'), master, closed],
    'a a2',
    { isMasterOn: true, changesMade: false },
  ],
  [
    'a failed save keeps the changes',
    [loaded(true), toggle('b'), { type: 'saveFailed' }],
    'a a2 b',
    { changesMade: true },
  ],
  [
    'a saved one shows what was sent',
    [loaded(true), toggle('b'), { type: 'saved', groups, sent: { a: true, a2: true, b: true } }],
    'a a2',
    { changesMade: false },
  ],
  [
    'what was switched while it was being saved stays, and can be saved',
    [loaded(true), toggle('b'), { type: 'saved', groups, sent: { a: true, a2: true } }],
    'a a2 b',
    { changesMade: true },
  ],
])('%s', (_, actions, switchedOn, expected) => {
  const state = actions.reduce(preferenceReducer, initialState);
  const on = Object.keys(state.selectedNotification).filter(slug => state.selectedNotification[slug]);
  expect(on.join(' ')).toBe(switchedOn);
  expect(state).toMatchObject(expected);
});

test.each([
  ['', { a: true, a1: false, a2: true, b: false }, [1, 12], [11, 2]],
  ['', { a1: true }, [11], [1, 12, 2]],
  ['ENABLED', {}, [1, 11, 12, 2], []],
  ['DISABLED', { a: true }, [], [1, 11, 12, 2]],
] as const)('the override "%s" over %j enables %j and disables %j', (override, selection, on, off) => {
  expect(createNotificationDataPayload(override, selection, groups)).toMatchObject({
    enabledNotification: on,
    disabledNotification: off,
  });
});
