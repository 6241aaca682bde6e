import { createHash } from 'node:crypto';
import type { Json } from './database';

/**
 * The SDK's hash of a value. It sends that of what it holds along when it asks for a path again, and needs no answer
 * when nothing has changed.
 */
export function hashOf(value: Json | undefined): string {
  if (value === null || value === undefined) return '';
  if (typeof value !== 'object')
    return digest(`${typeof value}:${typeof value === 'number' ? bitsOf(value) : value}`);
  const children = Object.entries(value)
    .map(([key, child]) => [key, hashOf(child)] as const)
    .filter(([, hash]) => hash)
    .sort(([a], [b]) => inOrder(a, b));
  return children.length ? digest(children.map(([key, hash]) => `:${key}:${hash}`).join('')) : '';
}

const digest = (text: string) => createHash('sha1').update(text).digest('base64');

function bitsOf(value: number) {
  const bytes = Buffer.alloc(8);
  bytes.writeDoubleBE(value);
  return bytes.toString('hex');
}

/** Whole numbers come first, by their size. */
function inOrder(a: string, b: string) {
  const [first, second] = [rankOf(a), rankOf(b)];
  if (first !== second) return first - second;
  return a < b ? -1 : 1;
}

const rankOf = (key: string) => (/^-?\d{1,10}$/.test(key) ? Number(key) : Infinity);
