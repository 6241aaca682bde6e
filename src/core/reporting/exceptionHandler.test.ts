import { recordError, writeCrashLog } from '#/core/services/crashReports';
import { ExceptionContexts, exceptionHandler } from '.';

jest.mock('#/core/services/crashReports');

const reported = () => {
  const lines = jest.mocked(writeCrashLog).mock.calls.map(([line]) => line);
  const errors = jest.mocked(recordError).mock.calls.map(([error]) => error.message);
  expect(errors).toEqual(lines);
  return lines;
};

test.each([
  ['a text', ExceptionContexts.SAVE_DEALER_INFO, ['full "disk"'], 'SAVE_DEALER_INFO "full \\"disk\\""'],
  [
    'an error',
    ExceptionContexts.EVENT_NAME_LOG_OUT_ERROR,
    [new Error('gone')],
    'EVENTS.EVENT_NAME_LOG_OUT {"name":"Error","message":"gone"}',
  ],
  [
    'a platform error',
    'LISTING_FETCH_ERROR',
    [Object.assign(new Error('gone'), { code: 7 })],
    'LISTING_FETCH_ERROR {"code":7,"name":"Error","message":"gone"}',
  ],
  ['an answer', 'PAA', [{ errors: { price: ['?'] } }], 'PAA {"errors":{"price":["?"]}}'],
  ['an error alone', new TypeError('no function'), [], 'TypeError: no function undefined'],
])('reports %s', (_, context, error, expected) => {
  exceptionHandler(context, ...error);
  expect(reported()).toEqual([expected]);
});

test('a report points to where its cause was thrown, without its token', () => {
  const cause = new Error('Timeout: /place-an-ad/?token=s3cret');
  cause.stack = `${cause.message}\n    at openCheckout`;
  exceptionHandler('PAA', cause);
  const [report] = jest.mocked(recordError).mock.lastCall!;
  expect(report.stack).toContain('at openCheckout');
  expect(report.stack + report.message).not.toContain('s3cret');
});

test('never throws', () => {
  const loop: Record<string, unknown> = {};
  loop.self = loop;
  exceptionHandler('LOOP', loop);
  expect(reported()).toEqual([]);
});

test('keeps tokens and passwords out of the reports', () => {
  const secret = 's3cr"et';
  exceptionHandler('LOGIN', {
    message: 'refused',
    token: secret,
    data: { access_token: secret, password: secret },
    page: `https://dubai.example.com/place-an-ad/?token=${encodeURIComponent(secret)}&x=1`,
    header: 'Bearer eyJhbGciOi.eyJ1c2VyIjox.c2VjcmV0',
  });
  const [line] = reported();
  expect(line).not.toMatch(/s3cr|eyJ/);
  expect(line).toContain('refused');
  expect(line).toContain('x=1');
});

beforeEach(() => jest.clearAllMocks());
