import { useEffect } from 'react';
import { Loader } from '#/components/Loader';
import { LoadFailure } from '#/components/LoadFailure';
import { useAppDispatch } from '#/core/state/hooks';
import { useFormatMessage } from '#/core/texts';
import { FormPage } from '#/features/credits/FormPage';
import {
  fetchPhotographyBookingCitiesCredits,
  setSpinPhotographyLoading,
  useSpinPhotography,
} from '#/features/photography/spinPhotographyState';
import { SpinPhotographyForm } from './SpinPhotographyForm';

/** Asks for a photographer. */
export function SpinPhotography({ isModalView }: { isModalView?: boolean }) {
  const formatMessage = useFormatMessage();
  const dispatch = useAppDispatch();
  const { isLoading, error } = useSpinPhotography();

  useEffect(() => {
    if (isLoading) void dispatch(fetchPhotographyBookingCitiesCredits());
  }, [isLoading, dispatch]);

  return (
    <FormPage title={formatMessage('account_screen.spin_photography.title')} isModalView={isModalView}>
      {isLoading ? (
        <Loader />
      ) : error ? (
        <LoadFailure mt="$16" onRetry={() => dispatch(setSpinPhotographyLoading(true))} />
      ) : (
        <SpinPhotographyForm />
      )}
    </FormPage>
  );
}
