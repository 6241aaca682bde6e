export interface NotificationGroup {
  id: string | number;
  slug: string;
  allowed: boolean;
  title_en: string;
  title_ar: string;
  description_en: string;
  description_ar: string;
  children?: NotificationGroup[];
}

/** Which groups and sub-groups are switched on, by their slugs. */
export type Selection = Record<string, boolean>;

export const NOTIFICATION_OVERRIDE_VALUE = { ENABLED: 'ENABLED', DISABLED: 'DISABLED' } as const;

/** One value for every group, whatever is selected; empty for none. */
export type Override = keyof typeof NOTIFICATION_OVERRIDE_VALUE | '';

/** Each group, followed by its sub-groups. The children of those count for nothing. */
const withChildren = (groups: NotificationGroup[]) =>
  groups.flatMap(group => [group, ...(group.children ?? [])]);

export const getChildren = (groups: NotificationGroup[], slug: string) =>
  groups.find(group => group.slug === slug)?.children ?? [];

/** The switches as the groups have them, or all at the given value. */
export const selectionOf = (groups: NotificationGroup[], value?: boolean): Selection =>
  Object.fromEntries(withChildren(groups).map(({ slug, allowed }) => [slug, value ?? allowed]));

/** The ids to switch on and off, which name every group, and the groups as they will be once that is saved. */
export function createNotificationDataPayload(
  override: Override,
  selection: Selection,
  groups: NotificationGroup[],
) {
  const decide = (group: NotificationGroup) => ({
    ...group,
    allowed: override ? override === NOTIFICATION_OVERRIDE_VALUE.ENABLED : (selection[group.slug] ?? false),
  });
  const formattedData = groups.map(group => ({ ...decide(group), children: group.children?.map(decide) }));
  const idsOf = (isOn: boolean) =>
    withChildren(formattedData)
      .filter(({ allowed }) => allowed === isOn)
      .map(({ id }) => id);

  return { enabledNotification: idsOf(true), disabledNotification: idsOf(false), formattedData };
}
