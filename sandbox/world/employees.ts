import { MANAGER } from './dealers';
import type { Dealer, Employee, Person } from './types';

const TITLES = {
  'dealer-view-listings-and-leads': 'View listings and leads',
  'dealer-view-call-tracking-limited-': 'View the list of calls',
  'dealer-view-call-tracking': 'View and listen to calls',
  'dealer-connect-with-leads': 'Contact leads',
  'dealer-receive-alerts-and-notifications': 'Receive alerts and notifications',
  'dealer-activateinactivate-listings': 'Activate and pause listings',
  'dealer-apply-vas-on-listings': 'Apply products to listings',
  'dealer-delete-listings': 'Delete listings',
};

const group = (group_id: number, name: string, ordering: number, rights: (keyof typeof TITLES)[]) => ({
  group_id,
  group_name: `motors-dealer-${name.toLowerCase()}`,
  group_name_no_prefix: name,
  ordering,
  permissions: rights.map(codename => ({ codename, title: `dealer-${TITLES[codename]}` })),
});

const EDITING = [
  'dealer-view-listings-and-leads',
  'dealer-view-call-tracking',
  'dealer-connect-with-leads',
  'dealer-receive-alerts-and-notifications',
  'dealer-activateinactivate-listings',
] as const;

/** Not in their order, as the marketplace sends them. */
export const PERMISSION_GROUPS = [
  group(23, 'Manage', 3, [...EDITING, 'dealer-apply-vas-on-listings', 'dealer-delete-listings']),
  group(21, 'View', 1, ['dealer-view-listings-and-leads', 'dealer-view-call-tracking-limited-']),
  group(22, 'Edit', 2, [...EDITING]),
];

export const FIRST_EMPLOYEE_ID = 40_210;

/** The staff of dealer@sandbox.example. Its account manager is listed with them, as on the marketplace. */
export const firstStaff = (): Employee[] =>
  [
    { employee: MANAGER.email, employee_name: MANAGER.name, role: '', group: 23 },
    { employee: 'sara@sandbox.example', employee_name: 'Sara Mansour', role: 'Sales', group: 21 },
    { employee: 'omar@sandbox.example', employee_name: 'Omar Khan', role: 'Stock manager', group: 22 },
    { employee: 'priya@sandbox.example', employee_name: 'Priya Nair', role: 'Director', group: 23 },
  ].map((entry, i) => ({ id: FIRST_EMPLOYEE_ID + i, ...entry }));

/** Gives a person the rights of their group at this dealer's, or none when they are not on its staff. */
export function updateAccess(person: Person, { userId, information, employees = [] }: Dealer) {
  person.agencies = person.agencies.filter(({ agent_user_id }) => agent_user_id !== userId);

  const post = employees.find(({ employee }) => employee === person.email);
  const rights = PERMISSION_GROUPS.find(({ group_id }) => group_id === post?.group)?.permissions;
  const { auto_agent, rental_agent } = information.accounts;
  const agent = auto_agent ?? rental_agent;
  if (!rights || !agent) return;
  person.agencies.push({
    agent_user_id: userId,
    agent_email: agent.email,
    agent_name: agent.name,
    is_auto_agent: auto_agent !== null,
    permission_group_id: rights.map(({ codename }) => ({ codename })),
  });
}
