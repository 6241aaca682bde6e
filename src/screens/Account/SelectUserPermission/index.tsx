import { useQuestionGuard } from '@sellvane/platform/overlay/fingerGuard';
import { useState } from 'react';
import { RadioGroup } from '#/components/kit';
import { Loader } from '#/components/Loader';
import { LoadFailure } from '#/components/LoadFailure';
import { useParams } from '#/core/routes';
import { useGetPermissionGroupsQuery } from '#/features/employees';
import { EmployeeStep } from '../EmployeeStep';
import { PermissionType } from './PermissionType';
import { useSaveEmployee } from './useSaveEmployee';

/** What the employee may do. */
export function SelectUserPermission() {
  const params = useParams<'SelectUserPermission'>();
  const { data, isFetching } = useGetPermissionGroupsQuery();
  const [save, { isLoading }] = useSaveEmployee(params);
  // By its id, not by its place: the groups may come anew, and in another order.
  const [chosen, setChosen] = useState<string>();
  // "Confirm" lies where "Next" was, and would save the rights unread.
  useQuestionGuard(Boolean(data));

  if (!data && isFetching) return <Loader isPage />;

  const groups = [...(data ?? [])].sort((one, other) => one.ordering - other.ordering);
  const value = chosen ?? String(params.group ?? groups[0]?.group_id);
  const selected = groups.find(({ group_id }) => String(group_id) === value);

  return (
    <EmployeeStep
      buttonTitle="confirm"
      isDisabled={!selected}
      isLoading={isLoading}
      onSubmit={() => selected && save(selected)}
    >
      {data ? (
        <RadioGroup
          accessibilityLabel="permission"
          mt={-16}
          value={value}
          onChange={setChosen}
          isDisabled={isLoading}
        >
          {groups.map(group => (
            <PermissionType key={group.group_id} group={group} value={String(group.group_id)} />
          ))}
        </RadioGroup>
      ) : (
        <LoadFailure mt="$16" />
      )}
    </EmployeeStep>
  );
}
