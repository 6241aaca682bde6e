import { ConfigManager } from 'auction-app-module';
import { loggedOut } from '#/core/state/session';
import { type AgentAccount, getAgentType, getRequestAccountId } from '#/core/storage';
import { fakeMarketplace, signInDealer } from '#test/fakeMarketplace';
import { createStore, renderHookWithProviders } from '#test/renderWithProviders';
import {
  fetchDealerDetails,
  getUserAccounts,
  setAllEmpAccounts,
  setCurrentAccountAsync,
  setIsRentalAgent,
  updateAuthState,
  useAuctionSignIn,
  type UserAccountsInfo,
  useUserInfoAuctionProfile,
} from '.';
import { fetchAccount } from './accountsApi';

const INFORMATION = '/dealer/v2/get-user-informations/';

const account = (id: number, ...rights: string[]): AgentAccount => ({
  agent_user_id: id,
  agent_email: '',
  agent_name: '',
  is_auto_agent: true,
  permission_group_id: rights.map(codename => ({ codename })),
});

const answer = (accounts: UserAccountsInfo, total = 10) => ({
  agent_info: { live: { used: 1, total } },
  accounts,
});

let store: ReturnType<typeof createStore>;
const auth = () => store.getState().authState;
beforeEach(async () => {
  await signInDealer();
  store = createStore();
  store.dispatch(updateAuthState(true));
});

/** Fetches the dealer's details, answered with this. */
function details(status: number, body: unknown) {
  fakeMarketplace({ [INFORMATION]: call => call.answer(status, body) });
  return store.dispatch(fetchDealerDetails());
}

test('a refused request for the details leaves what is known', async () => {
  await details(200, answer({ is_rental_agent: true }));
  const known = auth();
  await details(500, { detail: 'Out of order' });
  expect(auth()).toEqual(known);
  expect(getAgentType()).toBe('rental');
});

test('a hibernated dealer keeps the profile and learns of the auction account, whatever it holds', async () => {
  const auction_profile = { id: 7, status: 'active', active_agreement_code: 'a#b' };
  await details(200, answer({ agent_profile_exists: true, auction_profile: null }));
  await details(403, { error_code: 40001, representative: { mobile: '+971501234567' }, auction_profile });
  expect(auth().userInfo?.info.accounts).toEqual({
    agent_profile_exists: true,
    auction_profile,
    auction_profile_status: false,
  });
  expect(auth().dealerInfoloader).toBe(false);
});

test('the empty record of a hibernated dealer who has no auction profile does not pass for one', async () => {
  await details(403, { error_code: 40001 });
  const { result } = renderHookWithProviders(useUserInfoAuctionProfile, { store });
  expect(result.current).toBeUndefined();
});

test('the former agency shows up neither with what was known nor with a late answer', async () => {
  const { calls } = fakeMarketplace();
  store.dispatch(setCurrentAccountAsync(account(1)));
  const request = store.dispatch(fetchDealerDetails());
  await settle();
  store.dispatch(setCurrentAccountAsync(account(2)));
  expect(getRequestAccountId()).toBe(2);
  const next = store.dispatch(fetchDealerDetails());
  calls[0]!.answer(200, answer({ is_rental_agent: true }, 1));
  await request;
  expect(auth()).toMatchObject({
    packageInfo: {},
    userInfo: null,
    agentType: 'sales',
    dealerInfoloader: true,
  });

  await settle();
  expect(calls[1]!.headers['SELECTED-AGENT-USER-ID']).toBe('2');
  calls[1]!.answer(200, answer({}, 2));
  await next;
  expect(auth()).toMatchObject({ packageInfo: { live: { total: 2 } }, dealerInfoloader: false });

  store.dispatch(setCurrentAccountAsync(account(3)));
  expect(auth()).toMatchObject({ packageInfo: {}, userInfo: null });
});

test('an agency that is chosen right after a start does not show what the one before has', async () => {
  store.dispatch(setCurrentAccountAsync(account(1)));
  store = createStore();
  store.dispatch(updateAuthState(true));
  await details(200, answer({}, 1));
  store.dispatch(setCurrentAccountAsync(account(1)));
  expect(auth().packageInfo).toEqual({ live: { used: 1, total: 1 } });
  store.dispatch(setCurrentAccountAsync(account(2)));
  expect(auth()).toMatchObject({ packageInfo: {}, userInfo: null });
});

