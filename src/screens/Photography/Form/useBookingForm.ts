import { useEffect } from 'react';
import { useForm, useWatch } from 'react-hook-form';
import { rulesResolver } from '#/components/Form';
import { trackAccountEvent } from '#/core/analytics';
import { getUserDetails } from '#/core/client';
import { ExceptionContexts, reportAs } from '#/core/reporting';
import { useAppDispatch } from '#/core/state/hooks';
import { setSelectedBookingDetails, useSpinPhotography } from '#/features/photography/spinPhotographyState';
import { carsOf, spinPhotographySchema, type TypedValues } from './spinPhotographySchema';
import type { Appointment } from './useAppointment';

/** What is typed into the booking form, and the step that hands everything to the confirmation. */
export function useBookingForm({ branch, city, place, date, time }: Appointment) {
  const dispatch = useAppDispatch();
  const { min, max } = useSpinPhotography().photographyCarsRange;
  const { control, setValue, handleSubmit } = useForm<TypedValues>({
    defaultValues: { staticCars: '', spinCars: '', phoneNumber: '', email: '' },
    resolver: rulesResolver(spinPhotographySchema({ minCarVal: min, maxCarVal: max })),
  });
  const values = useWatch({ control }) as TypedValues;

  useEffect(() => {
    getUserDetails()
      .then(claims => {
        setValue('email', claims?.user_data?.email ?? '');
        setValue('phoneNumber', claims?.user_data?.phone ?? '');
      })
      .catch(reportAs(ExceptionContexts.FETCH_USER_DETAILS_EXCEPTION));
  }, [setValue]);

  const submit = handleSubmit(({ email, phoneNumber, ...carsCount }) => {
    const location = branch
      ? { branch: [branch] }
      : { showroomCity: city && [city], showroomCityArea: place && [place] };
    dispatch(
      setSelectedBookingDetails({
        carsCount,
        location,
        email,
        phoneNumber,
        preferredDateTime: { date, time },
      }),
    );
    trackAccountEvent(
      'SPIN_PHOTOGRAPHY_CONTINUE',
      { flow_type: 'spin_photography_page' },
      ExceptionContexts.EVENT_NAME_SPIN_PHOTOGRAPHY_FORM_ERROR,
    );
  });

  return { control, submit, canContinue: carsOf(values) > 0 && Boolean(place && time) };
}
