/*
 * Checks how API paths get their host and are rerouted for rental agents, how city and site
 * extension form a web address, and how a full address is cut down to its path. Cases save the
 * settings they depend on and then call the helper, which reads them at that moment.
 */
import { type AgentType, saveAgentType, setSelectedCity, setSiteExtension, storage } from '#/core/storage';
import {
  FACET_API_URL,
  getBaseUrl,
  getDomainBaseUrl,
  LEADS_LPV_API_URL,
  LISTING_API_URL_V2,
  LISTING_API_URL_V3,
  LISTING_DETAILS_API_URL_V2,
  PAA_ADD_LISTING,
  pathOf,
} from './index';

// Jest lifts this call above the imports, so the helpers load with the fixed domain.
jest.mock('#/core/settings', () => ({
  ...jest.requireActual('#/core/settings'),
  MARKETPLACE_DOMAIN: 'example',
  ORIGIN: '',
}));

// A rental type left over from one row would reroute the next.
beforeEach(() => storage.clearAll());

const period = 'from_date=2024-05-01%2000:00:00.000&to_date=2024-05-31%2000:00:00.000';

// Types without a table, and paths without an entry in it, come back unchanged. The rows with
// page=2 show that whatever follows the matched part is kept.
test.each<[AgentType | undefined, string, string]>([
  [undefined, LISTING_API_URL_V2, '/dealer/v2/listing/'],
  [undefined, LISTING_DETAILS_API_URL_V2(7), '/dealer/v2/listing/7/details/'],
  ['sales', LISTING_DETAILS_API_URL_V2(7), '/dealer/v2/listing/7/details/'],
  ['rental', LISTING_API_URL_V2, '/rental/v1/listing/'],
  ['rental', LISTING_DETAILS_API_URL_V2(7), '/rental/v1/listing/7/'],
  ['rental', `${LISTING_API_URL_V3}?page=2`, '/rental/v1/listing/?page=2'],
  ['rental', FACET_API_URL, '/rental/v1/listing/facet/'],
  ['rental', LEADS_LPV_API_URL, LEADS_LPV_API_URL],
  ['rental', `/dealer/v2/credits-consumption/?${period}`, `/rental/v1/credits-consumption/?${period}`],
  [
    'rental',
    `/dealer/v2/credits-consumption/?${period}&page=2`,
    `/rental/v1/credits-consumption/?${period}&page=2`,
  ],
  [
    'rental',
    '/dealer/v2/auto-vas/?listing_id=1&category_id=2&product_slug=$&',
    '/rental/v1/auto-vas/?listing_id=1&category_id=2&product_slug=$&',
  ],
])('for a %s agent %s leads to %s', async (agentType, path, expected) => {
  if (agentType) saveAgentType(agentType);
  // This is the native branch; on the web the page's own origin is used.
  expect(await getBaseUrl(path)).toBe(`https://dubai.example.com${expected}`);
});

test('an id from outside stays one part of the path', () => {
  // With slashes as %2F and the question mark as %3F, the id can neither climb the path nor start
  // a query.
  expect(LISTING_DETAILS_API_URL_V2('../../x?y')).toBe('/dealer/v2/listing/..%2F..%2Fx%3Fy/details/');
});

test('the chosen city goes before the one given, a whole origin before both', async () => {
  setSiteExtension('.red');
  expect(await getDomainBaseUrl('/en/')).toBe('https://dubai.example.red/en/');
  expect(await getDomainBaseUrl('/en/', 'ajman')).toBe('https://ajman.example.red/en/');
  // The stored extension still holds, so only the city changes here.
  setSelectedCity('sharjah');
  expect(await getDomainBaseUrl('/en/', 'ajman')).toBe('https://sharjah.example.red/en/');
  expect(await getDomainBaseUrl('/en/', 'ajman', 'https://other.example')).toBe('https://other.example/en/');
});

// In the last row the added slash makes the @ part of the path; joined directly to an origin, it
// would change the host.
test.each([
  ['https://elsewhere.example/dealer/v2/listing/?page=2', '/dealer/v2/listing/?page=2'],
  ['/dealer/v2/listing/?page=2', '/dealer/v2/listing/?page=2'],
  ['//elsewhere.example/x', '/x'],
  ['@elsewhere.example/x', '/@elsewhere.example/x'],
])('of the further page %s only path and query count', (address, path) => {
  expect(pathOf(address)).toBe(path);
});

test('the form for a new listing is that of the agent', () => {
  saveAgentType('rental');
  expect(PAA_ADD_LISTING()).toBe('/en/place-an-ad/motors/rental-cars/new/');
});
