/*
 * Drives the watch over the line together with a list node and an auction node, on a fake line
 * whose speed, delay and values the tests set, and in fake time. `openAuction` attaches both
 * listeners, `pass` and `app` move time and the app's state, and the tests then read what was
 * heard, whether it counts as up to date and how often the line was opened. The fake line and its
 * count of openings carry over from test to test, so openings are counted from a starting point
 * and each test has to leave its screen.
 */
import { act, renderHook } from '@testing-library/react-native';
import { AppState, type AppStateStatus } from 'react-native';
import { fakeLine } from '../../test/fakeLine';
import { ConfigManager } from '../Config/ConfigManager';
import { useClock } from '../Time/useClock';
import { useIsUpToDate } from './line';
import { auctionNode, liveAuctionsNode } from './nodes';

jest.mock('./loadSdk', () => ({ loadSdk: async () => require('./sdk') }));

const HOUR = 3_600_000;
/**
 * The list of 600 KB takes 600,000 / 25,000 = 24 seconds at this speed, so it is still missing
 * after 20 seconds and there after 30.
 */
const SLOW = 25_000;

// One for all tests: the connection to the database outlives each of them.
jest.useFakeTimers();
const line = fakeLine({});
const appListeners = new Set<(state: AppStateStatus) => void>();

beforeAll(() => {
  ConfigManager.configure({ origin: 'http://database.example' });
  // `remove` has to work here, or a watch that has ended would still answer to the changes of
  // state in later tests.
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_, listener) => {
    appListeners.add(listener);
    return { remove: () => void appListeners.delete(listener) };
  });
});
beforeEach(() => {
  line.speed = Infinity;
  line.delay = 0;
  line.values = { 'auctions/1': { id: 1, highest_bid: 42_000 }, live_auctions: auctions(42_000) };
});

/** 600 KB, as 200 live ones are. */
const auctions = (highest_bid: number) =>
  Object.fromEntries(
    Array.from({ length: 200 }, (_, id) => [`a${id}`, { id, highest_bid, about: 'x'.repeat(3000) }]),
  );

const fail = (failure: unknown) => {
  throw failure;
};
/**
 * The async form lets promises settle between the timers; the sign-in and the watch's questions
 * both wait for some.
 */
const pass = (seconds: number) => act(() => jest.advanceTimersByTimeAsync(seconds * 1000));
const app = (state: AppStateStatus) => act(() => appListeners.forEach(tell => tell(state)));

/** Listens to the list of the auctions and to one of them, as its screen above the list does. */
function openAuction() {
  // The list is followed first, so it would also come back first after a break if
  // `askForListsLast` did not move it behind the auction.
  const heard: { list?: number; price?: number } = {};
  const ends = [
    liveAuctionsNode.follow(list => (heard.list = list![0]!.highest_bid), fail),
    auctionNode(1)!.follow(auction => (heard.price = auction!.highest_bid), fail),
  ];
  const { result } = renderHook(useIsUpToDate);
  const opened = line.opened;
  return {
    heard,
    isUpToDate: () => result.current,
    reopened: () => line.opened - opened,
    leave: () => act(() => ends.forEach(end => end())),
  };
}

test('on a slow line a long list is waited for, and after a break the price comes before it', async () => {
  line.speed = SLOW;
  const screen = openAuction();
  await pass(20);
  expect([screen.heard.list, screen.isUpToDate()]).toEqual([undefined, false]);
  await pass(10);
  expect([screen.heard, screen.isUpToDate()]).toEqual([{ list: 42_000, price: 42_000 }, true]);
  // This one is the first opening. The watch looks every 3 seconds, but finds more bytes received
  // each time and goes on waiting without opening the line anew.
  expect(screen.reopened()).toBe(1);

  line.values = { 'auctions/1': { id: 1, highest_bid: 50_000 }, live_auctions: auctions(50_000) };
  act(() => line.cut());
  await pass(3);
  expect([screen.heard, screen.isUpToDate()]).toEqual([{ list: 42_000, price: 50_000 }, false]);
  await pass(30);
  expect([screen.heard, screen.isUpToDate()]).toEqual([{ list: 50_000, price: 50_000 }, true]);
  expect(screen.reopened()).toBe(2);
  screen.leave();
});

