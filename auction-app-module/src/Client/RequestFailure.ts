export interface Answer<Body = unknown> {
  status: number;
  /** Names in lower case. */
  headers: Record<string, string | undefined>;
  data: Body;
}

export interface FailureBody {
  error?: string;
  errors?: string[];
  message?: string;
}

export class RequestFailure extends Error {
  /** What the back office answered; absent when it did not. */
  readonly response?: Answer<FailureBody | undefined>;
  /** Set when the phone was offline and nothing was sent. */
  readonly networkRetry?: true;

  constructor(message: string, details: Pick<RequestFailure, 'response' | 'networkRetry'> = {}) {
    super(message);
    Object.assign(this, details);
  }
}
