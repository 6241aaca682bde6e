/*
 * Checks whose id and email a session is opened with: the agent's once the account names one, the
 * token user's when the account is empty or missing. Numeric ids come out as text.
 */
import { getAuctionIdentity } from './getAuctionIdentity';

const owner = { user_id: 7, email: 'owner@alnoor.example' };

test.each([
  ['an employee', { agent_user_id: 555, agent_email: 'sales@agency.example' }, '555 sales@agency.example'],
  ['an employee before the choice', {}, '7 owner@alnoor.example'],
  ['a dealer', undefined, '7 owner@alnoor.example'],
])('%s bids under the right name', (_, account, expected) => {
  const { externalId, email } = getAuctionIdentity(account, owner);
  expect(`${externalId} ${email}`).toBe(expected);
});
