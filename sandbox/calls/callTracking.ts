/*
 * Lists the phone calls among a dealer's leads and plays their recordings. No call is stored: both
 * handlers derive them anew through `callsOf`, which builds each id from the dealer and the call's
 * place in the list. That lets `stream` work out the owner from the id alone, check the caller's
 * right to listen and then look the call up again.
 */
import { answer, refuse } from '../http/answer';
import type { CallRequest } from '../http/request';
import { route } from '../http/route';
import { recordingOf } from '../leads/recording';
import { withoutLength } from '../leads/streamed';
import type { World } from '../world';
import { dateTime } from '../world/dates';
import { leadsOf } from '../world/leads';
import type { Dealer } from '../world/types';
import { dealerOf, personOf } from './signedIn';

/** The calls among a dealer's leads, the newest first. Every fourth rang out. */
function callsOf(dealer: Dealer) {
  // Without this access the list is empty, and for the same reason no recording is found either.
  if (!dealer.information.agent_info?.has_call_tracking_access) return [];
  // Ids are given after sorting: the call at place 5 of dealer 12 becomes 120005. They hold only
  // while the order does, and 10,000 calls or more would run into the next dealer's ids. Places 2,
  // 6, 10 and so on are the unanswered ones.
  return leadsOf(dealer)
    .filter(({ enquirer }) => enquirer.phone.startsWith('+'))
    .flatMap(({ enquirer, contacts }) =>
      contacts.filter(({ kind }) => kind === 'callphone').map(({ at }) => ({ at, phone: enquirer.phone })),
    )
    .sort((one, other) => other.at - one.at)
    .map((call, i) => ({ ...call, id: dealer.userId * 10_000 + i, isAnswered: i % 4 !== 2 }));
}

function listPage(request: CallRequest, world: World) {
  const calls = callsOf(dealerOf(request, world));
  const offset = Number(request.query.get('offset') ?? 0);
  // An offset past the end gives an empty page, while `totalCount` still tells the full number.
  const page = calls.slice(offset, offset + Number(request.query.get('limit') ?? 20));
  return {
    totalCount: calls.length,
    data: page.map(({ id, at, phone, isAnswered }) => ({
      client_number: phone,
      call_date: dateTime(at),
      status: isAnswered ? 'answered' : 'not answered',
      recording: `${request.origin}/recordings/${id}/`,
    })),
  };
}

/** Players send the access token and no agency: any account that the caller works for will do. */
function stream(request: CallRequest & { params: { id: string } }, world: World) {
  const { userId, agencies } = personOf(request, world);
  const id = Number(request.params.id);
  // Undoes the id: 120005 / 10,000 rounds down to dealer 12.
  const owner = Math.floor(id / 10_000);
  const mayListen = owner === userId || agencies.some(agency => agency.agent_user_id === owner);
  const dealer = mayListen ? world.dealers.get(owner) : undefined;
  // A foreign, unknown or unanswered call gets one and the same 404.
  if (!dealer || !callsOf(dealer).some(call => call.id === id && call.isAnswered)) {
    return refuse(404, { detail: 'Not found' });
  }
  // As 10,000 is divisible by 4, `id % 4` equals the place modulo 4. Remainder 2 is unanswered, so
  // remainder 3 falls on calls that can be played.
  const recording = recordingOf(id);
  // Every fourth comes without its length.
  return id % 4 === 3
    ? soundAnswer('audio/flac', withoutLength(recording), request.headers.range)
    : soundAnswer('audio/wav', recording, request.headers.range);
}

/** The players of phones ask for a file in pieces. */
function soundAnswer(type: string, bytes: Uint8Array, range = '') {
  // Only a single range with a start is understood. Any other form, such as `bytes=-500`, gets the
  // whole file with status 200.
  const [isPiece, from = 0, to] = /^bytes=(\d+)-(\d*)$/.exec(range) ?? [];
  // The header's end is inclusive, that of `subarray` exclusive: `bytes=0-99` becomes (0, 100),
  // which is 100 bytes. An end beyond the file is cut off, so the headers count from the piece and
  // not from the request.
  const piece = bytes.subarray(Number(from), to ? Number(to) + 1 : undefined);
  return answer({
    status: isPiece ? 206 : 200,
    bytes: piece,
    headers: {
      'content-type': type,
      'content-length': String(piece.length),
      'accept-ranges': 'bytes',
      ...(isPiece && { 'content-range': `bytes ${from}-${Number(from) + piece.length - 1}/${bytes.length}` }),
    },
  });
}

export const callTrackingCalls = [
  route('GET', '/dealer/v2/leads/calltrackings/', listPage),
  route('GET', '/dealer/v1/leads/calltrackings/{id}/stream/', stream),
];