const settle = () => new Promise(resolve => setTimeout(resolve, 20));

describe('rights', () => {
  test('a rental agent keeps its own with any account', async () => {
    await details(200, answer({ is_rental_agent: true }));
    store.dispatch(setIsRentalAgent(true));
    store.dispatch(setCurrentAccountAsync(account(1, 'a')));
    expect(auth().currentPermissions).toEqual(['*']);
  });

  test('whoever works for agencies has those of the chosen one, rental agency or not', async () => {
    store.dispatch(setCurrentAccountAsync(account(1, '*')));
    await details(200, answer({ is_rental_agent: true }));
    store.dispatch(setCurrentAccountAsync(account(2, 'a', 'b')));
    expect(auth().currentPermissions).toEqual(['a', 'b']);
    store.dispatch(setCurrentAccountAsync({ ...account(3), permission_group_id: undefined }));
    expect(auth().currentPermissions).toEqual([]);
  });
});

test('the next user of the phone finds nothing of the former one', async () => {
  await details(200, answer({ is_rental_agent: true }));
  store.dispatch(setAllEmpAccounts({ accountList: [account(1)], totalAccounts: 23 }));
  store.dispatch(loggedOut());
  store.dispatch(updateAuthState(true));
  expect(auth()).toEqual({ ...createStore().getState().authState, isLoggedIn: true });
});

test('a search changes the list of agencies, not their number', () => {
  store.dispatch(setAllEmpAccounts({ accountList: [account(1), account(2)], totalAccounts: 23 }));
  store.dispatch(setAllEmpAccounts({ accountList: [account(2)] }));
  store.dispatch(setAllEmpAccounts({ accountList: [], totalAccounts: 0 }));
  expect(auth()).toMatchObject({ empAssociatedAccounts: [], totalAccounts: 23 });
});

test('an agency is known again by its id, in whatever type that comes', async () => {
  const payload = [{ ...account(1), agent_user_id: '1' }];
  fakeMarketplace({ '/dealer/v2/accounts/?limit=20&offset=0': call => call.answer(200, { payload }) });
  await store.dispatch(getUserAccounts());
  expect(store.getState().userInfoState.accounts[0]?.agent_user_id).toBe(1);
});

test('an agency that has another name by now is found, also when it is the only one', async () => {
  const agency = { ...account(1), agent_name: 'Palm Gate' };
  fakeMarketplace({
    '/dealer/v2/accounts/?search_term=Old%20Gate&limit=20&offset=0': call =>
      call.answer(200, { payload: [] }),
    '/dealer/v2/accounts/?limit=20&offset=0': call => call.answer(200, { payload: [agency], total_size: 1 }),
  });
  expect(await fetchAccount({ ...agency, agent_name: 'Old Gate' })).toEqual(agency);
});

test.each([
  [403, { error_code: 40002 }, undefined, 'permissionsChanged'],
  [403, { detail: 'Not an employee' }, undefined, 'refused'],
  [404, 'Not found', undefined, 'refused'],
  [400, {}, undefined, 'refused'],
  [401, {}, 'refused', 'refused'],
  [500, 'Out of order', 'trouble', 'trouble'],
])(
  'whoever is refused the agencies (%i %j) works for none, unless one was chosen',
  async (status, body, failure, failureOfEmployee) => {
    fakeMarketplace({ '/dealer/v2/accounts/?limit=20&offset=0': call => call.answer(status, body) });
    const load = async () => {
      await store.dispatch(getUserAccounts());
      return store.getState().userInfoState;
    };
    expect(await load()).toMatchObject({ accounts: [], error: failure ? { kind: failure } : null });
    store.dispatch(setCurrentAccountAsync(account(1)));
    expect(await load()).toMatchObject({ accounts: [], error: { kind: failureOfEmployee } });
  },
);

test('a build without the token of the auctions keeps their entrance shut, and says where to bid', async () => {
  ConfigManager.configure({
    settings: { sellvane_dealer_app: 'true', gearloft_api_url_debug: 'https://auctions.example/' },
  });
  const { result } = renderHookWithProviders(useAuctionSignIn, { store });
  expect(await result.current()).toBe(false);
  expect(store.getState().toastState.toastMsg).toMatch(/on your phone/);
});
