/*
 * Pins down what a listener hears of a single write, case by case. Each case fills a new database
 * with two nodes, listens at one path and writes at another, then compares the whole list of
 * changes, so one too many fails as surely as one too few.
 */
import { type Change, type Json, makeRealtimeDatabase } from './database';

const car = { title: 'Camry', pictures: ['a', 'b'] };

// prettier-ignore
test.each<[string, listened: string, written: string, value: Json, heard: Change[]]>([
  ['just the fields that differ', 'live', 'live/1', { bid: 600, car: { ...car } }, [{ path: ['live', '1'], parts: { bid: 600 } }]],
  ['a field that is gone', 'live', 'live/1', { bid: 500, car: { ...car, pictures: ['a'] } }, [{ path: ['live', '1'], parts: { 'car/pictures/1': null } }]],
  ['a new child, whole', 'live', 'live/3', { car }, [{ path: ['live', '3'], value: { car } }]],
  ['a child that is gone', 'live', 'live/1', null, [{ path: ['live', '1'], value: null }]],
  ['its own part of a write above it', 'live/1/bid', 'live', { 1: { bid: 700 } }, [{ path: ['live', '1', 'bid'], value: 700 }]],
  ['nothing of the same value', 'live', 'live/1', { bid: 500, car: { ...car }, winner: null }, []],
  ['nothing of a neighbour', 'live/1', 'live/2/bid', 900, []],
])('a listener hears %s', (_, listened, written, value, expected) => {
  const database = makeRealtimeDatabase();
  // Filled before anyone listens, so the seed is not among the changes heard.
  database.replace({ 'live/1': { bid: 500, car }, 'live/2': { bid: 800, car } });
  const heard: Change[] = [];
  database.listen(listened, change => heard.push(change));
  database.write(written, value);
  expect(heard).toEqual(expected);
});
