/*
 * Walks one new user through the whole of onboarding: registering, becoming a dealer, uploading
 * documents, signing the auction agreement and paying a deposit. It is a single test because each
 * step needs the state that the one before left in the sandbox.
 */
import { PDFDocument } from 'pdf-lib';
import { formOf, openSandbox } from '../testClient';

let sandbox: Awaited<ReturnType<typeof openSandbox>>;
beforeAll(async () => (sandbox = await openSandbox()));
afterAll(() => sandbox.close());

test('a new user becomes a dealer under review, and a bidder whose deposit is paid', async () => {
  const email = 'omar@example.com';
  const account = { first_name: 'Omar Al Farsi', email, password: 'sandbox' };
  expect(await sandbox.read('/users/apps/register/', { json: account })).toHaveProperty('user');
  // The same account again is refused because its address is taken by now.
  expect(await sandbox.read('/users/apps/register/', { json: account })).not.toHaveProperty('user');

  const { access, temporary } = await sandbox.signIn(email);
  const call = sandbox.as(access!);
  // Asks afresh each time, so that every check sees the state after the latest step.
  const accounts = async () => (await call('/dealer/v2/get-user-informations/')).accounts;
  expect(await accounts()).toMatchObject({ agent_profile_exists: false, auto_agent: null });

  const business = {
    name_en: 'Farsi Cars',
    phone_number: '+971501234567',
    agent_type: 'D',
    number_of_cars: '30+',
  };
  await call('/dealer/v1/create-autoagent/', { json: business });
  // Sent too early on purpose: with documents still missing, the application must be refused.
  expect(await call('/dealer/v1/move-to-autoagent/')).toHaveProperty('errors');
  const { remaining } = (await accounts()).auto_agent.document_status;
  // The codes come from the answer and not from a fixed list, so the test uploads whatever this
  // type of agent still owes. For type D that is TL, EF and EB.
  for (const code of remaining) {
    const document = new File(['scan'], `${code}.png`, { type: 'image/png' });
    await call('/dealer/v1/attach-document/', { form: formOf({ document_type: code, document }) });
  }
  await call('/dealer/v1/move-to-autoagent/');
  expect((await accounts()).auto_agent).toMatchObject({
    name: 'Farsi Cars',
    status: 'verification_pending',
    document_status: { uploaded: { EF: { status: 'uploaded' } }, remaining: [] },
  });

  await call('/dealer/v1/auction_profile/', { method: 'POST' });
  const { agreement_id, document_url } = await call('/dealer/v1/get-latest-agreement/');
  const agreement = await (await sandbox.ask(document_url)).arrayBuffer();
  expect((await PDFDocument.load(agreement)).getPageCount()).toBe(2);
  // The downloaded agreement is sent back unchanged as the signed one. Its type must be
  // application/pdf, or signing is refused.
  const signed = new File([agreement], `${agreement_id}.pdf`, { type: 'application/pdf' });
  expect(
    await call('/dealer/v1/agreement/sign/', { form: formOf({ agreement_id, signed_agreement: signed }) }),
  ).toEqual({ auction_profile_status: 'payment_pending' });
  const [{ document }] = await call('/dealer/v1/get-user-documents/');
  // The held document must be the very bytes uploaded, not a newly made agreement.
  expect(await (await sandbox.ask(document)).arrayBuffer()).toEqual(agreement);

  const { id } = (await accounts()).auction_profile;
  // Takes the second deposit package; the checkout page below must then show its name and price.
  const [, silver] = await call('/dealer/v1/auction_profile/get_auction_deposits/');
  await call(`/dealer/v1/auction_profile/${id}/`, {
    method: 'PUT',
    json: { deposit_package: silver.product_id },
  });
  // The checkout is a page and not a call, so it gets the temporary token in its address instead
  // of the access token in a header.
  const checkout = `/en/motors/api/auction-checkout/?auction_profile_id=${id}&token=${temporary}`;
  expect(await (await sandbox.ask(checkout)).text()).toContain('Silver: AED 10,000');
  const paid = await sandbox.ask(checkout, { form: formOf({ outcome: 'success' }) });
  expect(paid.headers.get('location')).toContain('/payment/success/');
  // Paying does not make the bidder active: the profile waits for verification.
  expect((await accounts()).auction_profile.status).toBe('verification_pending');
});
