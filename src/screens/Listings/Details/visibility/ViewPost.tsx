import { Icon } from '#/components/Icon';
import { HStack, Text } from '#/components/kit';
import { PressableWithEffect } from '#/components/PressableWithEffect';
import { openOutside } from '#/core/links';
import { ExceptionContexts } from '#/core/reporting';
import { translate } from '#/core/texts';

/** Leads to the listing's public page. */
export function ViewPost({ url }: { url: string }) {
  return (
    <PressableWithEffect
      testID="view-post-btn"
      role="link"
      bg="$primary50"
      pressedBgColor="$primary100"
      px="$4"
      py="$3"
      hitSlop={{ top: 2, bottom: 2 }}
      onPress={() => void openOutside(url, ExceptionContexts.REDIRECT_TO_LINK_EXCEPTION)}
    >
      <HStack alignItems="center" justifyContent="center" gap="$2">
        <Text fontFamily="$heading" color="$primary700">
          {translate('view_post_text')}
        </Text>
        <Icon name="open-in-new" size="sm" color="$primary700" />
      </HStack>
    </PressableWithEffect>
  );
}