test('a line that answers late is not taken for a dead one again and again', async () => {
  line.delay = 4000;
  const screen = openAuction();
  await pass(20);
  // Counted only from here, as the first wait of 3 seconds is too short for this line. Once an
  // answer has taken about 4 seconds, the wait becomes twice that, about 8, and the line is left
  // alone.
  const opened = screen.reopened();
  expect(screen.isUpToDate()).toBe(true);
  await pass(60);
  expect([screen.isUpToDate(), screen.reopened()]).toEqual([true, opened]);
  screen.leave();
});

test('a silent line is opened anew within seconds, and gets more time at each try', async () => {
  const screen = openAuction();
  await pass(2);
  expect(screen.isUpToDate()).toBe(true);
  const opened = screen.reopened();
  line.speed = 0;
  // The next question goes out about 3 seconds after the last answer and is given up 3 seconds
  // later, at second 6. The wait then doubles to 6 seconds, so the second reopening falls at
  // second 12: not yet at 11, but done by 14.
  await pass(5);
  expect([screen.isUpToDate(), screen.reopened() - opened]).toEqual([false, 1]);
  await pass(4);
  expect(screen.reopened() - opened).toBe(1);
  await pass(3);
  expect(screen.reopened() - opened).toBe(2);
  line.speed = Infinity;
  await pass(1);
  expect(screen.isUpToDate()).toBe(true);
  screen.leave();
});

test('in the background nothing is asked, and a return trusts nothing that was shown before', async () => {
  const screen = openAuction();
  await pass(2);
  const opened = screen.reopened();
  const stay = async (seconds: number) => {
    app('background');
    await pass(seconds);
    app('active');
    expect(screen.isUpToDate()).toBe(false);
  };
  // 20 seconds are within `SHORT_ABSENCE` (30), so the same line is only asked again; the 60
  // seconds below are beyond it, so the line is opened anew.
  await stay(20);
  await pass(1);
  expect([screen.isUpToDate(), screen.reopened() - opened]).toEqual([true, 0]);
  await stay(60);
  await pass(1);
  expect([screen.isUpToDate(), screen.reopened() - opened]).toEqual([true, 1]);
  screen.leave();
});

/** How many seconds the countdowns are off. */
function followClock() {
  const { result } = renderHook(() => useClock(now => now));
  // Setting the system time moves `Date` but not the fake `performance.now()`, so this sum stays
  // the database's time whatever the phone's clock does.
  return () => Math.abs(result.current - (performance.now() + line.clock) / 1000);
}

test.each<[string, { phone: number; database?: number; isAway?: boolean }]>([
  ['the clock is put forward', { phone: HOUR }],
  ['the clock is put back', { phone: -HOUR }],
  ['the clock is put forward in the settings', { phone: HOUR, isAway: true }],
  ['the clock is put back in the settings', { phone: -HOUR, isAway: true }],
  ['the phone sleeps', { phone: HOUR, database: HOUR, isAway: true }],
])('countdowns are right after %s', async (_, { phone, database = 0, isAway }) => {
  const screen = openAuction();
  const fault = followClock();
  await pass(2);
  expect(fault()).toBeLessThan(2);

  if (isAway) app('background');
  // `performance.now()` stands still while some phones sleep.
  jest.setSystemTime(Date.now() + phone);
  line.clock += database;
  if (isAway) app('active');
  await pass(1);
  expect(fault()).toBeLessThan(2);
  await pass(10);
  expect(fault()).toBeLessThan(2);
  screen.leave();
});

test('countdowns are right after the phone falls asleep while a line opens, and reads late what time it is', async () => {
  const screen = openAuction();
  const fault = followClock();
  await pass(2);
  act(() => line.cut());
  line.speed = 0;
  await pass(2);
  // The line is not open at this moment, so the watch notes `-Infinity` as the time of leaving and
  // reopens on return, though 20 seconds would otherwise be a short absence. A time read 20
  // seconds late would break the limit of 2.
  app('background');
  await pass(20);
  line.speed = Infinity;
  app('active');
  await pass(2);
  expect(fault()).toBeLessThan(2);
  screen.leave();
});
