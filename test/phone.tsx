import { act, configure, fireEventAsync, render, screen, waitFor } from '@testing-library/react-native';
import { registerRootComponent } from 'expo';
import Constants from 'expo-constants';
import { format } from 'node:util';
import type { ComponentType } from 'react';
import { StyleSheet } from 'react-native';
import type { ReactTestRendererNode } from 'react-test-renderer';
import { SETTING_KEYS } from '#/core/settingKeys';
import { AUCTION_SETTING_KEYS } from '../auction-app-module/src/Config/settingKeys';
import { setting } from '../native/settings';
import { startSandbox } from '../sandbox/server';

jest.mock('expo-constants', () => ({ expoConfig: {} }));
jest.mock('expo', () => ({ ...jest.requireActual('expo'), registerRootComponent: jest.fn() }));
jest.mock('#/core/services/crashReports');
// Translating a screen's code halts the sandbox too: on a slow machine, for longer than a request may take.
jest.mock('@sellvane/platform/requests/timeLimit', () => ({ withTimeLimit: (work: unknown) => work }));

// The first look at a screen waits for that translation.
configure({ asyncUtilTimeout: 180_000 });

type TestId = string | RegExp;

/** What React and the libraries would put into a red or a yellow box, and requests that got no answer. */
const complaints: string[] = [];
const HARMLESS = [
  // Jest gets the swipeable rows' library in a compiled form, in which Babel finds only some of its worklets.
  /Some of the callbacks in the gesture are worklets/,
  // The auctions are handed the logout as a parameter. That matters to who stores the navigation's state: nobody.
  /Non-serializable values[^]*params\.logout/,
];

function complain(...said: unknown[]) {
  const complaint = format(...said);
  if (!HARMLESS.some(known => known.test(complaint))) complaints.push(complaint);
}

/** Runs `index.ts` as an Android phone does, without any key, against a sandbox of its own. */
export async function startPhone() {
  const sandbox = await startSandbox({ port: 0, webPort: 0, delayMs: 0, rivals: false });
  const origin = `http://127.0.0.1:${sandbox.port}`;
  const defaults = [...SETTING_KEYS, ...AUCTION_SETTING_KEYS].map(key => [key, setting(key)]);
  Constants.expoConfig!.extra = { ...Object.fromEntries(defaults), origin };
  Object.assign(globalThis, {
    WebSocket: require('faye-websocket').Client,
    fetch: (address: string, options: RequestInit) =>
      `${address}`.startsWith(origin)
        ? nodeFetch(address, options).catch((failure: Error) => {
            // A read that nobody waits for any more is ended.
            if (!options.signal?.aborted) complain(address, failure.cause ?? failure);
            throw failure;
          })
        : Promise.reject(new Error(`Outside the sandbox: ${address}`)),
  });

  jest.spyOn(console, 'error').mockImplementation(complain);
  jest.spyOn(console, 'warn').mockImplementation(complain);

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
  const found = await waitFor(() => (reports().length > 0 ? undefined : inFront(id)), {
    onTimeout: () =>
      new Error(
        `No ${id} among: ${[...new Set(screen.queryAllByTestId(/./).map(({ props }) => props.testID))].join(' ')}`,
      ),
  });
  expect({
    reports: reports(),
    textsOutsideText: drawing().flatMap(looseTexts),
    textsCutOff: drawing().flatMap(node => cutTexts(node)),
  }).toEqual({ reports: [], textsOutsideText: [], textsCutOff: [] });
  return found!;
}

/**
 * The library's search is slow in a whole app, and `getBy…` prints all of it at each miss: asked again and again,
 * they leave the app no time to go on. The plain drawing tells much sooner whether the search is worth it.
 */
function inFront(id: TestId) {
  // A field shares its id with its frame, which comes first.
  const found = isDrawn(id) && screen.queryAllByTestId(id).at(-1);
  if (!found) throw new Error('Not yet');
  return found;
}

const drawing = () => [screen.toJSON() ?? []].flat();

const isDrawn = (id: TestId, nodes: ReactTestRendererNode[] = drawing()): boolean =>
  nodes.some(node => {
    if (typeof node === 'string') return false;
    const { testID = '' } = node.props;
    return (typeof id === 'string' ? id === testID : id.test(testID)) || isDrawn(id, node.children ?? []);
  });

export const tap = async (id: TestId) => fireEventAsync.press(await see(id));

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
  await waitFor(() => expect(isDrawn('bottomsheet')).toBe(false));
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

/** Texts that lose their lower part once the user has set the phone's text to twice its size. */
function cutTexts(node: ReactTestRendererNode, room = Infinity): string[] {
  if (typeof node === 'string') return [];
  const { allowFontScaling, maxFontSizeMultiplier: most = 2 } = node.props;
  const { height, fontSize = 14, lineHeight = 1.2 * fontSize } = StyleSheet.flatten(node.props.style) ?? {};
  if (node.type === 'Text') {
    const isCut = allowFontScaling !== false && lineHeight * Math.min(most, 2) > room;
    return isCut ? [`${node.children}, ${lineHeight} high, in a box of ${room}`] : [];
  }
  const inside = typeof height === 'number' ? Math.min(height, room) : room;
  return (node.children ?? []).flatMap(child => cutTexts(child, inside));
}
