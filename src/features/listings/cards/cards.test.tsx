/*
 * Renders whole cards inside the app's providers and checks what they show. Each case goes through
 * draw, which lays a few fields over one plain car, so the result can be put down to those fields.
 * The cases cover which badge, product or date ListingItem shows, its compact form, the prices of
 * RentalCard and the address asked for the picture.
 */
import { screen } from '@testing-library/react-native';
import { IMAGES } from '#/core/images';
import { renderWithProviders } from '#test/renderWithProviders';
import type { Listing } from '../listing';
import type { CardProps } from './CardFrame';
import { ImageWithLoader } from './ImageWithLoader';
import { ListingItem } from './ListingItem';
import { RentalCard } from './RentalCard';

/**
 * Has no status, product, price or refresh time, so a case starts from a bare card. The refreshed
 * times below are measured against this posting time.
 */
const car: Listing = { id: 'a', legacy_id: 7, make: 'Kia', posted_at: '2026-03-01T08:00:00' };

/**
 * Fields in listing win over those of car, and layout reaches the card as plain props.
 */
async function draw(Card: typeof ListingItem, listing: Partial<Listing>, layout: Partial<CardProps> = {}) {
  const auth = { packageInfo: { migrated_to_onepackage: true } };
  renderWithProviders(<Card listing={{ ...car, ...listing }} {...layout} />, { auth });
}

/**
 * The same day as posted_at, so only the time of day decides.
 */
const refreshed = (time: string) => ({ refreshed_at: `2026-03-01T${time}` });
const days = (is_auto_renew: boolean) => ({ expires_on: '9 Mar', products_info: { is_auto_renew } });

// Each row gives fields, the text that must show and a pattern that must not. A paused or rejected
// status displaces the reservation, and a paused car says nothing of its renewal. A refresh counts
// as an update only when it comes more than ten seconds after posting: 08:00:11 reads as updated,
// while 08:00:10 and the earlier 07:00:00 still read as posted.
test.each<[Partial<Listing>, shown: string, hidden: RegExp]>([
  [{ is_reserved: true, status: 'paused' }, 'INACTIVE', /RESERVED/],
  [{ is_reserved: true, status: 'rejected' }, 'REJECTED', /RESERVED/],
  [{ is_cotd_active: true, is_cotd_booked: true }, 'COTD active', /booked|No product/],
  [{ is_premium: true, is_featured: true }, 'Premium', /No product/],
  [{}, 'No product applied', /Premium|Expires|NaN/],
  [refreshed('08:00:11'), '• Last updated 01 Mar 2026', /never/],
  [refreshed('08:00:10'), 'Posted on 01 Mar 2026', /Last updated/],
  [refreshed('07:00:00'), 'Posted on 01 Mar 2026', /Last updated/],
  [days(true), 'Auto Renews on 9 Mar', /Expires/],
  [days(false), 'Expires on 9 Mar', /Renews/],
  [{ ...days(true), status: 'paused' }, 'INACTIVE', /Renews/],
])('a car for sale with %j reads "%s"', async (listing, shown, hidden) => {
  await draw(ListingItem, listing);
  // getByText throws when nothing matches, so it needs no expect. The absence check uses
  // queryByText, which returns null instead.
  screen.getByText(shown);
  expect(screen.queryByText(hidden)).toBeNull();
});

test('the compact card names the car and its price only', async () => {
  // Paused and premium each have a text on the full card, so finding neither shows that isOpsPage
  // leaves them out.
  await draw(ListingItem, { status: 'paused', price: 1250.5, is_premium: true }, { isOpsPage: true });
  screen.getByText('1,250.50');
  expect(screen.queryByText(/INACTIVE|Premium|Posted/)).toBeNull();
});

const rental_details = {
  details: ['day', 'week', 'month'].map(unit => ({ rental_type: unit, rental_price: 100, unit })),
};

test.each([
  [false, ['/day', '/week']],
  [true, ['/day', '/week', '/month']],
])(
  'a car for rent has its prices in order, all of them only on its page (%s)',
  async (isDetailPage, units) => {
    await draw(RentalCard, { rental_details, is_premium: true, is_featured: true }, { isDetailPage });
    // The matches come in the order of the tree, so comparing them by place below checks the order
    // of the prices as well.
    const prices = screen.getAllByTestId(/^rental-/);
    expect(prices).toHaveLength(units.length);
    units.forEach((unit, place) => expect(prices[place]).toHaveTextContent(`AED100 ${unit}`));
    screen.getByText('PREMIUM');
    expect(screen.queryByText('FEATURED')).toBeNull();
    expect(screen.queryAllByText(/Posted/)).toHaveLength(isDetailPage ? 1 : 0);
  },
);

// The size is added after ? or &, whichever the address needs, and an imwidth already there is
// replaced whatever its case.
test.each([
  ['https://a.example/car.jpg', 'https://a.example/car.jpg?imwidth=96&impolicy=legacy'],
  ['https://a.example/car.jpg?x=1&IMWIDTH=9', 'https://a.example/car.jpg?x=1&imwidth=96&impolicy=legacy'],
  ['', IMAGES.NO_CAR],
])('the picture at "%s" is asked for in the size of the card', async (thumbnail, address) => {
  await draw(ListingItem, { thumbnail });
  expect(screen.UNSAFE_getByType(ImageWithLoader).props.source).toBe(address);
});
