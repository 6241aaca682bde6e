import { isWebPage } from '@sellvane/platform/requests/RequestError';
import { stayAwake } from '@sellvane/platform/stayAwake';
import { startHttpMetric } from '#/core/services/performance';
import { hibernatedError, PERMISSION_TEXTS, permissionError, STATUS_CODES, unknownError } from './errors';
import { fetchWhole, UPLOAD_LIMIT } from './fetchWhole';
import { refreshToken } from './refreshToken';

export interface Exchange {
  address: string;
  options: RequestInit;
  headers: Record<string, string>;
  /** Whether the session that it was sent for still lasts. Without it, an expired token is not renewed. */
  isSessionOn?: () => boolean;
  /** An exchange that was repeated with a new token is not repeated for it again. */
  isRepeat?: boolean;
}

/** What the marketplace has said, be it a yes or a no. */
export interface Exchanged {
  body: unknown;
  /** Only of a no. */
  failedStatus?: number;
}

/** One exchange with the marketplace. */
export async function hitApi(exchange: Exchange): Promise<Exchanged> {
  const { address, options, headers } = exchange;
  const metric = getMatricRef(address, options);
  // Signing in takes a form too. Within a session, forms bring papers.
  const isUpload = Boolean(exchange.isSessionOn) && options.body instanceof FormData;
  const limit = isUpload ? UPLOAD_LIMIT : undefined;
  stayAwake(address, isUpload);
  const { response, json, text } = await fetchWhole(address, { ...options, headers }, limit).finally(() =>
    stayAwake(address, false),
  );
  void finish(metric, response);

  const { status, ok } = response;
  const body = json ?? (ok && !isWebPage(text) ? { success: true } : undefined);
  if (body === undefined) throw unknownError(status, text);
  if (status === STATUS_CODES.UNAUTHORIZED || status === STATUS_CODES.FORBIDDEN) {
    return checkRequestFailedCases({ body, failedStatus: status }, exchange);
  }
  return { body, failedStatus: ok ? undefined : status };
}

const getMatricRef = (address: string, { method = 'POST' }: RequestInit) => startHttpMetric(address, method);

async function finish(metric: ReturnType<typeof startHttpMetric>, { status, headers }: Response) {
  try {
    metric.setHttpResponseCode(status);
    metric.setResponseContentType(headers.get('Content-Type'));
    const length = headers.get('Content-Length');
    if (length) metric.setResponsePayloadSize(parseInt(length, 10));
    await metric.stop();
  } catch {
    // A measurement that fails must not fail the request.
  }
}

/** Finds out why the back end turned a request away. An expired token is renewed and the request repeated. */
async function checkRequestFailedCases(refusal: Exchanged, exchange: Exchange) {
  const { body } = refusal;
  const { error_code, detail, status } = Object(body) as Record<string, unknown>;
  const code = Number(error_code);
  if (code === STATUS_CODES.HIBERNATED_USER) throw hibernatedError(Object(body));
  if (code === STATUS_CODES.PERMISSION_NOT_ALLOWED || PERMISSION_TEXTS.includes(detail)) {
    throw permissionError();
  }
  const hasExpired = typeof status === 'string' && status.includes('exp');
  if (!hasExpired || !exchange.isSessionOn?.() || exchange.isRepeat) return refusal;

  const accessToken = await refreshToken(exchange.address);
  // The new token may be the next user's by now.
  if (!exchange.isSessionOn()) return refusal;
  return hitApi({
    ...exchange,
    headers: { ...exchange.headers, 'X-Access-Token': accessToken },
    isRepeat: true,
  });
}
