/** Whether a session's permissions hold a codename. "*" stands for all of them. */
export const checkPermission = (permissions: readonly string[], codename: string) =>
  permissions.includes('*') || permissions.includes(codename);
