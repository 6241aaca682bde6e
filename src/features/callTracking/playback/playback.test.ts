import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act } from '@testing-library/react-native';
import { createAudioPlayer } from 'expo-audio';
import { createElement } from 'react';
import { saveTokens } from '#/core/storage';
import { renderWithProviders } from '#test/renderWithProviders';
import { createPlayback, type Playback } from './createPlayback';
import { openSound } from './openSound';
import { usePlayback } from './usePlayback';

jest.mock('@sellvane/platform/device', () => ({ ...jest.requireActual('@sellvane/platform/device') }));
jest.mock('expo-audio', () => ({ createAudioPlayer: jest.fn() }));
jest.mock('#/core/client/botProtection', () => ({
  botProtectionHeaders: async () => ({ 'X-D-Token': 'human' }),
}));

const A = 'https://files.example/recordings/17/';
const B = 'https://files.example/recordings/18/';

/** Stands for the phone's player, and reports what the test tells it to. */
function fakePlayer() {
  let listener = (_: object) => {};
  return {
    ...{ play: jest.fn(), pause: jest.fn(), remove: jest.fn(), release: jest.fn() },
    seekTo: jest.fn(async () => {}),
    addListener: (_: string, heard: typeof listener) => ((listener = heard), { remove() {} }),
    report: (status: object = {}) => listener({ isLoaded: true, duration: 5, currentTime: 0, ...status }),
  };
}

function setUp() {
  const [onPlay, onUnplayable] = [jest.fn(), jest.fn()];
  const renewAccess = async () => saveTokens({ access_token: 'renewed', refresh_token: 'r' });
  const playback = createPlayback({ openSound, renewAccess, onPlay, onUnplayable });
  async function press(recording: string) {
    const player = fakePlayer();
    jest.mocked(createAudioPlayer).mockReturnValueOnce(player as never);
    playback.playAudio(recording);
    await jest.advanceTimersByTimeAsync(0);
    return player;
  }
  return { playback, press, onPlay, onUnplayable };
}

beforeEach(() => {
  jest.useFakeTimers();
  jest.mocked(createAudioPlayer).mockReset();
});

test('a phone streams from the marketplace with the newest token, and counts each start', async () => {
  const { playback, press, onPlay } = setUp();
  saveTokens({ access_token: 'fresh', refresh_token: 'r' });
  const player = await press(A);
  expect(jest.mocked(createAudioPlayer).mock.calls[0]![0]).toEqual({
    uri: expect.stringMatching(/\/dealer\/v1\/leads\/calltrackings\/17\/stream\/$/),
    headers: { 'X-Access-Token': 'fresh', 'X-D-Token': 'human' },
  });

  player.report({ isLoaded: false });
  expect(playback.stateOf(A).phase).toBe('loading');
  player.report();
  playback.pauseAudio(A);
  playback.seekAudio(A, 2500);
  playback.playAudio(A);
  await jest.advanceTimersByTimeAsync(60_000);
  expect(playback.stateOf(A)).toEqual({ phase: 'playing', position: 2500, length: 5000 });
  expect(player.seekTo).toHaveBeenCalledWith(2.5);
  expect(onPlay).toHaveBeenCalledTimes(2);
});

test('an interrupted recording keeps its place on show, and one overtaken while loading never sounds', async () => {
  const { playback, press } = setUp();
  const first = await press(A);
  first.report();
  first.report({ playing: true, currentTime: 2 });

  const overtaken = await press(B);
  expect(playback.stateOf(A)).toEqual({ phase: 'idle', position: 2000, length: 5000 });
  const again = await press(A);
  overtaken.report();
  again.report();
  expect([first, overtaken, again].map(({ release }) => release.mock.calls.length)).toEqual([1, 1, 0]);
  expect(overtaken.play).not.toHaveBeenCalled();
  expect(playback.stateOf(A)).toEqual({ phase: 'playing', position: 0, length: 5000 });
});

test('a recording that was still being opened when its screen went is let go', async () => {
  const { playback, press } = setUp();
  const opening = press(A);
  playback.stop();
  expect((await opening).release).toHaveBeenCalled();
});

