import type { IncomingMessage } from 'node:http';

export type UploadedFile = { name: string; type: string; size: number; href: string };

export type StoredFile = { type: string; bytes: Uint8Array };

export type CallRequest = {
  method: string;
  path: string;
  params: unknown;
  query: URLSearchParams;
  /** Names in lower case. */
  headers: Record<string, string>;
  /** The JSON object or the form's fields; empty without a body. */
  fields: Record<string, unknown>;
  /** The body as the record of requests shows it. */
  body: unknown;
  bytes: Buffer;
  /** Scheme, host and port that the caller used: answers build their addresses from it. */
  origin: string;
};

export const languageOf = ({ headers }: CallRequest) => (headers['accept-language'] === 'ar' ? 'ar' : 'en');

type KeepFile = (file: File, bytes: Uint8Array) => UploadedFile;

export async function readRequest(incoming: IncomingMessage, keepFile: KeepFile): Promise<CallRequest> {
  const headers = Object.fromEntries(
    Object.entries(incoming.headers).map(([name, value]) => [
      name,
      Array.isArray(value) ? value.join(', ') : (value ?? ''),
    ]),
  );
  const origin = `http://${headers.host ?? '127.0.0.1'}`;
  const url = new URL(incoming.url ?? '/', origin);
  const chunks: Buffer[] = [];
  for await (const chunk of incoming) chunks.push(chunk as Buffer);
  const bytes = Buffer.concat(chunks);
  const body = await readBody(bytes, headers['content-type'] ?? '', keepFile);
  return {
    method: incoming.method ?? 'GET',
    path: url.pathname,
    params: {},
    query: url.searchParams,
    headers,
    fields: isRecord(body) ? body : {},
    body,
    bytes,
    origin,
  };
}

async function readBody(bytes: Buffer, type: string, keepFile: KeepFile): Promise<unknown> {
  if (bytes.length === 0) return null;
  if (/^multipart\/form-data|^application\/x-www-form-urlencoded/.test(type)) {
    try {
      const form = await new Response(new Uint8Array(bytes), {
        headers: { 'content-type': type },
      }).formData();
      const fields: Record<string, unknown> = {};
      for (const [name, value] of form as unknown as Iterable<[string, string | File]>) {
        fields[name] =
          typeof value === 'string' ? value : keepFile(value, new Uint8Array(await value.arrayBuffer()));
      }
      return fields;
    } catch {
      // a form without a boundary, say: the record shows the raw text, the call misses its fields
      return bytes.toString('utf8');
    }
  }
  if (/^(image|audio|video)\/|^application\/(pdf|octet-stream)/.test(type)) {
    return { type, size: bytes.length };
  }
  const text = bytes.toString('utf8');
  try {
    return JSON.parse(text);
  } catch {
    return text;
  }
}

export const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** A field as a list; what is none has no entries. */
export const listOf = (value: unknown): unknown[] => (Array.isArray(value) ? value : []);

/** A field as text: forms send texts, JSON bodies may send numbers. */
export function textOf(value: unknown): string {
  return typeof value === 'string' ? value : typeof value === 'number' ? String(value) : '';
}
