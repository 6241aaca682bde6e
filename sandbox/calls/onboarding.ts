/*
 * Takes a user from registration to dealer and on to auction bidder, and can remove the account
 * again. The state lives in the person and dealer records of the world, and the calls build on
 * each other. An agent must be created before documents can be attached, and none may remain when
 * the application is sent. On the auction side, a profile must exist before it can be signed or
 * given a deposit.
 */
import { refuse } from '../http/answer';
import { type CallRequest, textOf, type UploadedFile } from '../http/request';
import { route } from '../http/route';
import type { World } from '../world';
import {
  agentRecord,
  AGREEMENT_CODE,
  makeDealer,
  profileOf,
  stranger,
  withRemaining,
} from '../world/dealers';
import { DEPOSITS } from '../world/deposits';
import type { Dealer, DocumentCode } from '../world/types';
import { dealerOf, personOf } from './signedIn';

/**
 * A file has to be smaller than this: one of exactly 5,242,880 bytes is refused.
 */
const MAX_FILE_SIZE = 5 * 1024 * 1024;

const DONE = { data: { success: true } };
const REFUSED = { data: { success: false } };

function signUp({ fields }: CallRequest, world: World) {
  // Trimmed and put in lower case before anything else, because the address is the key in
  // world.people. Otherwise the same address in other capitals could register twice.
  const email = textOf(fields.email).trim().toLowerCase();
  const [name, password] = [textOf(fields.first_name), textOf(fields.password)];
  if (email.endsWith('@blocked.example')) return refuse(400, { message: 'Blocked email provider.' });
  if (world.people.has(email)) {
    return refuse(400, { message: { email: ['This email is already registered.'] } });
  }
  if (!email || !name || !password) return refuse(400, { errors: ['A field is missing.'] });

  const userId = 4_900_000 + world.people.size;
  const contact = { name, email, phone: '' };
  world.people.set(email, {
    userId,
    email,
    about: 'has signed up here',
    password,
    name,
    phone: '',
    isStaff: false,
    isRentalAgent: false,
    refusal: null,
    agencies: [],
    actsFor: userId,
  });
  // The dealer is stored under the same userId that the person has as actsFor, so the two records
  // belong together from the start.
  world.dealers.set(
    userId,
    makeDealer({ userId, auctionUserId: userId, contact, information: stranger(), refusal: null }),
  );
  return { user: { id: userId } };
}

function createAgent(request: CallRequest, world: World) {
  const { fields } = request;
  const dealer = dealerOf(request, world);
  const [name, phone, type] = [
    textOf(fields.name_en),
    textOf(fields.phone_number),
    textOf(fields.agent_type),
  ];
  if (!name || !phone || !['D', 'F'].includes(type)) return refuse(400, { errors: ['A field is missing.'] });
  // A second attempt must not replace an existing agent, whose documents and status would be lost.
  if (dealer.information.accounts.agent_profile_exists) return REFUSED;

  const agent = agentRecord({ id: dealer.userId, name, email: dealer.contact.email, phone });
  // Type F owes two documents and type D also owes TL. This list decides what attachDocument has
  // to clear before the application can go out.
  const remaining: DocumentCode[] = type === 'F' ? ['EF', 'EB'] : ['TL', 'EF', 'EB'];
  dealer.information = profileOf(
    withRemaining({ ...agent, status: 'inactive', agent_type: type }, remaining),
  );
  return DONE;
}

function attachDocument(request: CallRequest, world: World) {
  // This is the dealer's stored record and not a copy, so the assignment below is what keeps the
  // upload's result.
  const { accounts } = dealerOf(request, world).information;
  const code = textOf(request.fields.document_type) as DocumentCode;
  const file = uploadedFile(request.fields.document);
  // The agent must exist first, since the list of remaining documents is part of it.
  if (!accounts.auto_agent || !['EF', 'EB', 'TL'].includes(code) || !file || file.size >= MAX_FILE_SIZE) {
    return refuse(400, { errors: { document: ['Upload a valid document.'] } });
  }
  const { remaining } = accounts.auto_agent.document_status;
  // With TL, EF and EB remaining, uploading EF leaves TL and EB. Uploading a code that is no
  // longer remaining changes nothing in the list and still succeeds.
  accounts.auto_agent = withRemaining(
    accounts.auto_agent,
    remaining.filter(other => other !== code),
  );
  return { data: { document_type: code, status: 'uploaded' } };
}

function sendApplication(request: CallRequest, world: World) {
  const { auto_agent } = dealerOf(request, world).information.accounts;
  // Even one remaining document holds the application back, and the status then stays as it was.
  if (!auto_agent || auto_agent.document_status.remaining.length > 0) {
    return refuse(400, { errors: ['Documents are missing.'] });
  }
  auto_agent.status = 'verification_pending';
  return { success: true };
}

