import type { ParamsOf } from '#/core/routes';
import { useGetEmployeeListQuery } from '#/features/employees';

/**
 * The employee that the form was opened with, as they are now. Saving sends role and group along, even if only one was
 * changed, and since the list was loaded a colleague may have taken rights away.
 */
export function usePresentEmployee(opened: ParamsOf<'UserInfoForm'>) {
  const isNew = opened?.id === undefined;
  const { data, isError, isFetching, isFetchedAfterMount } = useGetEmployeeListQuery({ enabled: !isNew });
  return {
    isLoading: !isNew && isFetching && !isFetchedAfterMount,
    hasFailed: !isNew && isError,
    employee: data?.find(({ id }) => id === opened?.id) ?? opened,
  };
}
