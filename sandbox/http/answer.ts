type AnswerParts = {
  status?: number;
  headers?: Record<string, string>;
  /** One of these three; none sends an empty body. */
  json?: unknown;
  html?: string;
  bytes?: Uint8Array;
};

/** An answer that is more than a JSON body with status 200. Handlers return it, or throw it to stop there. */
export class Answer {
  constructor(readonly parts: AnswerParts) {}
}

export const answer = (parts: AnswerParts) => new Answer(parts);

export const svgAnswer = (svg: string) =>
  answer({ bytes: Buffer.from(svg), headers: { 'content-type': 'image/svg+xml' } });

export const refuse = (status: number, json: unknown) => new Answer({ status, json });
