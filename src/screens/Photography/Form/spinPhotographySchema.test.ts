import { spinPhotographySchema, type TypedValues } from './spinPhotographySchema';

const good: TypedValues = {
  staticCars: '2',
  spinCars: '',
  phoneNumber: '+971501234567',
  email: 'sales@cars.example',
};
const BAD_NUMBER = 'Enter a valid UAE mobile number';

test.each<[Partial<TypedValues>, [least: number, most: number], string[]]>([
  [{}, [2, 10], []],
  [{ staticCars: '007', spinCars: '3' }, [2, 10], []],
  [{ staticCars: '0', spinCars: '1' }, [2, 10], ['Minimum 2 cars required']],
  [{ staticCars: '6', spinCars: '5' }, [2, 10], ['Maximum 10 cars allowed']],
  [{ staticCars: '500' }, [-1, -1], []],
  [{ phoneNumber: '' }, [2, 10], ['Mobile number is required']],
  [{ phoneNumber: '+97150 1234567' }, [2, 10], [BAD_NUMBER]],
  [{ phoneNumber: '+9710501234567' }, [2, 10], [BAD_NUMBER]],
  [{ phoneNumber: '+971111234567' }, [2, 10], [BAD_NUMBER]],
  [{ email: ' ' }, [2, 10], ['Enter a valid email address']],
  [{ email: 'sales@cars..example' }, [2, 10], ['Enter a valid email address']],
])('%j with %j cars allowed: %j', (changes, [minCarVal, maxCarVal], messages) => {
  const values = { ...good, ...changes };
  const told = Object.entries(spinPhotographySchema({ minCarVal, maxCarVal })).flatMap(
    ([field, rules]) =>
      rules.find(([isKept]) => !isKept(values[field as keyof TypedValues], values))?.[1] ?? [],
  );
  expect(told).toEqual(messages);
});
