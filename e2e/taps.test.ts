import { test } from 'node:test';
import { byId, useApp } from './support/app';
import { hold, putFingerOn } from './support/finger';
import { allDrawn } from './support/waiting';

const { open } = useApp();

const DEALER = 'dealer@sandbox.example';

test('a tab opens however long it is held, at home and in the auctions', async () => {
  const page = await open({ as: DEALER });
  await byId(page, 'tab-account').click({ delay: 700 });
  await byId(page, 'account-screen').waitFor();
  await byId(page, 'tab-overview').click();
  await byId(page, 'auction-banner').click();
  await byId(page, 'auction-bar-alerts').click({ delay: 700 });
  await byId(page, 'auction-alerts').waitFor();
});

test('a tap counts when the code of something else arrives in the middle of it', async () => {
  let letChartCome!: () => void;
  const mayCome = new Promise<void>(resolve => (letChartCome = resolve));
  const page = await open({
    as: DEALER,
    prepare: each => each.route(/AreaChart/, route => mayCome.then(() => route.continue())),
  });
  await page.getByText('Click conversion').waitFor();
  const finger = await putFingerOn(page, byId(page, 'tab-account'));
  letChartCome();
  await byId(page, 'performance-chart').waitFor();
  await finger.end();
  await byId(page, 'account-screen').waitFor();
});

test('the second tap of a double one leaves the sheet open that the first has opened, however long it lasts', async () => {
  const page = await open({ as: DEALER });
  await byId(page, 'tab-LeadsScreen').click();
  await allDrawn(page);
  await byId(page, 'sort-lead-chip').tap();
  const guard = byId(page, 'finger-guard');
  await guard.waitFor();
  await hold(page, guard, 500);
  await guard.waitFor({ state: 'detached' });
  await page.getByText('Oldest to newest').click();
});
