import type { ReactNode } from 'react';
import { Icon, type IconName } from '#/components/Icon';
import { HStack, Text } from '#/components/kit';

interface HeaderActionProps {
  icon: IconName;
  text: string;
  children?: ReactNode;
}

/** What the header's buttons look like; the press belongs to whoever draws it. */
export function HeaderAction({ icon, text, children }: HeaderActionProps) {
  return (
    <HStack minH="$11" alignItems="center" justifyContent="center" gap="$1">
      <Icon name={icon} size="sm" color="$grey800" />
      <Text fontFamily="$heading" color="$grey800">
        {text.trim()}
      </Text>
      {children}
    </HStack>
  );
}
