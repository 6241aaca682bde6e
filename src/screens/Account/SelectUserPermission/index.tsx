import { useState } from 'react';
import { RadioGroup } from '#/components/kit';
import { Loader } from '#/components/Loader';
import { LoadFailure } from '#/components/LoadFailure';
import { useParams } from '#/core/routes';
import { type Employee, useGetEmployeeListQuery, useGetPermissionGroupsQuery } from '#/features/employees';
import { EmployeeStep } from '../EmployeeStep';
import { PermissionType } from './PermissionType';
import { useSaveEmployee } from './useSaveEmployee';

/** What the employee may do. */
export function SelectUserPermission() {
  const params = useParams<'SelectUserPermission'>();
  const { data, isFetching } = useGetPermissionGroupsQuery();
  const present = usePresentEmployee(params.id);
  const [save, { isLoading }] = useSaveEmployee(params);
  // By its id, not by its place: the groups may come anew, and in another order.
  const [chosen, setChosen] = useState<string>();

  if (present.isLoading || (!data && isFetching)) return <Loader isPage />;

  const groups = [...(data ?? [])].sort((one, other) => one.ordering - other.ordering);
  const value = chosen ?? String(present.employee?.group ?? groups[0]?.group_id);
  const selected = groups.find(({ group_id }) => String(group_id) === value);

  return (
    <EmployeeStep
      buttonTitle="confirm"
      isDisabled={!selected || present.hasFailed}
      isLoading={isLoading}
      onSubmit={() => selected && save(selected)}
    >
      {data && !present.hasFailed ? (
        <RadioGroup accessibilityLabel="permission" mt={-16} value={value} onChange={setChosen}>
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

/**
 * Saving sends the group along, even if only the role was changed. A colleague may have taken rights away since the list
 * was loaded, so the employee is asked for anew.
 */
function usePresentEmployee(id: Employee['id'] | undefined) {
  const isNew = id === undefined;
  const { data, isError, isFetching, isFetchedAfterMount } = useGetEmployeeListQuery({ enabled: !isNew });
  return {
    isLoading: isFetching && !isFetchedAfterMount,
    hasFailed: !isNew && isError,
    employee: data?.find(employee => employee.id === id),
  };
}
