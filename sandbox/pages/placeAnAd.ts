/*
 * Serves the pages, in English and Arabic, on which a dealer places a car ad and later edits it.
 * The entry page moves the token from the address into a session cookie, from which later requests
 * find the dealer again. The form posts compare price and credits with what the dealer has, change
 * the dealer's listings in the shared world, and answer with a redirect to a short notice. Charges
 * are worked out from the values before a change, so the order of steps in the two post handlers
 * matters.
 */
import { type Charge, creditsLeft, spendCredits } from '../credits/ledger';
import { creditsFor } from '../credits/prices';
import type { CallRequest } from '../http/request';
import { route } from '../http/route';
import { WITHOUT_COTD_DAYS } from '../listings/products';
import type { World } from '../world';
import { CAR_MAKES } from '../world/cars';
import { COLOURS, placeListing } from '../world/listings';
import type { Dealer } from '../world/types';
import { html, page, redirect } from './html';
import { fieldOf, languageOf, tokenOf, visitorOf } from './visitor';

/** Dearer cars need a larger package. */
const PRICE_LIMIT = 1_500_000;

/**
 * Both languages need the same keys: `notice` takes its key from the English texts and looks it up
 * in either.
 */
const TEXTS = {
  en: {
    title: 'Place an ad',
    category: 'What are you listing?',
    used: 'Used car for sale',
    rental: 'Car for rent',
    vin: 'Vehicle number (VIN)',
    next: 'Continue',
    car: 'Car',
    colour: 'Colour',
    year: 'Year',
    kilometers: 'Kilometres',
    price: 'Price (AED)',
    place: 'Place the ad',
    save: 'Save changes',
    edit: 'Edit your ad',
    done: 'Your ad is live',
    changed: 'Your changes are saved',
    credits: 'You are out of credits',
    capped: 'This car exceeds your package',
  },
  ar: {
    title: 'أضف إعلانًا',
    category: 'ماذا تريد أن تعلن؟',
    used: 'سيارة مستعملة للبيع',
    rental: 'سيارة للإيجار',
    vin: 'رقم الهيكل (VIN)',
    next: 'متابعة',
    car: 'السيارة',
    colour: 'اللون',
    year: 'السنة',
    kilometers: 'الكيلومترات',
    price: 'السعر (درهم)',
    place: 'انشر الإعلان',
    save: 'احفظ التغييرات',
    edit: 'تعديل إعلانك',
    done: 'إعلانك منشور الآن',
    changed: 'تم حفظ تغييراتك',
    credits: 'نفد رصيدك',
    capped: 'سعر هذه السيارة يتجاوز باقتك',
  },
};

/** The site signs the dealer in by the token and shows its category picker. */
function enter(request: CallRequest, world: World) {
  // Called just for its throw: when the token leads to no dealer, the sign-in page is thrown
  // before a cookie is set.
  visitorOf(request, world);
  // The cookie holds the token itself, so the pages after this one need none in their address.
  return redirect(`/${languageOf(request)}/place-an-ad/pick-a-category/`, {
    'set-cookie': `session=${tokenOf(request)}; Path=/; SameSite=Lax`,
  });
}

function pickCategory(request: CallRequest) {
  const language = languageOf(request);
  const texts = TEXTS[language];
  const motors = `/${language}/place-an-ad/motors`;
  return page(
    language,
    texts.category,
    html`<a class="button" href="${motors}/used-cars/new/">${texts.used}</a>
      <a class="button quiet" href="${motors}/rental-cars/new/">${texts.rental}</a>`,
  );
}

function askVin(request: CallRequest) {
  const language = languageOf(request);
  const texts = TEXTS[language];
  // The form names no method, so the browser sends it by GET and the VIN travels in the address of
  // the next page.
  return page(
    language,
    texts.title,
    html`<form action="/${language}/place-an-ad/motors/used-cars/new/">
      <label>${texts.vin}<input name="vin" maxlength="17" value="JTMHV05J604123456" /></label>
      <button>${texts.next}</button>
    </form>`,
  );
}

