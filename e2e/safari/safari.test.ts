import assert from 'node:assert/strict';
import { resolve } from 'node:path';
import { test } from 'node:test';
import { until } from '../support/waiting';
import { useSafari } from './useSafari';

const { open, find, tap, type, drawOn, choose, run, control, requests } = useSafari();

const ENTER = '\uE007';
const PICTURE = resolve('sandbox/pictures/suv-red-side.webp');

test('a dealer signs in and finds a car', async () => {
  await open();
  await tap('login-btn');
  await type('login-email-field', 'dealer@sandbox.example');
  await type('login-password-field', `sandbox${ENTER}`);
  await tap('tab-listings');
  await type('header-search', `patrol${ENTER}`);
  await until(() =>
    run(() => {
      const cars = Array.from(document.querySelectorAll('[data-testid=make-model-trim]'));
      return cars.length > 0 && cars.every(({ textContent }) => textContent!.includes('Patrol'));
    }),
  );
});

test('without a camera, a new dealer is offered the files in its place', async () => {
  const email = 'new@sandbox.example';
  const document_status = { uploaded: {}, remaining: ['EF', 'EB', 'TL'] };
  const auto_agent = { name_en: 'Omar', phone_number: '+971501234567', agent_type: 'D', document_status };
  await control('account', { email, set: { accounts: { agent_profile_exists: true, auto_agent } } });
  await open(email);
  await tap('select-account-dealer_account');
  await tap('select-account-btn');
  await tap('documents-continue');
  await tap('document-pick');
  await choose('image-picker-camera', PICTURE);
  await find('document-continue');
});

test('a dealer signs the agreement', async () => {
  await open('agreement@sandbox.example');
  await tap('sign-new-agreement-btn');
  await tap('auction-agreement-btn');
  await drawOn('auction-sign-sgnature-pad');
  await tap('signature-confirm');
  await tap('auction-agreement-btn');
  await find('tab-overview');
  assert.equal((await requests('/dealer/v1/agreement/sign/')).length, 1);
});

test('a won car is booked with its papers', async () => {
  await open('bidder@sandbox.example');
  await tap('auction-bar-alerts');
  await tap('You won the auction');
  await tap('book-now');
  await tap('booking-proceed');
  await tap('booking-pick_up_delivery');
  await type('booking-name', 'Omar Haddad');
  await type('booking-email', 'omar@example.com');
  await type('booking-phone', '00971501234567');
  for (const paper of ['emirates-id-front', 'emirates-id-back', 'payment-proof']) {
    if (paper === 'payment-proof') await tap('booking-proceed');
    await tap(`${paper}-pick`);
    await choose('picture-source-Gallery', PICTURE);
    await find(`${paper}-stored`);
  }
  await tap('booking-proceed');
  await find('booking-confirmation');
});

test('a recording that was long in coming waits for another tap, and plays', async () => {
  await open('dealer@sandbox.example');
  await tap('tab-LeadsScreen');
  await tap('goto-call-tracking');
  await control('faults', { path: '/dealer/v1/leads/calltrackings/', delayMs: 12_000 });
  await tap('Play');
  await find('audio-loading');
  const shows = (selector: string) => run(wanted => document.querySelector(wanted) !== null, selector);
  await until(async () => !(await shows('[data-testid=audio-loading]')));
  assert.equal(await shows('[aria-label=Pause]'), false);
  await tap('Play');
  await until(() => shows('[role=slider]:not([aria-valuenow="0"])'));
});
