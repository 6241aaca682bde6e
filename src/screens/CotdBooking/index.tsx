import { isWeb } from '@sellvane/platform/device';
import { Fragment } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import {
  Box,
  Button,
  ButtonText,
  Divider,
  Heading,
  RefreshControl,
  ScrollView,
  Text,
  VStack,
} from '#/components/kit';
import { Loader } from '#/components/Loader';
import { LoadFailure } from '#/components/LoadFailure';
import { dateLongFormatOrdinal } from '#/core/format';
import { type ParamsOf, useHeader, useRoutes } from '#/core/routes';
import { translate } from '#/core/texts';
import { CreditsDisplayView, InsufficientCredits } from '#/features/products/CreditsDisplayView';
import { useIsOnePackageUser } from '#/features/session';
import { DayRow } from './DayRow';
import { NoBookingSlots } from './NoBookingSlots';
import { useBooking } from './useBooking';
import { useDayChoice } from './useDayChoice';

interface CotdBookingProps extends ParamsOf<'CotdBooking'> {
  /** Given to a page of the stack. */
  route?: { params: ParamsOf<'CotdBooking'> };
  /** Given to a page in the detail modal, beside its parameters. */
  closeModal?: () => void;
}

const column = { w: '$full', maxWidth: 560, alignSelf: 'center', px: '$4' } as const;

/** Books the days on which a listing is the car of the day. */
export function CotdBooking({ route, closeModal, ...props }: CotdBookingProps) {
  const params = route?.params ?? props;
  const isOnePackageUser = useIsOnePackageUser();
  const { bottom } = useSafeAreaInsets();
  const { goBack } = useRoutes();
  const leave = closeModal ?? goBack;
  const { days, chosen, cost, balance, isShort, isLoading, hasFailed, selectBookingDate, reload } =
    useDayChoice(params);
  const submitBookings = useBooking(params, { leave, chooseAgain: reload });
  const car = [params.car_make, params.car_model].filter(Boolean).join(' • ');
  useHeader({ title: (!isWeb && car) || undefined });

  // In a box of its own, it leaves the modal's close button free.
  if (isLoading)
    return (
      <Box flex={1}>
        <Loader isPage />
      </Box>
    );
  if (hasFailed) return <LoadFailure mt="$16" />;
  if (days.every(({ booked }) => booked)) {
    return <NoBookingSlots isOverListing={params.source === 'DPV'} closeModal={leave} />;
  }

  const week = [days[0]!, days.at(-1)!].map(({ date }) => dateLongFormatOrdinal(date)).join(' - ');
  return (
    <VStack flex={1} bg="$white">
      <ScrollView flex={1} refreshControl={<RefreshControl refreshing={false} onRefresh={reload} />}>
        <VStack {...column} py="$4" gap="$3">
          <Box>
            <Heading variant="title" color="$grey1000">
              {`${translate('cotd_short')}: ${week}`}
            </Heading>
            <Text color="$grey600">{translate('select_dates')}</Text>
          </Box>
          {isOnePackageUser ? <CreditsDisplayView requiredCredits={cost} totalCredits={balance} /> : null}
          <Box borderWidth="$1" borderColor="$grey100" borderRadius="$md" overflow="hidden">
            {days.map((day, index) => (
              <Fragment key={day.date}>
                {index > 0 ? <Divider bg="$grey100" /> : null}
                <DayRow
                  {...day}
                  isChosen={chosen.includes(day.date)}
                  onToggle={() => selectBookingDate(day.date)}
                />
              </Fragment>
            ))}
          </Box>
          <Text variant="note" color="$grey600">
            {translate('booking_note')}
          </Text>
        </VStack>
      </ScrollView>
      {/* In sight whichever day was tapped. */}
      <VStack {...column} gap="$2" pt="$3" pb={bottom + 16}>
        {isShort ? <InsufficientCredits /> : null}
        <Button
          testID="user-next-action-btn"
          size="xl"
          isDisabled={chosen.length === 0}
          onPress={() => submitBookings(chosen, cost)}
        >
          <ButtonText variant="large">{translate('confirm_book')}</ButtonText>
        </Button>
      </VStack>
    </VStack>
  );
}