/**
 * Only live listings take up a place. With a total of 20, the 20th live ad fills the package,
 * since 20 < 20 is false; a dealer without `agent_info` has a total of 0 and never a place.
 */
const hasPlace = ({ information, listings }: Dealer) =>
  listings.filter(({ status }) => status === 'live').length < (information.agent_info?.live.total ?? 0);

function showForm(request: CallRequest, world: World) {
  const language = languageOf(request);
  const texts = TEXTS[language];
  // A full package leads to the same notice as missing credits, before the dealer has filled in
  // anything.
  if (!hasPlace(visitorOf(request, world))) return redirect(`/${language}/place-an-ad/out-of-credits/`);
  // Read at each request, so the bounds move with the calendar: in 2026 the newest year is 2026
  // and the preset one 2024.
  const thisYear = new Date().getFullYear();
  // Without an action the form posts to its own address, where `place` takes it.
  return page(
    language,
    texts.title,
    html`<form method="post">
      <label
        >${texts.car}
        <select name="model">
          ${CAR_MAKES.map(
            make =>
              html`<optgroup label="${make.name}">
                ${make.models.map(model => html`<option value="${model.id}">${make.name} ${model.name}</option>`)}
              </optgroup>`,
          )}
        </select>
      </label>
      <label
        >${texts.colour}
        <select name="colour">
          ${COLOURS.map(colour => html`<option>${colour}</option>`)}
        </select>
      </label>
      <label
        >${texts.year}<input
          name="year"
          type="number"
          min="2005"
          max="${thisYear}"
          value="${thisYear - 2}"
          required
      /></label>
      <label
        >${texts.kilometers}<input name="kilometers" type="number" min="0" value="32000" required
      /></label>
      <label>${texts.price}<input name="price" type="number" min="1000" value="149000" required /></label>
      <button>${texts.place}</button>
    </form>`,
  );
}

function place(request: CallRequest, world: World) {
  const language = languageOf(request);
  const dealer = visitorOf(request, world);
  // `map` promises an array of no certain length; the cast holds because four names go in, and the
  // order of the names must match that of the variables.
  const [modelId, year, kilometers, price] = ['model', 'year', 'kilometers', 'price'].map(name =>
    Number(fieldOf(request, name)),
  ) as [number, number, number, number];
  // The limit comes before the credits, so a car above it gets this notice even if the balance is
  // short as well. Exactly 1,500,000 still passes.
  if (price > PRICE_LIMIT) return redirect(`/${language}/place-an-ad/out-of-capped-credits/`);
  // Checked up front because the listing is made while the arguments of `spendCredits` are built:
  // a refusal there would come after the ad exists.
  if (creditsLeft(dealer, 'renew') < creditsFor('renew', { price })) {
    return redirect(`/${language}/place-an-ad/out-of-credits/`);
  }
  const car = { modelId, year, kilometers, price, colour: fieldOf(request, 'colour') };
  // The charge names the listing it pays for, so the ad has to be placed first.
  spendCredits(dealer, [{ product: 'renew', listing: placeListing(dealer, car, Date.now()) }]);
  return redirect(`/${language}/place-an-ad/complete/`);
}

/** The address names the listing by its object id in base64. */
function editedListing(request: CallRequest & { params: { listing: string } }, world: World) {
  // Node's base64 decoder also takes the URL-safe alphabet and missing padding, so either form of
  // the address works.
  const objectId = Buffer.from(request.params.listing, 'base64').toString();
  // Searches the visitor's own listings alone, so the id of another dealer's ad ends in the same
  // answer as an unknown one.
  const listing = visitorOf(request, world).listings.find(({ object_id }) => object_id === objectId);
  // Thrown, not returned, so both callers get a listing and need no check of their own.
  if (!listing) throw page(languageOf(request), 'No such ad', html`<p>${objectId}</p>`);
  return listing;
}

