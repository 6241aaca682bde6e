import { changesFirst } from '@sellvane/platform/requests/changesFirst';
import { useQueryClient } from '@tanstack/react-query';
import { ExceptionContexts, reportAs } from '#/core/reporting';
import { type MutationOptions, useApiMutation, useApiQuery } from '#/core/requests';
import { deleteEmployeeApi, type Employee, getEmployeeListApi, getPermissionGroupsApi } from './employeesApi';

const EMPLOYEE_LIST = ['employee-list'];
const staff = changesFirst();

export const useGetEmployeeListQuery = (options?: { enabled: boolean }) =>
  useApiQuery({
    queryKey: EMPLOYEE_LIST,
    queryFn: ({ signal }) => staff.read(() => getEmployeeListApi(signal)),
    refetchOnWindowFocus: false,
    ...options,
  });

export const useGetPermissionGroupsQuery = () =>
  useApiQuery({
    queryKey: ['permission-groups'],
    queryFn: ({ signal }) => getPermissionGroupsApi(signal),
    refetchOnWindowFocus: false,
  });

/** A change of the staff. The list is fetched again whatever the answer: a refusal may mean that it is out of date. */
export function useEmployeeMutation<Input>(
  request: (input: Input) => Promise<unknown>,
  options: MutationOptions<unknown, NoInfer<Input>>,
) {
  const queryClient = useQueryClient();
  const fetchListAgain = () => {
    queryClient
      .invalidateQueries({ queryKey: EMPLOYEE_LIST })
      .catch(reportAs(ExceptionContexts.INVALIDATE_QUERY_EMPLOYEE_LIST_EXCEPTION));
  };
  return useApiMutation(
    (input: Input) => staff.change(() => request(input)).finally(fetchListAgain),
    options,
  );
}

/** A deletion. The employee leaves the list with the answer: the new list comes later, and its rows would move unseen. */
export function useDeleteEmployeeMutation<Leaver extends Pick<Employee, 'id'>>({
  onSuccess,
  ...options
}: MutationOptions<unknown, Leaver>) {
  const queryClient = useQueryClient();
  return useEmployeeMutation(({ id }: Leaver) => deleteEmployeeApi(id), {
    ...options,
    onSuccess: (result, leaver) => {
      queryClient.setQueriesData<Employee[]>({ queryKey: EMPLOYEE_LIST }, list =>
        list?.filter(({ id }) => id !== leaver.id),
      );
      return onSuccess?.(result, leaver);
    },
  });
}
