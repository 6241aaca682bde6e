import { render } from '@testing-library/react-native';
import { runInNewContext } from 'node:vm';
import { createRef } from 'react';
import { View } from 'react-native';
import type { WebPageHandle } from './types';
import { WebFrame } from './WebFrame';

const mockPage = { location: { href: '' } };
jest.mock('react-native-webview', () => ({
  WebView: ({ ref }: { ref: { current: unknown } }) => {
    ref.current = { injectJavaScript: mockRun };
    return null;
  },
}));
const mockRun = (script: string) => runInNewContext(script, { window: mockPage });

test.each([
  'https://dubai.sellvane.com/en/place-an-ad/motors/used-cars/new/?a=1&b=2',
  `https://dubai.sellvane.com/'; window.stolen = true; //"; window.stolen = true; //\\\n`,
])('a page is sent on to %j, and nothing in the address is run', address => {
  const frame = createRef<WebPageHandle>();
  render(
    <WebFrame ref={frame} source="https://sellvane.com" loader={<View />} renderFailure={() => <View />} />,
  );
  frame.current!.redirect(address);
  expect(mockPage).toEqual({ location: { href: address } });
});
