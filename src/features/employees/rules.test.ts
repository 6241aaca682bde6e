import { failureOf } from '#/core/client';
import { countAccess, refusalText } from './rules';

const employees = [1, 2, 2, 9].map(group => ({ group }));

test.each([
  [['Dealer-VIEW', 'dealer-manage'], { view: 1, edit: 0, manage: 2 }],
  [['view', 'view too'], { view: 2, edit: 0, manage: 0 }],
  [['edit and view', 'accounting'], { view: 1, edit: 0, manage: 0 }],
])('the groups %j give %j', (names, counts) => {
  const groups = names.map((group_name, index) => ({ group_id: index + 1, group_name }));
  expect(countAccess(employees, groups)).toEqual(counts);
});

test.each([
  [{ errors: 'role: Ensure this value has at most 100 characters' }, 'role_maximum_limit'],
  [{ errors: { role: ['Ensure this value has at most 100 characters.'] } }, 'role_maximum_limit'],
  [{ errors: { role: ['تأكد أن هذه القيمة تحتوي على 100 حرف أو رمز على الأكثر.'] } }, 'role_maximum_limit'],
  [{ errors: 'employee: Ensure this value has at most 254 characters' }, 'generic_error'],
  [{ errors: ['Account is not active'] }, 'user_no_longer_exists'],
  [{ success: false }, 'generic_error'],
  [undefined, 'generic_error'],
])('the refusal %j is told as %s', (body, text) => expect(refusalText(failureOf(body))).toBe(text));
