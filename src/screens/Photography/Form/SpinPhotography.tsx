import { useEffect, useEffectEvent } from 'react';
import { Loader } from '#/components/Loader';
import { LoadFailure } from '#/components/LoadFailure';
import { useFailedRead } from '#/core/requests';
import { useDispatchRead } from '#/core/state/createRequestThunk';
import { useAppDispatch } from '#/core/state/hooks';
import { translate } from '#/core/texts';
import { FormPage } from '#/features/credits/FormPage';
import {
  fetchPhotographyBookingCitiesCredits,
  setSpinPhotographyLoading,
  useSpinPhotography,
} from '#/features/photography/spinPhotographyState';
import { SpinPhotographyForm } from './SpinPhotographyForm';

/** Asks for a photographer. */
export function SpinPhotography({ isModalView }: { isModalView?: boolean }) {
  const dispatch = useAppDispatch();
  const dispatchRead = useDispatchRead();
  const { isLoading, error } = useSpinPhotography();

  const load = useEffectEvent(() => void dispatchRead(fetchPhotographyBookingCitiesCredits()));
  useEffect(() => {
    if (isLoading) load();
  }, [isLoading]);
  useFailedRead(isLoading ? null : error, () => dispatch(setSpinPhotographyLoading(true)));

  return (
    <FormPage title={translate('account_screen.spin_photography.title')} isModalView={isModalView}>
      {isLoading ? <Loader /> : error ? <LoadFailure mt="$16" /> : <SpinPhotographyForm />}
    </FormPage>
  );
}
