/*
 * Draws the heading with the total number of users and, below it, a bordered row with one column
 * per access kind, telling how many of the employees have that access. The figures are worked out
 * from the props at each draw and nothing is stored here. Whatever the parent passes as children
 * stands beside the heading.
 */
import type { ReactNode } from 'react';
import { Heading, HStack, Text, VStack } from '#/components/kit';
import { translate } from '#/core/texts';
import { Stats } from '#/features/credits';
import { ACCESS_KINDS, countAccess } from '#/features/employees';
import type { Staff } from './staff';

interface UsersStatsProps extends Staff {
  /** Drawn at the end of the heading's row. */
  children: ReactNode;
}

export function UsersStats({ isLoading, employees, permissionGroups, children }: UsersStatsProps) {
  // This runs before loading is over, perhaps with employees but no groups yet. The counts mean
  // something once isLoading is false, which is why Stats gets that flag along with the figures
  // and the total shows a dash.
  const counts = countAccess(employees, permissionGroups);
  return (
    <VStack gap="$4">
      <HStack alignItems="center">
        <VStack flex={1}>
          <Heading as="h2" textAlign="left">
            {translate('users')}
          </Heading>
          <Text testID="total-users" color="$grey500" textAlign="left">
            {`${translate('total_user')}: ${isLoading ? '-' : employees.length}`}
          </Text>
        </VStack>
        {children}
      </HStack>
      <HStack py="$3" borderWidth="$1" borderColor="$grey100" borderRadius="$md">
        {ACCESS_KINDS.map((kind, index) => (
          <VStack
            key={kind}
            flex={1}
            px="$1"
            alignItems="center"
            justifyContent="space-between"
            borderLeftWidth={index > 0 ? 1 : 0}
            borderColor="$grey100"
          >
            <Text fontSize={11} lineHeight={18} color="$grey500" textAlign="center" textTransform="uppercase">
              {translate(`${kind}_access`)}
            </Text>
            <Stats
              testID={`${kind}-access`}
              isLoading={isLoading}
              value={counts[kind]}
              outOf={employees.length}
              customFontSize={16}
              outOfFontSize={14}
              fontWeight="$medium"
            />
          </VStack>
        ))}
      </HStack>
    </VStack>
  );
}
