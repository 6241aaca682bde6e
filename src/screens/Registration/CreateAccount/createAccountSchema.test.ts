import { rulesResolver } from '#/components/Form';
import { createAccountSchema, type NewAccount } from './createAccountSchema';

const account: NewAccount = {
  first_name: "Jean-Luc O'Neil Jr. 2",
  email: 'omar.s+ads@example.co.ae',
  password: 'secret7',
  confirmPassword: 'secret7',
};

const check = (changes: Partial<NewAccount>) => {
  const resolve = rulesResolver(createAccountSchema());
  const { errors } = resolve({ ...account, ...changes }, undefined, {} as never) as {
    errors: Partial<Record<keyof NewAccount, { message: string }>>;
  };
  return Object.fromEntries(Object.entries(errors).map(([field, { message }]) => [field, message]));
};

const NAME = { first_name: 'Enter a valid full name' };
const EMAIL = { email: 'Enter a valid email address' };
const MATCH = { confirmPassword: 'Passwords must match' };

test.each<[Partial<NewAccount>, Partial<NewAccount>]>([
  [{}, {}],
  [{ first_name: '' }, { first_name: 'Full name is required' }],
  [{ first_name: 'Omar  Ali' }, NAME],
  [{ first_name: ' Omar' }, NAME],
  [{ first_name: 'عمر' }, NAME],
  [{ email: '' }, { email: 'Email address is required' }],
  [{ email: 'omar@example.com ' }, EMAIL],
  [{ email: ' ' }, EMAIL],
  [{ email: 'omar@example' }, EMAIL],
  [{ email: 'omar@example..com' }, EMAIL],
  [
    { password: 'secret', confirmPassword: 'secret' },
    { password: 'Password must be at least 7 characters long' },
  ],
  [{ password: 'my key', confirmPassword: 'my key' }, { password: 'Enter a valid password' }],
  [{ password: '', confirmPassword: '' }, { password: 'Password is required' }],
  [{ confirmPassword: 'secret8' }, MATCH],
  [
    { first_name: '', confirmPassword: '' },
    { first_name: 'Full name is required', ...MATCH },
  ],
])('%j is told %j', (changes, errors) => {
  expect(check(changes)).toEqual(errors);
});
