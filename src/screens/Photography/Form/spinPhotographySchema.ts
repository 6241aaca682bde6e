import { fits, isFilled, type Rules } from '#/components/Form';
import { EMAIL } from '#/components/Form/patterns';
import { translate } from '#/core/texts';
import { isValidUaeMobileNumber, UAE_COUNTRY_CODE } from '#/features/phone/uaeMobileNumber';
import { NOT_GIVEN } from '#/features/photography/photographyApi';

const PHONE = /^\+971[1-9]\d{8}$/;

export type TypedValues = Record<'staticCars' | 'spinCars' | 'phoneNumber' | 'email', string>;

export const carsOf = ({ staticCars, spinCars }: TypedValues) => Number(staticCars) + Number(spinCars);

interface Settings {
  minCarVal: number;
  maxCarVal: number;
}

export function spinPhotographySchema({ minCarVal, maxCarVal }: Settings): Rules<TypedValues> {
  return {
    staticCars: [],
    // Both counts are judged together, below the second.
    spinCars: [
      [
        (_, values) => carsOf(values) >= minCarVal,
        translate('account_screen.spin_photography.validations.minCars', { minCarVal }),
      ],
      [
        (_, values) => maxCarVal === NOT_GIVEN || carsOf(values) <= maxCarVal,
        translate('account_screen.spin_photography.validations.maxCars', { maxCarVal }),
      ],
    ],
    phoneNumber: [
      [isFilled, translate('setup_account_screen.mobile_field.error_required')],
      [
        number => PHONE.test(number) && isValidUaeMobileNumber(number.slice(UAE_COUNTRY_CODE.length)),
        translate('setup_account_screen.mobile_field.error_valid'),
      ],
    ],
    email: [
      [isFilled, translate('create_account_screen.email_field.error_required')],
      [fits(EMAIL), translate('create_account_screen.email_field.error_valid')],
    ],
  };
}
