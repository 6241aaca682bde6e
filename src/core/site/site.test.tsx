import { render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { DevModeOverlay } from '#/components/DevModeOverlay';
import { storage } from '#/core/storage';
import { SiteContextProvider } from './index';

/** What is stored after a start on this device: the site and the back office's environment. */
async function start(stored: { site?: string; backOffice?: string }) {
  storage.clearAll();
  if (stored.site) storage.set('@appSiteExtension', stored.site);
  if (stored.backOffice) storage.set('@gearsloftSiteExtension', stored.backOffice);
  await render(
    <SiteContextProvider>
      <DevModeOverlay>
        <Text>the app</Text>
      </DevModeOverlay>
    </SiteContextProvider>,
  );
  await screen.findByText('the app');
  return [storage.getString('@appSiteExtension'), storage.getString('@gearsloftSiteExtension')];
}

test('a first start goes to production, and no banner says so', async () => {
  expect(await start({})).toEqual(['.com', '.com']);
  expect(screen.queryByTestId('environment-banner')).toBeNull();
});

test('production never goes with a staging back office of an earlier run', async () => {
  expect(await start({ site: '.com', backOffice: '.staging' })).toEqual(['.com', '.com']);
});

test('a test copy goes with staging and is named on every screen', async () => {
  expect(await start({ site: '.red' })).toEqual(['.red', '.staging']);
  screen.getByText('SLV: .red');
  screen.getByText('QJ: .staging');
});

test('a device store that fails does not keep the app from starting', async () => {
  jest.spyOn(storage, 'getString').mockImplementationOnce(() => {
    throw new Error('unreadable');
  });
  expect(await start({})).toEqual(['.com', '.com']);
});