function createAuctionProfile(request: CallRequest, world: World) {
  const { userId, information } = dealerOf(request, world);
  // An existing profile is left alone, so asking twice does not throw a signed or active bidder
  // back to sign_pending.
  information.accounts.auction_profile ??= {
    id: userId,
    status: 'sign_pending',
    active_agreement_code: '',
    latest_auction_agreement_version: AGREEMENT_CODE,
  };
  return DONE;
}

function signAgreement(request: CallRequest, world: World) {
  const dealer = dealerOf(request, world);
  const profile = dealer.information.accounts.auction_profile;
  const file = uploadedFile(request.fields.signed_agreement);
  // The id must be the one that get-latest-agreement hands out. A missing file has no type, so the
  // last comparison refuses it too.
  if (!profile || textOf(request.fields.agreement_id) !== AGREEMENT_ID || file?.type !== 'application/pdf') {
    return refuse(400, { errors: ['The signed agreement could not be read.'] });
  }
  // Replaces the list instead of adding to it: only the agreement signed last is held.
  dealer.documents = [{ document_type: 'SA', document: file.href }];
  profile.active_agreement_code = AGREEMENT_CODE;
  // whoever was active before only renews; a new bidder still has to pay the deposit
  if (profile.status !== 'active') profile.status = 'payment_pending';
  return { auction_profile_status: profile.status };
}

/**
 * Built from AGREEMENT_CODE, so a new code also changes the id that signing accepts. The functions
 * above may use it because they run only after the module has loaded.
 */
const AGREEMENT_ID = `AGR-${AGREEMENT_CODE}`;

function documentsOf({ documents, information, contact }: Dealer, origin: string) {
  const signedBefore = information.accounts.auction_profile?.active_agreement_code;
  // An uploaded agreement comes first. Without one, a bidder whose profile names an active
  // agreement gets the address of a generated copy bearing their name, and anyone else gets an
  // empty list. The name is encoded because it may hold spaces or an ampersand, which would break
  // the query.
  const held = documents.length
    ? documents
    : signedBefore
      ? [
          {
            document_type: 'SA',
            document: `/documents/auction-agreement.pdf?signed_by=${encodeURIComponent(contact.name)}`,
          },
        ]
      : [];
  // Paths are held without a host and get the origin of the request only here.
  return held.map(({ document_type, document }) => ({ document_type, document: origin + document }));
}

function chooseDeposit(request: CallRequest & { params: { id: string } }, world: World) {
  const dealer = dealerOf(request, world);
  // The path gives the id as text, hence the String. A dealer can choose a deposit for their own
  // profile only.
  if (String(dealer.information.accounts.auction_profile?.id) !== request.params.id) {
    return refuse(404, { detail: 'Not found' });
  }
  // An unknown package is answered with REFUSED, and the deposit chosen before stays.
  const deposit = DEPOSITS.find(({ product_id }) => product_id === Number(request.fields.deposit_package));
  if (!deposit) return REFUSED;
  dealer.depositId = deposit.product_id;
  return DONE;
}

export const onboardingCalls = [
  route('POST', '/users/apps/register/', signUp),
  route('GET', '/dealer/v1/remove-account/', (request, world) => {
    // People are keyed by address and dealers by userId, so both are read from the person before
    // either record goes.
    const { email, userId } = personOf(request, world);
    world.people.delete(email);
    world.dealers.delete(userId);
    return { success: true };
  }),
  route('POST', '/dealer/v1/create-autoagent/', createAgent),
  route('POST', '/dealer/v1/attach-document/', attachDocument),
  route('GET', '/dealer/v1/move-to-autoagent/', sendApplication),
  route('GET', '/dealer/v1/get-user-documents/', (request, world) =>
    documentsOf(dealerOf(request, world), request.origin),
  ),
  route('POST', '/dealer/v1/auction_profile/', createAuctionProfile),
  route('GET', '/dealer/v1/auction_profile/get_auction_deposits/', (request, world) => {
    personOf(request, world);
    return DEPOSITS;
  }),
  route('PUT', '/dealer/v1/auction_profile/{id}/', chooseDeposit),
  route('GET', '/dealer/v1/get-latest-agreement/', ({ origin }) => ({
    agreement_id: AGREEMENT_ID,
    document_url: `${origin}/documents/auction-agreement.pdf`,
  })),
  route('POST', '/dealer/v1/agreement/sign/', signAgreement),
];

/**
 * Tells an uploaded file from a text field by its href. The checks for object and null come first
 * because 'in' throws on anything that is not an object.
 */
const uploadedFile = (field: unknown) =>
  typeof field === 'object' && field !== null && 'href' in field ? (field as UploadedFile) : undefined;
