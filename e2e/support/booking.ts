import { readFileSync } from 'node:fs';
import type { Page } from 'playwright-core';
import { byId, shown } from './app';
import { openAuction } from './auctions';

/** From the home screen of `bidder@` to the booking of the Fortuner that was won for 74,000. */
export async function startBooking(page: Page) {
  await byId(page, 'auction-card-90401').waitFor();
  await openAuction(page, 90413);
  await byId(page, 'book-now').first().click();
}

/** A picture of its own for each colour. */
export const picture = (colour: string, name = `${colour}.webp`) => ({
  name,
  mimeType: 'image/webp',
  buffer: readFileSync(`sandbox/pictures/suv-${colour}-side.webp`),
});

type Picture = ReturnType<typeof picture>;

export async function pickFromGallery(page: Page, box: string, ...files: Picture[]) {
  await byId(page, `${box}-pick`).click();
  await chooseFromGallery(page, ...files);
}

/** From the sheet that asks where a picture is to come from. It stays until it has got one. */
export async function chooseFromGallery(page: Page, ...files: Picture[]) {
  const [chooser] = await Promise.all([
    page.waitForEvent('filechooser'),
    byId(page, 'picture-source-Gallery').click(),
  ]);
  await chooser.setFiles(files);
}

export async function chooseCity(page: Page, name: string) {
  await byId(page, 'booking-city').click();
  await byId(page, 'bottomsheet').getByText(name).click();
  await byId(page, 'bottomsheet').waitFor({ state: 'detached' });
}

export async function fillReceiver(page: Page, phone = '00971501234567') {
  await byId(page, 'booking-name').fill('Omar Haddad');
  await byId(page, 'booking-email').fill('omar@example.com ');
  await byId(page, 'booking-phone').fill(phone);
}

export async function proceedTo(page: Page, step: number) {
  await byId(page, 'booking-proceed').click();
  await byId(page, `booking-page-${step}`).waitFor();
}

/** From the page of a won car to a booking that only has to be sent. The car is picked up. */
export async function fillInPickUp(page: Page, phone?: string) {
  await shown(page, 'book-now').first().click();
  await proceedTo(page, 2);
  await byId(page, 'booking-pick_up_delivery').click();
  await fillReceiver(page, phone);
  await pickFromGallery(page, 'emirates-id-front', picture('red'));
  await pickFromGallery(page, 'emirates-id-back', picture('blue'));
  await proceedTo(page, 3);
  await pickFromGallery(page, 'payment-proof', picture('green'));
  await byId(page, 'payment-proof-stored').waitFor();
}
