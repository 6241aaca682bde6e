import { act, configure, fireEventAsync, render, screen, waitFor } from '@testing-library/react-native';
import { registerRootComponent } from 'expo';
import Constants from 'expo-constants';
import { format } from 'node:util';
import type { ComponentType } from 'react';
import type { ReactTestRendererNode } from 'react-test-renderer';
import { SETTING_KEYS } from '#/core/settingKeys';
import { AUCTION_SETTING_KEYS } from '../auction-app-module/src/Config/settingKeys';
import { setting } from '../native/settings';
import { startSandbox } from '../sandbox/server';
import { isDeaf } from './isDeaf';

jest.mock('expo-constants', () => ({ expoConfig: {} }));
jest.mock('expo', () => ({ ...jest.requireActual('expo'), registerRootComponent: jest.fn() }));
jest.mock('#/core/services/crashReports');

// The first look at a screen waits until its code has been translated.
configure({ asyncUtilTimeout: 60_000 });

type TestId = string | RegExp;

/** What React and the libraries would put into a red box. */
const complaints: string[] = [];
/** Jest gets the swipeable rows' library in a compiled form, in which Babel finds only some of its worklets. */
const JEST_ONLY = /Some of the callbacks in the gesture are worklets/;

/** Runs `index.ts` as an Android phone does, without any key, against a sandbox of its own. */
export async function startPhone() {
  const sandbox = await startSandbox({ port: 0, webPort: 0, delayMs: 0 });
  const origin = `http://127.0.0.1:${sandbox.port}`;
  const defaults = [...SETTING_KEYS, ...AUCTION_SETTING_KEYS].map(key => [key, setting(key)]);
  Constants.expoConfig!.extra = { ...Object.fromEntries(defaults), origin };
  Object.assign(globalThis, {
    WebSocket: require('faye-websocket').Client,
    fetch: (address: string, options: RequestInit) =>
      `${address}`.startsWith(origin)
        ? nodeFetch(address, options)
        : Promise.reject(new Error(`Outside the sandbox: ${address}`)),
  });

  jest.spyOn(console, 'error').mockImplementation((...said) => {
    if (!JEST_ONLY.test(`${said[0]}`)) complaints.push(format(...said));
  });

  // Choosing a language restarts the app.
  await (require('#/core/storage') as typeof import('#/core/storage')).setLanguagePreference('en');
  require('../index');
  const App = jest.mocked(registerRootComponent).mock.calls[0]![0] as ComponentType;
  render(<App />);
  // The app goes on by itself between two steps, as answers arrive.
  Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: false });

  return async function stop() {
    await act(async () => screen.unmount());
    await sandbox.close();
  };
}

/** Waits for an element of the screen in front. Fails on what would have gone wrong on a phone until then. */
export async function see(id: TestId) {
  const found = await waitFor(() => (reports().length > 0 ? [] : screen.getAllByTestId(id)), {
    onTimeout: () =>
      new Error(
        `No ${id} among: ${[...new Set(screen.queryAllByTestId(/./).map(({ props }) => props.testID))].join(' ')}`,
      ),
  });
  expect({
    reports: reports(),
    textsOutsideText: [screen.toJSON() ?? []].flat().flatMap(looseTexts),
  }).toEqual({
    reports: [],
    textsOutsideText: [],
  });
  // A field shares its id with its frame, which comes first.
  return found.at(-1)!;
}

/** Waits as a person does for a button that takes no tap in its first moment. */
export async function tap(id: TestId) {
  const element = await see(id);
  await waitFor(() => expect(isDeaf(element)).toBe(false));
  await fireEventAsync.press(element);
}

export const type = async (id: TestId, text: string) => fireEventAsync.changeText(await see(id), text);

/** Opens a page, waits for what it loads and returns. */
export async function visit(opener: TestId, loaded: TestId) {
  await tap(opener);
  await see(loaded);
  await tap('page-back-btn');
}

/** Closes the sheet in front, and waits until it has gone. */
export async function closeSheet(button: TestId = 'bottomsheet-close-btn') {
  await tap(button);
  await waitFor(() => expect(screen.queryByTestId('bottomsheet')).toBeNull());
}

/** Opens a picker, and applies one of its entries. */
export async function pick(picker: TestId) {
  await tap(picker);
  await tap('options-option-btn');
  await closeSheet('options-apply-btn');
}

function reports() {
  const { recordError } =
    require('#/core/services/crashReports') as typeof import('#/core/services/crashReports');
  return [...complaints, ...jest.mocked(recordError).mock.calls.map(([error]) => error.message)];
}

/** A browser draws a text outside `Text`; a phone does not. */
function looseTexts(node: ReactTestRendererNode): string[] {
  if (typeof node === 'string') return [node];
  return node.type === 'Text' ? [] : (node.children ?? []).flatMap(looseTexts);
}
