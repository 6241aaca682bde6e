/*
 * Draws one row of a listing's menu. The action alone picks the label, the icon and the test ID,
 * while isEnabled decides whether the row takes a press; a disabled row stays in its place, but
 * faded.
 */
import { Icon, type IconName } from '#/components/Icon';
import { HStack, Text } from '#/components/kit';
import { PressableWithEffect } from '#/components/PressableWithEffect';
import { type TextKey, translate } from '#/core/texts';
import { lookOf, type Product } from '#/features/products/products';
import type { Entry, MenuAction } from './menuEntries';

/**
 * Products share their icon with the other places that use lookOf. The cast silences the compiler,
 * so a name that Icon does not know would show only at run time.
 */
const iconOf = (product: Product) => lookOf(product).icon as IconName;

/**
 * Record makes the compiler ask for a look for every action.
 */
const looks: Record<MenuAction, [label: TextKey, icon: IconName]> = {
  cotd: ['mark_as_cotd', iconOf('cotd')],
  premium: ['mark_as_premium', iconOf('premium')],
  featured: ['mark_as_featured', iconOf('featured')],
  refresh: ['refresh_listing', iconOf('refresh')],
  leads: ['view_leads', 'people'],
  activate: ['activate_listing', 'done'],
  deactivate: ['deactivate_listing', 'do-not-disturb'],
  edit: ['edit_listing', 'edit'],
  delete: ['delete_listing', 'delete'],
};

export function MenuEntry({ action, isEnabled, onPress }: Entry & { onPress: () => void }) {
  const [label, icon] = looks[action];
  // Deleting stands out by its colour, for the icon and the text alike.
  const color = action === 'delete' ? '$primary500' : '$grey1000';
  return (
    <PressableWithEffect testID={`listing-detail-${action}-btn`} isDisabled={!isEnabled} onPress={onPress}>
      <HStack alignItems="center" gap="$4" px="$4" minH="$12" opacity={isEnabled ? 1 : 0.35}>
        <Icon name={icon} size="lg" color={color} />
        <Text flex={1} color={color}>
          {translate(label)}
        </Text>
      </HStack>
    </PressableWithEffect>
  );
}
