/*
 * Drives the app through a dealer's application in a real browser: account kind, profile form,
 * documents, request, decision. The helpers fill one screen each and rely on the screen before
 * having been passed, so their order is the order of the journey. Between steps the journeys set
 * faults or change the account in the sandbox through `control`. Afterwards they read with
 * `requests` what the back end received, which proves what was sent, how often and with what
 * answer.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Page } from 'playwright-core';
import { byId, type SeenRequest, useApp } from './support/app';
import { fileOfSize } from './support/fileOfSize';
import { pick as choose } from './support/pickers';
import { readToast } from './support/waiting';

/**
 * This call also registers the hooks that start the sandbox and the browser, so it has to run
 * while the module loads, not inside a test.
 */
const { open, control, requests, origin, whileUnanswered } = useApp({
  // A camera that sees a test picture.
  browserArgs: ['--use-fake-device-for-media-stream'],
});

/**
 * These serve both to set faults and to look up requests. `requests` compares them with the
 * beginning of a path, so a query behind them does no harm.
 */
const PROFILE = '/dealer/v1/create-autoagent/';
const UPLOADS = '/dealer/v1/attach-document/';
const APPLICATION = '/dealer/v1/move-to-autoagent/';
const DETAILS = '/dealer/v2/get-user-informations/';
/**
 * Counted in 1024s: the five megabytes used below are 5242880 bytes, not 5000000.
 */
const MEGABYTE = 1024 * 1024;

/** A picture of one pixel, made as large as asked. */
const scan = (name: string, size = 0) => ({
  name,
  mimeType: 'image/jpeg',
  buffer: Buffer.concat([
    Buffer.from(
      'iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mNk+M9QDwADhgGAWjR9awAAAABJRU5ErkJggg==',
      'base64',
    ),
    Buffer.alloc(Math.max(size - 70, 0)),
  ]),
});

/**
 * Hides the browser's global `File` within this module. Here it is the plain name, type and buffer
 * that Playwright's `setFiles` takes.
 */
type File = ReturnType<typeof scan>;

/**
 * Expects the account selection to be in front, and leaves it to the caller to wait for the screen
 * that follows.
 */
async function chooseKind(page: Page, kind: 'dealer_account' | 'auction_account') {
  await byId(page, `select-account-${kind}`).click();
  // Impatient as dealers are: one tap counts.
  await byId(page, 'select-account-btn').dblclick();
}

/**
 * Fills the form with valid values but does not send it, so that a journey can prepare the back
 * end first. The type comes before the number of cars because the ranges on offer depend on it.
 */
async function fillProfile(page: Page) {
  await byId(page, 'setup-account-name').locator('input').fill('Omar');
  await byId(page, 'setup-account-number').locator('input').fill('501234567');
  await choose(page, 'setup-account-type', 'Dealer');
  await choose(page, 'setup-account-cars', '30+');
  await byId(page, 'setup-account-consent').click();
}

/** Picks a file in the sheet that the screen shows. */
async function pick(page: Page, from: 'library' | 'document', file: File | string) {
  // The wait starts before the click and is awaited after it. Begun later, it could miss a chooser
  // that opens at once.
  const chooser = page.waitForEvent('filechooser');
  await byId(page, `image-picker-${from}`).click();
  await (await chooser).setFiles(file);
}

/**
 * Waits for the title first, because the screens of all documents share the same buttons: without
 * it the file could go to the document before.
 */
async function handIn(page: Page, title: string, file: File) {
  await page.getByText(title, { exact: true }).waitFor();
  await byId(page, 'document-pick').click();
  await pick(page, 'library', file);
  await byId(page, 'document-continue').click();
}

/**
 * Reduces uploads to what the journeys compare. The sandbox describes the file inside `document`
 * by name, type and size, and an upload without a body would throw here.
 */
const files = (seen: SeenRequest[]) =>
  seen.map(({ body }) => {
    const { name, type, size } = body!.document as { name: string; type: string; size: number };
    return { code: body!.document_type, name, type, size };
  });

