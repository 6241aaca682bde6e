export interface Answer<Body = unknown> {
  status: number;
  /** Names in lower case. */
  headers: Record<string, string | undefined>;
  data: Body;
}

export class RequestFailure extends Error {
  /** What the back office answered; absent when it did not. */
  readonly response?: Answer;
  /** Set when the phone was offline and nothing was sent. */
  readonly networkRetry?: true;

  constructor(message: string, details: Pick<RequestFailure, 'response' | 'networkRetry'> = {}) {
    super(message);
    Object.assign(this, details);
  }
}

export const offlineFailure = () => new RequestFailure('Not connected to internet', { networkRetry: true });
