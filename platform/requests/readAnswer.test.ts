/*
 * Checks where `readAnswer` draws the line between a whole answer and a broken one.
 */
import { readAnswer } from './readAnswer';

const answer = (text: string, length?: number) =>
  ({
    text: async () => text,
    headers: new Headers(length === undefined ? {} : { 'Content-Length': `${length}` }),
  }) as Response;

test.each([
  ['{"a":null,"b":1}', 16, { json: { b: 1 } }],
  ['done', 4, { text: 'done' }],
  ['', 0, { text: '' }],
  ['', undefined, { text: '' }],
])('a whole answer: %j of %p bytes', async (text, length, expected) => {
  await expect(readAnswer(answer(text, length))).resolves.toEqual(expected);
});

// Unparsable text that begins like an object, a list or a string is cut. An empty one is cut when
// its announced length is above 0.
test.each([
  ['{"a":1', undefined],
  [' [{"a":1},', undefined],
  ['"do', undefined],
  ['', 16],
])('half an answer: %j of %p bytes', async (text, length) => {
  await expect(readAnswer(answer(text, length))).rejects.toMatchObject({ kind: 'cut' });
});
