/*
 * Keeps the staff list of the signed-in dealer: shows it, checks who could join it, and adds,
 * changes or removes entries. The three changing calls work on the dealer's employees in place and
 * finish in done, which passes the person and the dealer to updateAccess. That has to come last,
 * because the dealer must already carry the new list by then. Input is checked before the list is
 * touched, so a refused request leaves it as it was.
 */
import { refuse } from '../http/answer';
import type { CallRequest } from '../http/request';
import { route } from '../http/route';
import type { World } from '../world';
import { FIRST_EMPLOYEE_ID, PERMISSION_GROUPS, updateAccess } from '../world/employees';
import type { Dealer } from '../world/types';
import { dealerOf } from './signedIn';

const LONGEST_ROLE = 100;

/**
 * Helpers throw this to stop the call that uses them; a route may also simply return it.
 */
const refusal = (errors: string) => refuse(400, { success: false, errors });

/**
 * The assignment stores the new list on the dealer. With a plain fallback, a push into the first
 * list would be lost.
 */
const staffOf = (dealer: Dealer) => (dealer.employees ??= []);

/** Who may join: a user of the marketplace who is no agent, the dealer included, and not on the staff yet. */
function candidate(email: unknown, dealer: Dealer, world: World) {
  // People are looked up by address in lower case, and the staff check below then uses the address
  // of the person found, not the one typed.
  const person = world.people.get(String(email).toLowerCase());
  if (!person || staffOf(dealer).some(({ employee }) => employee === person.email)) return undefined;
  return world.dealers.get(person.userId)?.information.accounts.agent_profile_exists ? undefined : person;
}

function postOf({ fields }: CallRequest) {
  const role = String(fields.role ?? '');
  const group = PERMISSION_GROUPS.find(({ group_id }) => group_id === fields.group)?.group_id;
  // A role of 100 characters passes and one of 101 is refused.
  if (role.length > LONGEST_ROLE) {
    throw refusal(`role: Ensure this value has at most ${LONGEST_ROLE} characters (it has ${role.length}).`);
  }
  if (!group) throw refusal('group: Select a valid choice.');
  // Just these two fields are handed on, so spreading the result over an entry cannot replace its
  // id or address.
  return { role, group };
}

function employeeOf(dealer: Dealer, id: unknown) {
  // The comparison is strict and ids are numbers, so an id sent as text finds nobody.
  const found = staffOf(dealer).find(employee => employee.id === id);
  if (!found) throw refusal('Account is not active');
  return found;
}

function done(email: string, dealer: Dealer, world: World) {
  // Someone on the staff may have removed their own account since; then there is no access left to
  // update.
  const person = world.people.get(email);
  if (person) updateAccess(person, dealer);
  return { success: true, errors: [] };
}

export const employeeCalls = [
  route('GET', '/dealer/v1/groups/', (request, world) => {
    dealerOf(request, world);
    return PERMISSION_GROUPS;
  }),

  route('GET', '/dealer/v1/accounts/employee_list/', (request, world) => staffOf(dealerOf(request, world))),

  route('POST', '/dealer/v1/check_email_existence/', (request, world) => ({
    found: candidate(request.fields.email, dealerOf(request, world), world) !== undefined,
  })),

  route('POST', '/dealer/v1/accounts/attach_employee/', (request, world) => {
    const dealer = dealerOf(request, world);
    const person = candidate(request.fields.employee, dealer, world);
    if (!person) return refusal('employee: This user cannot be added.');
    // The next id is one above the highest in use. With nobody on the staff it is
    // FIRST_EMPLOYEE_ID + 1.
    const id = Math.max(FIRST_EMPLOYEE_ID, ...staffOf(dealer).map(employee => employee.id)) + 1;
    // postOf throws while the new entry is still being built, so a bad role or group adds nobody.
    staffOf(dealer).push({ id, employee: person.email, employee_name: person.name, ...postOf(request) });
    return done(person.email, dealer, world);
  }),

  route('POST', '/dealer/v1/accounts/update_employee/', (request, world) => {
    const dealer = dealerOf(request, world);
    // Both arguments are worked out before anything is assigned: an unknown id or a bad post
    // leaves the entry unchanged.
    const { employee } = Object.assign(employeeOf(dealer, request.fields.id), postOf(request));
    return done(employee, dealer, world);
  }),

  route('POST', '/dealer/v1/accounts/detach_employee/', (request, world) => {
    const dealer = dealerOf(request, world);
    const leaver = employeeOf(dealer, request.fields.employee_to_delete);
    // The leaver is dropped by identity and the dealer gets a new array, before done looks at the
    // dealer again.
    dealer.employees = staffOf(dealer).filter(employee => employee !== leaver);
    return done(leaver.employee, dealer, world);
  }),
];
