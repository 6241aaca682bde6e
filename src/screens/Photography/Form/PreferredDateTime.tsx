import { FormField } from '#/components/Form';
import { Center, Spinner, Text } from '#/components/kit';
import { getDateWeekAndDate, getPreferredTimeText } from '#/core/format';
import { translate } from '#/core/texts';
import { ChoiceRow } from '#/features/credits/FormPage';
import { useSpinPhotography } from '#/features/photography/spinPhotographyState';
import { DateTimeCard } from './DateTimeCard';
import type { Appointment } from './useAppointment';

/** The days of the chosen place, and the free slots of the chosen day. */
export function PreferredDateTime({ appointment }: { appointment: Appointment }) {
  const { isCityDataLoading } = useSpinPhotography();
  const { branch, place, date, time, chooseDate, chooseTime } = appointment;

  if (branch && isCityDataLoading) {
    return (
      <Center h={100}>
        <Spinner />
      </Center>
    );
  }
  if (!place) return null;

  const slots = (date && place.schedule[date]) || [];
  return (
    <>
      <FormField label={translate('account_screen.spin_photography.fields.preferred_date')}>
        <ChoiceRow>
          {Object.keys(place.schedule).map((day, index) => {
            const { weekText, dateText } = getDateWeekAndDate(day);
            return (
              <DateTimeCard
                key={day}
                testID={`preferred-date-${index}`}
                isSelected={day === date}
                onPress={() => chooseDate(day)}
              >
                <Text variant="paragraph" color="$grey900">
                  {weekText}
                </Text>
                <Text variant="note" color="$grey600">
                  {dateText}
                </Text>
              </DateTimeCard>
            );
          })}
        </ChoiceRow>
      </FormField>
      {slots.length > 0 ? (
        <FormField label={translate('account_screen.spin_photography.fields.preferred_time')}>
          <ChoiceRow>
            {slots.map((slot, index) => (
              <DateTimeCard
                key={index}
                testID={`preferred-time-${index}`}
                isSelected={slot === time}
                onPress={() => chooseTime(slot)}
              >
                <Text variant="paragraph" color="$grey900">
                  {getPreferredTimeText(slot)}
                </Text>
              </DateTimeCard>
            ))}
          </ChoiceRow>
          <Text mt="$2" variant="note" color="$grey500">
            {translate('account_screen.spin_photography.preferred_date_time_note')}
          </Text>
        </FormField>
      ) : null}
    </>
  );
}
