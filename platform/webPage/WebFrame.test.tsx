/*
 * Checks the frame on a phone: redirects, recovery after an ended process or a failed load, room
 * for the keyboard, and the camera's permission. `open` renders it under a header of 100 and
 * returns its handle. The mocked web view is a plain View that is given the props, so tests fire
 * its events by name, while injected scripts really run, against `mockPage`. That object keeps its
 * last address from test to test; only the calls of the mocks are cleared.
 */
import { HeaderHeightContext } from '@react-navigation/elements';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { runInNewContext } from 'node:vm';
import { createRef } from 'react';
import { DeviceEventEmitter, Pressable, StyleSheet, View } from 'react-native';
import { phoneSystem } from '../phoneSystem';
import { requestCameraPermissionsAsync } from '../pickers/camera';
import type { WebPageHandle, WebPageProps } from './types';
import { WebFrame } from './WebFrame';

/**
 * Jest lifts `jest.mock` above the imports and lets its factories use outer variables only if
 * their names begin with "mock". They are read when a view renders, by which time these constants
 * are set.
 */
const mockPage = { location: { href: '' } };
const mockOpened = jest.fn();
jest.mock('react-native-webview', () => {
  const { View } = jest.requireActual('react-native');
  const { createElement, useEffect, useImperativeHandle } = jest.requireActual('react');
  return {
    WebView: ({ ref, ...props }: { ref: object }) => {
      // The empty list makes this count mounts, not renders, so a new view can be told from one
      // that was merely drawn again.
      useEffect(() => mockOpened(), []);
      useImperativeHandle(ref, () => ({ injectJavaScript: mockRun }));
      return createElement(View, { testID: 'page', ...props });
    },
  };
});
/**
 * The script sees `window` as `mockPage`. Code that broke out of the address would leave `stolen`
 * on it, and the exact comparison would fail.
 */
const mockRun = (script: string) => runInNewContext(script, { window: mockPage });

jest.mock('../phoneSystem', () => {
  // One object for all callers: a test that changes its answer must reach the same function that
  // the frame asks.
  const system = { doWebViewsAvoidKeyboard: jest.fn(() => true) };
  return { phoneSystem: () => system };
});
jest.mock('../pickers/camera', () => ({ requestCameraPermissionsAsync: jest.fn(async () => undefined) }));

beforeEach(() => jest.clearAllMocks());

function open(page: Partial<WebPageProps> = {}) {
  const frame = createRef<WebPageHandle>();
  render(
    <HeaderHeightContext value={100}>
      <WebFrame
        ref={frame}
        source="https://sellvane.com"
        loader={<View />}
        renderFailure={reload => <Pressable testID="try again" onPress={reload} />}
        {...page}
      />
    </HeaderHeightContext>,
  );
  return frame.current!;
}

test.each([
  'https://dubai.sellvane.com/en/place-an-ad/motors/used-cars/new/?a=1&b=2',
  `https://dubai.sellvane.com/'; window.stolen = true; //"; window.stolen = true; //\\\n`,
])('a page is sent on to %j, and nothing in the address is run', address => {
  open().redirect(address);
  expect(mockPage).toEqual({ location: { href: address } });
});

test.each(['contentProcessDidTerminate', 'renderProcessGone'])(
  'a page whose process has ended (%s) begins anew in another view, by its button or the back key',
  event => {
    // The first view is mount 1. The button brings mount 2, which ends as well, and going back
    // brings mount 3, because the frame then has no view whose history it could use.
    const frame = open();
    fireEvent(screen.getByTestId('page'), event);
    expect(screen.queryByTestId('page')).toBeNull();
    fireEvent.press(screen.getByTestId('try again'));
    fireEvent(screen.getByTestId('page'), event);
    act(() => frame.goBack());
    expect(screen.getByTestId('page')).toBeVisible();
    expect(mockOpened).toHaveBeenCalledTimes(3);
  },
);

test('a page that the line has lost is asked for again by its own address', () => {
  const lost = 'https://sellvane.com/paid';
  open({ onLoadFailed: () => lost });
  fireEvent(screen.getByTestId('page'), 'error');
  fireEvent.press(screen.getByTestId('try again'));
  expect(screen.getByTestId('page').props.source).toEqual({ uri: lost });
});

test.each([
  ['an older web view makes room', false, 350],
  ['a newer one does so by itself', true, 0],
])('for the keyboard %s', async (_, doAvoid, room) => {
  // Has to come before `open`: the frame asks once, in the initial value of its state, and keeps
  // the answer.
  jest.mocked(phoneSystem().doWebViewsAvoidKeyboard).mockReturnValueOnce(doAvoid);
  open();
  const frame = screen.root;
  await act(async () => {
    fireEvent(frame, 'layout', {
      persist() {},
      nativeEvent: { layout: { x: 0, y: 0, width: 360, height: 650 } },
    });
    // The keyboard's top at 400, less the header's 100, is 300 within the page. The page reaches
    // down to 650, so 350 of it are covered.
    DeviceEventEmitter.emit('keyboardDidShow', { endCoordinates: { screenY: 400, height: 350 } });
  });
  expect(StyleSheet.flatten(frame.props.style).paddingBottom ?? 0).toBe(room);
});

// The one call rests on `isAndroid` being true in these tests, as the room of 350 above does.
test.each([undefined, true])(
  'the camera is asked for by pages that take pictures alone: %p',
  takesPictures => {
    open({ takesPictures });
    expect(requestCameraPermissionsAsync).toHaveBeenCalledTimes(takesPictures ? 1 : 0);
  },
);
