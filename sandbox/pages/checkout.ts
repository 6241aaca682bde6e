/*
 * Plays the payment provider for a security deposit, with a button for each outcome in place of
 * card details. The form posts back to its own address, where `pay` records the outcome and
 * redirects to a success or failure page. Only a successful payment changes the dealer's auction
 * profile.
 */
import type { CallRequest } from '../http/request';
import { route } from '../http/route';
import type { World } from '../world';
import { DEPOSITS } from '../world/deposits';
import { html, page, redirect } from './html';
import { fieldOf, languageOf, tokenOf, visitorOf } from './visitor';

const TEXTS = {
  en: {
    title: 'Security deposit',
    pay: 'Pay',
    decline: 'Use a card that is declined',
    success: 'Payment received',
    failed: 'Payment failed',
  },
  ar: {
    title: 'مبلغ التأمين',
    pay: 'ادفع',
    decline: 'استخدم بطاقة مرفوضة',
    success: 'تم استلام الدفعة',
    failed: 'فشلت عملية الدفع',
  },
};

function showCheckout(request: CallRequest, world: World) {
  const language = languageOf(request);
  const texts = TEXTS[language];
  const { depositId } = visitorOf(request, world);
  // Without a known deposit id, the first deposit is shown, so the page has a price in any case.
  const deposit = DEPOSITS.find(({ product_id }) => product_id === depositId) ?? DEPOSITS[0]!;
  // The cookie hands the request's token to the browser, which sends it along with the form's
  // post; the form itself holds only the outcome.
  return page(
    language,
    texts.title,
    html`<p>${deposit.product_title}: AED ${deposit.price.toLocaleString('en')}</p>
      <form method="post">
        <button name="outcome" value="success">${texts.pay}</button>
        <button name="outcome" value="failed" class="quiet">${texts.decline}</button>
      </form>`,
    { 'set-cookie': `session=${tokenOf(request)}; Path=/; SameSite=Lax` },
  );
}

function pay(request: CallRequest, world: World) {
  // Anything but "success", a missing field included, counts as a declined card.
  const outcome = fieldOf(request, 'outcome') === 'success' ? 'success' : 'failed';
  const profile = visitorOf(request, world).information.accounts.auction_profile;
  // A visitor without an auction profile still reaches the success page, but nothing is recorded.
  if (profile && outcome === 'success') profile.status = 'verification_pending';
  return redirect(`/${languageOf(request)}/motors/payment/${outcome}/`);
}

const result = (outcome: 'success' | 'failed') => (request: CallRequest) =>
  page(languageOf(request), TEXTS[languageOf(request)][outcome], html``);

/**
 * The result paths must match the address that `pay` builds.
 */
export const checkoutPages = (['en', 'ar'] as const).flatMap(language => [
  route('GET', `/${language}/motors/api/auction-checkout/`, showCheckout),
  route('POST', `/${language}/motors/api/auction-checkout/`, pay),
  route('GET', `/${language}/motors/payment/success/`, result('success')),
  route('GET', `/${language}/motors/payment/failed/`, result('failed')),
]);