test('a recording does not go on aloud without the headphones, nor after a return to the app', async () => {
  let unplug = () => {};
  jest.spyOn(jest.requireMock('@sellvane/platform/phoneSystem'), 'phoneSystem').mockReturnValue({
    addListener: (_: string, heard: () => void) => ((unplug = heard), { remove() {} }),
  });
  const hear = jest.fn<void, [Playback]>();
  const Calls = () => (hear(usePlayback()), null);
  const { Navigator, Screen } = createNativeStackNavigator();
  const screen = createElement(Screen, { name: 'Calls', component: Calls });
  await renderWithProviders(createElement(Navigator, null, screen));
  const playback = hear.mock.lastCall![0];
  const player = fakePlayer();
  jest.mocked(createAudioPlayer).mockReturnValueOnce(player as never);
  await act(async () => {
    playback.playAudio(A);
    await jest.advanceTimersByTimeAsync(0);
    player.report();
    player.report({ playing: true, currentTime: 2 });
    unplug();
  });
  // An iPhone's player that was only paused would go on by itself.
  expect(player.release).toHaveBeenCalled();
  expect(playback.stateOf(A)).toMatchObject({ phase: 'idle', position: 2000 });
});

test.each([
  ['it has ended', { playing: true, didJustFinish: true, currentTime: 5 }, 'idle'],
  ['it is paused just before its end', { playing: false, currentTime: 4.6 }, 'idle'],
  ['it runs through its last moments', { playing: true, currentTime: 4.9 }, 'playing'],
])('when %s', async (_, status, phase) => {
  const { playback, press } = setUp();
  const player = await press(A);
  player.report();
  player.report(status);
  expect(playback.stateOf(A)).toMatchObject({ phase, position: phase === 'idle' ? 0 : 4900 });
});

test.each([
  // Where an iPhone does not know the length, it says that it has ended at 0.
  ['as it should', false, { playing: false, didJustFinish: true, currentTime: 0 }],
  ['in a failure on an iPhone', true, { isLoaded: false, error: 'The operation could not be completed' }],
])('a recording without a length keeps its place in a pause, and ends %s', async (_, isIOS, end) => {
  const { playback, press, onUnplayable } = setUp();
  const player = await press(A);
  player.report({ duration: 0 });
  player.report({ duration: 0, playing: true, currentTime: 2 });
  playback.pauseAudio(A);
  player.report({ duration: 0, playing: false, currentTime: 2 });
  expect(playback.stateOf(A)).toEqual({ phase: 'paused', position: 2000, length: 0 });
  playback.playAudio(A);
  const phone = jest.replaceProperty(jest.requireMock('@sellvane/platform/device'), 'isIOS', isIOS);
  player.report({ duration: 0, ...end });
  phone.restore();
  expect(playback.stateOf(A)).toEqual({ phase: 'idle', position: 0, length: 0 });
  expect(onUnplayable).not.toHaveBeenCalled();
});

test('a recording that is refused is asked for once more with a new token', async () => {
  const { playback, press, onUnplayable } = setUp();
  const refused = await press(A);
  const player = fakePlayer();
  jest.mocked(createAudioPlayer).mockReturnValueOnce(player as never);
  refused.report({ isLoaded: false, error: 'Response code: 401' });
  await jest.advanceTimersByTimeAsync(0);
  expect(jest.mocked(createAudioPlayer).mock.lastCall![0]).toMatchObject({
    headers: { 'X-Access-Token': 'renewed' },
  });
  player.report();
  expect(playback.stateOf(A).phase).toBe('playing');
  expect(onUnplayable).not.toHaveBeenCalled();
});

test.each([
  ['fails', { isLoaded: false, error: 'Source error' }],
  ['is empty', { duration: 0, didJustFinish: true }],
  ['never comes', { isLoaded: false }],
])('a recording that %s says so once and gives the button back', async (_, status) => {
  const { playback, press, onUnplayable } = setUp();
  (await press(A)).report(status);
  await jest.advanceTimersByTimeAsync(20_000);
  expect(playback.stateOf(A).phase).toBe('idle');
  expect(onUnplayable).toHaveBeenCalledTimes(1);
});

test('a recording that the browser refuses to start after a long loading waits for the next tap', async () => {
  const play = jest.fn().mockReturnValueOnce(false).mockReturnValueOnce(true);
  const sound = { play, pause: jest.fn(), seek: jest.fn(), unload: jest.fn() };
  const onPlay = jest.fn();
  const playback = createPlayback({
    openSound: async (_, { onPiece, onStatus }) => {
      for (const time of [15_000, 30_000, 45_000]) setTimeout(onPiece, time);
      setTimeout(() => onStatus({ isPlaying: false, hasEnded: false, position: 0, length: 5000 }), 50_000);
      return sound;
    },
    renewAccess: jest.fn(),
    onPlay,
    onUnplayable: jest.fn(),
  });
  playback.playAudio(A);
  await jest.advanceTimersByTimeAsync(50_000);
  expect(playback.stateOf(A).phase).toBe('paused');
  expect(onPlay).not.toHaveBeenCalled();
  playback.playAudio(A);
  expect(playback.stateOf(A).phase).toBe('playing');
});
