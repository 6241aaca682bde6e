import { FormField } from '#/components/Form';
import { Center, HStack, Pressable, Text, VStack } from '#/components/kit';
import { LoadFailure } from '#/components/LoadFailure';
import { useFailedRead } from '#/core/requests';
import { translate } from '#/core/texts';
import { MODE_TYPE } from '#/features/photography/photographyApi';
import { useSpinPhotography } from '#/features/photography/spinPhotographyState';
import { SellvaneBranch } from './SellvaneBranch';
import type { Appointment } from './useAppointment';
import { YourShowroom } from './YourShowroom';

const TABS = [
  { mode: MODE_TYPE.SHOWROOM, title: 'your_showroom', testID: 'spin-photography-your-showroom-tab' },
  { mode: MODE_TYPE.BRANCH, title: 'sellvane_branch', testID: 'spin-photography-sellvane-branch-tab' },
] as const;

/** The photographer comes to the showroom, or the cars to the marketplace's branch. */
export function LocationField({ appointment }: { appointment: Appointment }) {
  const { cityDataError } = useSpinPhotography();
  const { branch, city, chooseMode, loadAgain } = appointment;
  const locationsError = branch || city ? cityDataError : null;
  useFailedRead(locationsError, loadAgain);

  return (
    <VStack gap="$3">
      <FormField label={translate('account_screen.spin_photography.fields.location')}>
        <HStack role="tablist">
          {TABS.map(({ mode, title, testID }) => {
            const isActive = mode === appointment.mode;
            return (
              <Pressable
                key={mode}
                testID={testID}
                role="tab"
                aria-selected={isActive}
                flex={1}
                onPress={() => chooseMode(mode)}
              >
                <Center minH="$11" borderBottomWidth="$2" borderColor={isActive ? '$primary500' : '$grey50'}>
                  <Text fontFamily="$heading" color={isActive ? '$primary500' : '$grey900'}>
                    {translate(`account_screen.spin_photography.fields.${title}`)}
                  </Text>
                </Center>
              </Pressable>
            );
          })}
        </HStack>
      </FormField>
      {appointment.mode === MODE_TYPE.BRANCH ? (
        <SellvaneBranch branch={branch} />
      ) : (
        <YourShowroom appointment={appointment} />
      )}
      {locationsError ? <LoadFailure /> : null}
    </VStack>
  );
}
