/**
 * A record as a back end sends it: any field may be missing, at any depth. None is null, since `withoutNulls` has run
 * over it. An API function turns it into the record that screens can rely on.
 */
export type Received<Sent> = unknown extends Sent
  ? Sent
  : Sent extends readonly (infer Entry)[]
    ? Received<NonNullable<Entry>>[]
    : Sent extends object
      ? { [Field in keyof Sent]?: Received<Exclude<Sent[Field], null | undefined>> }
      : Sent;

export type With<Record, Field extends keyof Record> = Record & { [F in Field]-?: NonNullable<Record[F]> };

/** Back ends send null for what is empty. Here it becomes an absent field or entry, which default values catch. */
export function withoutNulls(value: unknown): unknown {
  if (Array.isArray(value)) return value.filter(entry => entry != null).map(withoutNulls);
  if (typeof value !== 'object' || value === null) return value ?? undefined;
  return Object.fromEntries(
    Object.entries(value).flatMap(([name, field]) => (field == null ? [] : [[name, withoutNulls(field)]])),
  );
}

export const hasFields = <Record extends object, Field extends keyof Record>(
  record: Record | undefined,
  ...fields: Field[]
): record is With<Record, Field> =>
  typeof record === 'object' && record !== null && fields.every(field => record[field] != null);

/** A list of nothing may come as null, or not at all. Its count tells that from an answer that has failed. */
export const orNone = <Entry>(list: Entry[] | undefined, count: number | undefined) =>
  list ?? (count === 0 ? [] : undefined);

/** The entries that hold the named fields: `entriesWith(answer.listings, 'id')`. What is no list has none. */
export const entriesWith = <Entry extends object, Field extends keyof Entry>(
  list: readonly Entry[] | undefined,
  ...fields: Field[]
): With<Entry, Field>[] =>
  Array.isArray(list) ? (list as Entry[]).filter(entry => hasFields(entry, ...fields)) : [];
