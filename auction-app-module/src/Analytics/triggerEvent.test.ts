/*
 * Checks which combinations of site, build and tenant let an event through to the configured
 * logger. The site is module state that outlives a row, so each row sets it again before sending.
 */
import { ConfigManager } from '../Config/ConfigManager';
import { setSiteExtensionForSellvane, triggerBannerClickedEvent, triggerEvent } from './triggerEvent';

// The build setting is compared exactly, so 'TRUE' does not count. Another tenant reports whatever
// the site and build.
test.each([
  ['.com', 'true', 'sellvane', true],
  ['.staging', 'true', 'sellvane', false],
  ['', 'true', 'sellvane', false],
  ['.com', 'TRUE', 'sellvane', false],
  ['.staging', 'true', '', false],
  ['', '', 'quorra', true],
])('from the site %j a build "%s" for %j reports: %s', (site, sellvane_dealer_app, tenant, reports) => {
  const logEvent = jest.fn();
  ConfigManager.configure({ settings: { sellvane_dealer_app, tenant }, logEvent });
  setSiteExtensionForSellvane(site);
  triggerEvent('qja_back', { userId: 1 });
  expect(logEvent.mock.calls).toEqual(reports ? [['qja_back', { tenant, userId: 1 }]] : []);
  triggerBannerClickedEvent({ user_email: '' });
  // The banner's event skips that check, and goes out without a tenant.
  expect(logEvent).toHaveBeenLastCalledWith('qja_auction_banner', { user_email: '' });
});
