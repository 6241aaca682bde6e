import type { ReactNode } from 'react';
import { AccountCreditsIcon } from '#/components/icons/AccountCreditsIcon';
import { LeadInsightIcon } from '#/components/icons/LeadInsightIcon';
import { ListingUpdatesIcon } from '#/components/icons/ListingUpdatesIcon';
import { currentLanguage } from '#/core/texts';
import type { NotificationGroup, Selection } from '#/features/notifications/preferences';
import { NotificationItem } from './NotificationItem';

const notificationIconMapping: Partial<Record<string, ReactNode>> = {
  'account-credits': <AccountCreditsIcon />,
  'lead-insights': <LeadInsightIcon />,
  'listings-updates': <ListingUpdatesIcon />,
};

interface GroupBlockProps {
  group: NotificationGroup;
  selection: Selection;
  isDisabled: boolean;
  onSwitch: (slug: string) => void;
}

/** A group over its sub-groups, which can be changed only while it is on. */
export function GroupBlock({ group, selection, isDisabled, onSwitch }: GroupBlockProps) {
  const rowOf = (entry: NotificationGroup) => ({
    itemkey: entry.slug,
    title: entry[`title_${currentLanguage}`],
    description: entry[`description_${currentLanguage}`],
    selected: selection[entry.slug] ?? false,
    onSwitch,
  });
  return (
    <>
      <NotificationItem {...rowOf(group)} isDisabled={isDisabled} />
      {group.children?.map(child => (
        <NotificationItem
          key={child.slug}
          {...rowOf(child)}
          isChild
          icon={notificationIconMapping[child.slug]}
          isDisabled={isDisabled || !selection[group.slug]}
        />
      ))}
    </>
  );
}
