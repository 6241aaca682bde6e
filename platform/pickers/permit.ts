import type { PermissionResponse } from 'expo-image-picker';

type Permission = Pick<PermissionResponse, 'granted'>;

/** Asks for a permission unless it is there already, and fails with `refusal` without it. */
export async function permit(
  look: () => Promise<Permission>,
  ask: () => Promise<Permission>,
  refusal: string,
) {
  if (!(await look()).granted && !(await ask()).granted) throw new Error(refusal);
}
