import { useState } from 'react';
import { Keyboard } from 'react-native';
import { useDispatchRead } from '#/core/state/createRequestThunk';
import { type LocationsQuery, MODE_TYPE, type Slot } from '#/features/photography/photographyApi';
import { fetchPhotographyBookingData, useSpinPhotography } from '#/features/photography/spinPhotographyState';

/** Each choice hangs on those before it. Places are named by their keys. */
interface Choices extends LocationsQuery {
  area?: string;
  date?: string;
  time?: Slot;
}

/** Where and when the photographer shall work. A choice drops all that hang on it. */
export function useAppointment() {
  const dispatchRead = useDispatchRead();
  const { photographyBranches, photographyCities, locationsSchedule } = useSpinPhotography();
  const [{ mode, city, area, date, time }, setChoices] = useState<Choices>({ mode: MODE_TYPE.SHOWROOM });

  const branch = mode === MODE_TYPE.BRANCH ? photographyBranches[0] : undefined;
  const place = locationsSchedule.find(({ key }) => key === (branch?.key ?? area));
  const slots = (date && place?.schedule[date]) || [];

  const startOver = (where: LocationsQuery) => {
    setChoices(where);
    const hasLocations =
      where.mode === MODE_TYPE.BRANCH ? photographyBranches.length > 0 : Boolean(where.city);
    if (hasLocations) void dispatchRead(fetchPhotographyBookingData(where));
  };

  // A phone leaves the keyboard open, and the next question comes into sight only when nobody types any more.
  const endTyping = () => Keyboard.dismiss();

  return {
    mode,
    branch,
    city: photographyCities.find(({ key }) => key === city),
    /** The branch or the area, once its days are there. */
    place,
    date,
    /** As long as it is free. */
    time: slots.find(({ start_time }) => start_time === time?.start_time),
    chooseMode: (chosen: Choices['mode']) => {
      endTyping();
      if (chosen !== mode) startOver({ mode: chosen });
    },
    chooseCity: (chosen?: string) => {
      if (chosen !== city) startOver({ mode, city: chosen });
    },
    chooseArea: (chosen?: string) => {
      if (chosen !== area) setChoices({ mode, city, area: chosen });
    },
    chooseDate: (chosen: string) => {
      endTyping();
      setChoices({ mode, city, area, date: chosen });
    },
    chooseTime: (chosen: Slot) => setChoices({ mode, city, area, date, time: chosen }),
    /** Each answer brings up the next question below it. After another city that is another question. */
    lastQuestion: slots.length > 0 ? 'time' : place ? `date at ${place.key}` : city ? `area in ${city}` : '',
    loadAgain: () => startOver({ mode, city }),
  };
}

export type Appointment = ReturnType<typeof useAppointment>;
