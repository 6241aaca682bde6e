import { act } from '@testing-library/react-native';
import { renewSessionMark, saveTokens } from '#/core/storage';
import { useSignAuctionAgreementMutation } from '#/features/auctionAccount/agreement';
import { useCreateAuctionProfileMutation } from '#/features/auctionAccount/deposits';
import { useStartAutoAgentWorkflowMutation, useUploadDocumentMutation } from '#/features/documents';
import {
  addEmployeeApi,
  deleteEmployeeApi,
  updateEmployeeApi,
  useEmployeeMutation,
} from '#/features/employees';
import { useDeleteAccountMutation } from '#/features/session/accountDeletion';
import { useCreateAutoAgentMutation } from '#/screens/Registration/SetupAccount/useCreateAutoAgentMutation';
import { type FakeCall, fakeMarketplace, signInDealer, tokenOf } from '#test/fakeMarketplace';
import { renderHookWithProviders } from '#test/renderWithProviders';

type Answer = readonly [status: number, body: unknown];

const BUSINESS = {
  name_en: 'Palm Gate',
  phone_number: '+971501234567',
  agent_type: 'D',
  number_of_cars: '10',
};
const SARA = { employee: 'sara@example.com', role: 'Sales', group: 2 };
const signed = { active_agreement_code: 'A2', latest_auction_agreement_version: 'A2' };

const inDetails = (accounts: object) => [200, { accounts }] as const;

interface Case {
  /** The change, ready to be sent. */
  use: (options: { onSuccess: () => void }) => () => Promise<void>;
  /** What the back end says when it was done, and when it was not. */
  done: Answer;
  notDone: Answer;
}

const cases: Record<string, Case> = {
  'registering for the auctions': {
    use: options => useCreateAuctionProfileMutation(options)[0],
    done: inDetails({ auction_profile: { id: 7 } }),
    notDone: inDetails({ auction_profile: {} }),
  },
  'signing the agreement': {
    use: options => useSignAuctionAgreementMutation<void>(async () => new FormData(), options)[0],
    done: inDetails({ auction_profile: { id: 7, ...signed } }),
    notDone: inDetails({ auction_profile: { id: 7, ...signed, active_agreement_code: 'A1' } }),
  },
  'opening a dealer profile': {
    use: options => {
      const [create] = useCreateAutoAgentMutation(options);
      return () => create(BUSINESS);
    },
    // The back end writes the number in its own way.
    done: inDetails({ agent_profile_exists: true, auto_agent: { ...BUSINESS, phone_number: '0501234567' } }),
    notDone: inDetails({ agent_profile_exists: false, auto_agent: null }),
  },
  'uploading a document': {
    use: options => {
      const [upload] = useUploadDocumentMutation(options);
      return () => upload({ documentType: 'TL', file: { uri: 'file:///license.jpg', name: 'license.jpg' } });
    },
    done: inDetails({ auto_agent: { document_status: { remaining: ['EB'] } } }),
    notDone: inDetails({ auto_agent: { document_status: { remaining: ['EB', 'TL'] } } }),
  },
  'sending the application': {
    use: options => useStartAutoAgentWorkflowMutation(options)[0],
    done: inDetails({ auto_agent: { status: 'verification_pending' } }),
    notDone: inDetails({ auto_agent: { status: 'inactive' } }),
  },
  'deleting the account': {
    use: options => useDeleteAccountMutation(options)[0],
    done: [401, { detail: 'Authentication credentials were not provided.' }],
    notDone: inDetails({}),
  },
  'adding a user': {
    use: options => {
      const [add] = useEmployeeMutation(addEmployeeApi, options);
      return () => add(SARA);
    },
    // The back end writes addresses in its own way.
    done: [200, [{ id: 4, ...SARA, employee: 'Sara@Example.com' }]],
    notDone: [200, [{ id: 4, ...SARA, group: 3 }]],
  },
  'changing a user': {
    use: options => {
      const [change] = useEmployeeMutation(updateEmployeeApi, options);
      return () => change({ id: 4, ...SARA });
    },
    done: [200, [{ id: 4, ...SARA }]],
    notDone: [
      200,
      [
        { id: 4, ...SARA, role: 'Driver' },
        { id: 5, ...SARA },
      ],
    ],
  },
  'deleting a user': {
    use: options => {
      const [remove] = useEmployeeMutation(deleteEmployeeApi, options);
      return () => remove(4);
    },
    done: [200, []],
    notDone: [200, [{ id: 4, ...SARA }]],
  },
};

const LOOKS = /get-user-informations|employee_list/;

test.each(Object.entries(cases))('%s without an answer', async (_, { use, done, notDone }) => {
  const sessionEnds: Answer = [401, { status: 'token expired' }];
  for (const answer of [done, notDone, sessionEnds]) {
    await signInDealer();
    const reply = (call: FakeCall) => {
      if (/refresh_token|login/.test(call.path)) call.answer(401, {});
      else if (LOOKS.test(call.path)) call.answer(...answer);
      else call.drop();
    };
    fakeMarketplace(new Proxy({}, { get: () => reply }));
    const onSuccess = jest.fn();
    const { result, store } = renderHookWithProviders(() => use({ onSuccess }));
    await act(() => result.current());
    const isDone = answer === done;
    expect(onSuccess).toHaveBeenCalledTimes(isDone ? 1 : 0);
    expect(store.getState().toastState.toastMsg.startsWith('No answer yet')).toBe(!isDone);
  }
});

test.each(Object.entries(cases))(
  '%s, and the line stays away: it is found a moment later',
  async (_, { use, done }) => {
    jest.useFakeTimers();
    await signInDealer();
    let isLineDown = true;
    const reply = (call: FakeCall) => {
      if (isLineDown || !LOOKS.test(call.path)) call.drop();
      else call.answer(...done);
    };
    fakeMarketplace(new Proxy({}, { get: () => reply }));
    const onSuccess = jest.fn();
    const { result } = renderHookWithProviders(() => use({ onSuccess }));
    await act(async () => {
      void result.current();
      await jest.advanceTimersByTimeAsync(1500);
      isLineDown = false;
      await jest.advanceTimersByTimeAsync(1500);
    });
    expect(onSuccess).toHaveBeenCalledTimes(1);
  },
);

test('an agreement is not signed for whoever has signed in while it was being prepared', async () => {
  await signInDealer();
  const { paths } = fakeMarketplace();
  let finish = (_: FormData) => {};
  const prepare = () => new Promise<FormData>(resolve => (finish = resolve));
  const { result } = renderHookWithProviders(() => useSignAuctionAgreementMutation<void>(prepare, {}));
  let signing: Promise<void> | undefined;
  await act(async () => void (signing = result.current[0]()));
  renewSessionMark();
  saveTokens({ access_token: tokenOf({ user_data: { user_id: 999 } }), refresh_token: 'next' });
  await act(async () => finish(new FormData()));
  await signing;
  expect(paths()).toEqual([]);
});