test('a new dealer applies with photo, picture and PDF, waits for the review and learns of the decision', async () => {
  const email = 'new@sandbox.example';
  const page = await open({ as: email, context: { permissions: ['camera'] } });
  await chooseKind(page, 'dealer_account');

  // Two mistakes at once: the double space in the name and a number of eight digits instead of
  // nine. Both messages have to appear after one tap on the button.
  await byId(page, 'setup-account-name').locator('input').fill('Palm  Gate Motors');
  await byId(page, 'setup-account-number').locator('input').fill('50123456');
  // A private seller's range is chosen on purpose and the type changed afterwards. The range 5-10
  // must not survive that, so the button stays disabled until a dealer's range is picked.
  await choose(page, 'setup-account-type', 'Private Seller');
  await choose(page, 'setup-account-cars', '5-10');
  await choose(page, 'setup-account-type', 'Dealer');
  await byId(page, 'setup-account-consent').click();
  assert.equal(
    await byId(page, 'setup-account-continue').isDisabled(),
    true,
    'the ranges of a dealer differ',
  );
  await choose(page, 'setup-account-cars', '15-30');
  await byId(page, 'setup-account-continue').click();
  await page.getByText('Enter a valid business name').waitFor();
  await page.getByText('Enter a valid UAE mobile number').waitFor();
  await byId(page, 'setup-account-name').locator('input').fill('Palm Gate Motors');
  // As an Arabic keyboard types it.
  await byId(page, 'setup-account-number').locator('input').fill('٥٠١٢٣٤٥٦٧');
  // Set before the form is sent, since the details are asked for right after the profile has been
  // created. The profile itself succeeds, and the documents screen has to cope with the failure.
  await control('faults', { path: DETAILS, status: 500, body: {} });
  await byId(page, 'setup-account-continue').click();

  await byId(page, 'load-again-btn').waitFor();
  assert.equal(await byId(page, 'documents-continue').isDisabled(), true, 'nobody knows what is missing');
  await byId(page, 'load-again-btn').click();
  await byId(page, 'documents-continue').click();
  await page.getByText('Emirates ID (Front)', { exact: true }).waitFor();
  await byId(page, 'document-pick').click();
  await byId(page, 'image-picker-camera').click();
  await page.locator('dialog').getByText('Take photo').click();
  await byId(page, 'document-continue').click();
  // An iPhone's photo, on a computer that does not know its kind.
  await handIn(page, 'Emirates ID (Back)', { ...scan('Back side.HEIC', 1000), mimeType: '' });
  await page.getByText('Trade License', { exact: true }).waitFor();
  await byId(page, 'document-pick').click();
  // A real PDF from the sandbox, because the preview has to draw it on a canvas before the journey
  // goes on. Its length is compared with the upload later.
  const license = Buffer.from(
    await (await fetch(`${origin()}/documents/auction-agreement.pdf`)).arrayBuffer(),
  );
  await pick(page, 'document', { name: 'license.pdf', mimeType: 'application/pdf', buffer: license });
  await page.locator('canvas').first().waitFor();
  await byId(page, 'document-continue').click();
  await page.getByText('Request sent!').waitFor();

  // The first request already holds the corrected values, so the refused form was not sent. The
  // Arabic digits arrive as Latin ones behind the country code: +971501234567.
  const [profile] = await requests(PROFILE);
  assert.deepEqual(profile!.body, {
    name_en: 'Palm Gate Motors',
    phone_number: '+971501234567',
    agent_type: 'D',
    number_of_cars: '15-30',
  });
  // The size of a camera picture cannot be foretold. It is set to 0 for the comparison and checked
  // against a lower bound on its own.
  const [front, ...others] = files(await requests(UPLOADS));
  assert.deepEqual({ ...front, size: 0 }, { code: 'EF', name: 'EF.jpeg', type: 'image/jpeg', size: 0 });
  assert.ok(front!.size > 10_000, 'the camera saw something');
  // Files are renamed after their document, with the ending in lower case: "Back side.HEIC"
  // becomes EB.heic, and its missing type is filled in as image/heic. The sizes show that the
  // content arrives at full length.
  assert.deepEqual(others, [
    { code: 'EB', name: 'EB.heic', type: 'image/heic', size: 1000 },
    { code: 'TL', name: 'TL.pdf', type: 'application/pdf', size: license.length },
  ]);

  // Goes back to the account selection and in again. That makes the app ask for the state of the
  // account, which `control` has changed behind its back.
  const lookAgain = async () => {
    await byId(page, 'page-back-btn').click();
    await chooseKind(page, 'dealer_account');
  };
  await lookAgain();
  await page.getByText('Account under review').waitFor();

  await control('account', { email, set: { accounts: { auto_agent: { status: 'rejected' } } } });
  await lookAgain();
  await page.getByText('Account rejected').waitFor();

  await control('account', { email, set: { accounts: { is_active_auto_agent: true } } });
  await lookAgain();
  await byId(page, 'tab-listings').waitFor();
});

