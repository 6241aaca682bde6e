import type { With } from './requests/received';

/** Makes a value of whatever was sent or stored in its place, or nothing when it is of no use. */
export type Reader<Value> = (sent: unknown) => Value | undefined;

export type Read<Of> = Of extends Reader<infer Value> ? Value : never;

/** Amounts and mileages come as numbers or as texts of digits. */
export const number: Reader<number> = sent => {
  const value = typeof sent === 'string' && sent.trim() ? Number(sent) : sent;
  return typeof value === 'number' && Number.isFinite(value) ? value : undefined;
};

/** Also for ids that come from outside, as those of a push do. */
export const wholeNumber: Reader<number> = sent =>
  (typeof sent === 'number' || typeof sent === 'string') && /^\d{1,15}$/.test(String(sent))
    ? Number(sent)
    : undefined;

export const text: Reader<string> = sent =>
  typeof sent === 'string' ? sent : typeof sent === 'number' ? String(sent) : undefined;

export const flag: Reader<boolean> = sent => (sent == null ? undefined : Boolean(sent) && sent !== 'false');

const isObject = (sent: unknown): sent is Record<string, unknown> =>
  typeof sent === 'object' && sent !== null;

/** The usable entries. The realtime database keeps a list with gaps as a map. */
export const listOf =
  <Entry>(read: Reader<Entry>): Reader<Entry[]> =>
  sent =>
    isObject(sent)
      ? Object.values(sent)
          .map(entry => read(entry))
          .filter(entry => entry !== undefined)
      : undefined;

/** Whatever it is. */
export const anything: Reader<unknown> = sent => sent ?? undefined;

/** The usable entries, by their names. */
export const mapOf =
  <Entry>(read: Reader<Entry>): Reader<Record<string, Entry>> =>
  sent =>
    isObject(sent)
      ? Object.fromEntries(
          Object.entries(sent).flatMap(([name, entry]) => {
            const value = read(entry);
            return value === undefined ? [] : [[name, value] as const];
          }),
        )
      : undefined;

export type ById<Entry> = Partial<Record<number, Entry>>;

/** The realtime database hands a map with small ids over as a list. */
export const byId: <Entry>(read: Reader<Entry>) => Reader<ById<Entry>> = mapOf;

type Fields<Shape> = { [Field in keyof Shape]?: Read<Shape[Field]> };

/** A record of the named fields and no others. Any may be absent; without a `needed` one there is no record. */
export function record<Shape extends Record<string, Reader<unknown>>, Needed extends keyof Shape = never>(
  shape: Shape,
  ...needed: Needed[]
): Reader<With<Fields<Shape>, Needed>> {
  const readers = Object.entries(shape);
  return sent => {
    if (!isObject(sent)) return undefined;
    const fields: Record<PropertyKey, unknown> = {};
    for (const [name, read] of readers) {
      const value = read(sent[name]);
      if (value !== undefined) fields[name] = value;
    }
    return needed.every(name => name in fields) ? (fields as With<Fields<Shape>, Needed>) : undefined;
  };
}

/** A record of exactly these fields. */
export const wholeRecord = <Shape extends Record<string, Reader<unknown>>>(shape: Shape) =>
  record(shape, ...(Object.keys(shape) as (keyof Shape)[]));

/** A record of the named fields, with whatever else it holds: for one that is stored again, or that others read as well. */
export function openRecord<Shape extends Record<string, Reader<unknown>>, Needed extends keyof Shape = never>(
  shape: Shape,
  ...needed: Needed[]
): Reader<With<Fields<Shape>, Needed>> {
  const readFields = record(shape, ...needed);
  return sent => {
    const fields = readFields(sent);
    const others = Object.entries(Object(sent)).filter(([name]) => !(name in shape));
    return fields && { ...Object.fromEntries(others), ...fields };
  };
}