function showEditForm(request: CallRequest & { params: { listing: string } }, world: World) {
  const language = languageOf(request);
  const texts = TEXTS[language];
  const { title, thumbnail, kilometers, price } = editedListing(request, world);
  // This page can be the first of a flow, opened with a token in its address, so it sets the
  // cookie just as `enter` does.
  return page(
    language,
    texts.edit,
    html`<p>${title}</p>
      ${thumbnail ? html`<img src="${thumbnail}" alt="" />` : ''}
      <form method="post">
        <label
          >${texts.kilometers}<input name="kilometers" type="number" value="${kilometers}" required
        /></label>
        <label>${texts.price}<input name="price" type="number" value="${price}" required /></label>
        <button>${texts.save}</button>
      </form>`,
    { 'set-cookie': `session=${tokenOf(request)}; Path=/; SameSite=Lax` },
  );
}

/**
 * Compares the form with the stored listing, charges for the differences, and writes the new
 * values only once the charge has gone through.
 */
function edit(request: CallRequest & { params: { listing: string } }, world: World) {
  const listing = editedListing(request, world);
  const kilometers = Number(fieldOf(request, 'kilometers'));
  const price = Number(fieldOf(request, 'price'));
  const charges: Charge[] = [];
  // Only a rise is charged as a price change. Going from 315,000 to 299,000 and from 12,500 to
  // 13,000 kilometres costs the details update alone; `price_from` has to be read before the
  // listing is overwritten.
  if (price > listing.price) {
    charges.push({
      product: 'price-increase',
      listing,
      metadata: { price_from: listing.price, price_to: price },
    });
  }
  if (kilometers !== listing.kilometers) charges.push({ product: 'listing-details-update', listing });
  // Both charges go in one call ahead of the change, so a refusal leaves the listing as it was.
  if (!spendCredits(visitorOf(request, world), charges)) {
    return redirect(`/${languageOf(request)}/place-an-ad/out-of-credits/`);
  }
  // Saving the form unchanged skips the write, and with it the fields of `WITHOUT_COTD_DAYS`,
  // which a real change puts over the listing.
  if (price !== listing.price || kilometers !== listing.kilometers) {
    Object.assign(listing, { kilometers, price }, WITHOUT_COTD_DAYS);
  }
  return redirect(`/${languageOf(request)}/place-an-ad/edit_complete/`);
}

/**
 * Makes a handler for a page that has a title and no content. The language is read from each
 * request, so one handler would do for both.
 */
const notice = (text: keyof typeof TEXTS.en) => (request: CallRequest) =>
  page(languageOf(request), TEXTS[languageOf(request)][text], html``);

/**
 * The handlers take the language from the start of the path, so the two sets of addresses may
 * differ in nothing but that prefix.
 */
export const placeAnAdPages = (['en', 'ar'] as const).flatMap(language => [
  route('GET', `/${language}/postrix/place-an-ad/`, enter),
  route('GET', `/${language}/place-an-ad/pick-a-category/`, pickCategory),
  route('GET', `/${language}/place-an-ad/motors/used-cars/new/vin/`, askVin),
  route('GET', `/${language}/place-an-ad/motors/{kind}/new/`, showForm),
  route('POST', `/${language}/place-an-ad/motors/{kind}/new/`, place),
  route('GET', `/${language}/place-an-ad/complete/`, notice('done')),
  route('GET', `/${language}/place-an-ad/out-of-credits/`, notice('credits')),
  route('GET', `/${language}/place-an-ad/out-of-capped-credits/`, notice('capped')),
  route('GET', `/${language}/postrix/place-an-ad/{listing}/edit/`, showEditForm),
  route('POST', `/${language}/postrix/place-an-ad/{listing}/edit/`, edit),
  route('GET', `/${language}/place-an-ad/edit_complete/`, notice('changed')),
]);
