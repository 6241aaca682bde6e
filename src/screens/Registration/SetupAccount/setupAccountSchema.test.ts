import { rulesResolver } from '#/components/Form';
import { fullUaeNumber } from '#/features/phone/uaeMobileNumber';
import { setupAccountSchema, type SetupAccountValues } from './setupAccountSchema';

const business: SetupAccountValues = {
  name_en: "Al-Noor's Cars 24.",
  phone_number: '501234567',
  agent_type: 'D',
  number_of_cars: '30+',
};

function check(changes: Partial<SetupAccountValues>) {
  const resolve = rulesResolver(setupAccountSchema());
  const { errors } = resolve({ ...business, ...changes }, undefined, {} as never) as {
    errors: Partial<Record<keyof SetupAccountValues, { message: string }>>;
  };
  return Object.values(errors).map(({ message }) => message);
}

const NAME = 'Enter a valid business name';
const NUMBER = 'Enter a valid UAE mobile number';

test.each<[Partial<SetupAccountValues>, string[]]>([
  [{}, []],
  [{ name_en: '', phone_number: '' }, ['Business name is required', 'Mobile number is required']],
  [{ name_en: 'Palm  Gate' }, [NAME]],
  [{ name_en: ' Palm' }, [NAME]],
  [{ name_en: 'Palm ' }, [NAME]],
  [{ name_en: 'نخيل' }, [NAME]],
  [{ name_en: 'Café' }, [NAME]],
  [{ phone_number: ' ' }, [NUMBER]],
  [{ phone_number: '50 123456' }, [NUMBER]],
  [{ phone_number: '50123456' }, [NUMBER]],
  [{ phone_number: '050123456' }, [NUMBER]],
  [{ phone_number: '101234567' }, [NUMBER]],
])('%j is told %j', (changes, messages) => {
  expect(check(changes)).toEqual(messages);
});

test('a number typed on an Arabic keyboard is valid, and sent in Latin digits', () => {
  const phone_number = '٥٠١٢٣٤٥٦٧';
  expect(check({ phone_number })).toEqual([]);
  expect(fullUaeNumber(phone_number)).toBe('+971501234567');
});