test('whoever stopped half-way goes on there, and after every refusal from where it happened', async () => {
  const email = 'new@sandbox.example';
  const page = await open({ as: email });
  await chooseKind(page, 'dealer_account');
  await fillProfile(page);
  // An earlier attempt, whose answer got lost, has created the profile: another one is refused.
  const document_status = { uploaded: { EF: { status: 'uploaded' } }, remaining: ['TL', 'EB'] };
  const auto_agent = { name_en: 'Omar', phone_number: '+971501234567', agent_type: 'D', document_status };
  await control('account', { email, set: { accounts: { agent_profile_exists: true, auto_agent } } });
  // The second click of the double click must not send the form again, which the count of one
  // request below confirms. The refusal leads on to the documents, as the profile exists.
  await byId(page, 'setup-account-continue').dblclick();
  await byId(page, 'documents-continue').click();
  assert.equal((await requests(PROFILE)).length, 1);

  // EF is uploaded already, so the first document asked for is the back of the ID, although
  // `remaining` names TL first. This visit grants no camera permission, so the camera ends at "Try
  // Again" both times.
  await byId(page, 'document-pick').click();
  await byId(page, 'image-picker-camera').click();
  await page.getByText('Try Again').click();
  await byId(page, 'image-picker-camera').click();
  await page.getByText('Try Again').waitFor();
  // A locator looks its element up anew at each use, so this one still works after each return to
  // the documents screen.
  const start = byId(page, 'documents-continue');
  await byId(page, 'document-close').click();
  await start.click();

  // A 400 means that the file itself was refused, so the retry asks for a picture again before it
  // can continue.
  await control('faults', { path: UPLOADS, status: 400, body: { errors: ['Unreadable'] } });
  await handIn(page, 'Emirates ID (Back)', scan('back.jpg'));
  await page.getByText('Upload was not successful').waitFor();
  await byId(page, 'document-upload-again').click();
  await pick(page, 'library', scan('back.jpg'));
  await byId(page, 'document-continue').click();

  await page.getByText('Trade License', { exact: true }).waitFor();
  // Until the details are there, the button would ask for what was just sent.
  await whileUnanswered({ path: DETAILS, status: 500, body: {} }, async () => {
    // Closing the document makes the app load the details again. As that answer is held back, the
    // button has to show itself busy; once released, the answer is a 500 and the button to load
    // again appears.
    await byId(page, 'document-close').click();
    await start.and(page.locator('[aria-busy=true]')).waitFor();
  });
  await byId(page, 'load-again-btn').waitFor();
  assert.ok(await start.isDisabled());
  await byId(page, 'load-again-btn').click();
  await start.click();
  await byId(page, 'document-pick').click();
  // A file made to be 5 * 1024 * 1024 bytes is refused already, so the limit itself lies outside
  // what is allowed. The empty file after it gets a message of its own.
  await pick(page, 'library', fileOfSize('license.jpg', 5 * MEGABYTE));
  await page.getByText('The file size you selected exceeds the allowed limit of 5 MB').waitFor();
  await page.getByText('Try Again').click();
  await pick(page, 'document', fileOfSize('license.pdf', 0));
  await page.getByText('This file cannot be used').waitFor();
  await page.getByText('Try Again').click();
  await pick(page, 'library', scan('license.jpg'));

  // A breakdown leaves the picture where it is.
  await control('faults', { path: UPLOADS, status: 503, text: 'Busy' });
  await byId(page, 'document-continue').click();
  await readToast(page, 'Upload was not successful');
  // This time the upload goes through and the request that follows it fails. The next tap
  // therefore has to repeat the request alone.
  await control('faults', { path: APPLICATION, status: 500, body: { detail: 'Not now' } });
  await byId(page, 'document-continue').click();
  await byId(page, 'document-upload-again').click();
  await page.getByText('Request sent!').waitFor();

  const uploads = await requests(UPLOADS);
  // EB was chosen twice, after the 400. TL went out again with the same picture after the 503, and
  // there is no third TL, because the last retry repeated just the application: 500, then 200.
  assert.deepEqual(
    uploads.map(({ body, status }) => [body!.document_type, status]),
    [
      ['EB', 400],
      ['EB', 200],
      ['TL', 503],
      ['TL', 200],
    ],
  );
  assert.deepEqual(
    (await requests(APPLICATION)).map(({ status }) => status),
    [500, 200],
  );
});

test('the answer to a form that was left calls nobody away from another screen', async () => {
  const page = await open({ as: 'new@sandbox.example' });
  await chooseKind(page, 'dealer_account');
  await fillProfile(page);
  // Begun before the form is sent, as the answer comes when `whileUnanswered` releases it, after
  // the journey has left the form.
  const answered = page.waitForResponse(response => response.url().includes(PROFILE));
  await whileUnanswered({ path: PROFILE }, async () => {
    await byId(page, 'setup-account-continue').click();
    // What is changed now would not be sent.
    await byId(page, 'setup-account-number').locator('input:read-only').waitFor();
    for (const choice of ['type', 'cars', 'consent'])
      assert.ok(await byId(page, `setup-account-${choice}`).isDisabled());
    await byId(page, 'page-back-btn').click();
  });
  await answered;
  // This works only if the late answer has left the account selection in front. The profile was
  // created meanwhile, so the documents come next instead of the form.
  await chooseKind(page, 'dealer_account');
  await byId(page, 'documents-continue').waitFor();
});
