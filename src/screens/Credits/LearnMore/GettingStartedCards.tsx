/*
 * Shows a card for each topic of the tutorial video, with a link that opens the video where that
 * topic begins. The topics come from a fixed table, while the video depends on the current
 * language. Like the offers, the cards are returned as a bare list and rely on the parent for the
 * space between them.
 */
import { directed } from '@sellvane/platform/mirror/directed';
import { Icon } from '#/components/Icon';
import { Heading, HStack, Text, VStack } from '#/components/kit';
import { PressableWithEffect } from '#/components/PressableWithEffect';
import { openOutside } from '#/core/links';
import { ExceptionContexts } from '#/core/reporting';
import { YOUTUBE_WATCH_LANG_URL } from '#/core/settings';
import { currentLanguage, type TextKey, translate } from '#/core/texts';

interface Topic {
  /**
   * Forms the keys of the title and description, and serves as the React key, so each topic may
   * appear once.
   */
  texts: 'available_credits' | 'using_credits' | 'publish_and_expiry_listings' | 'applying_product';
  /** Where the video comes to it. */
  duration: string;
  /**
   * A full text key, unlike texts, because only some topics have a second paragraph.
   */
  desc2?: TextKey;
  /**
   * Also a full key; its text is shown small, after a red asterisk.
   */
  disclaimer?: TextKey;
}

const GETTING_STARTED_INFO: Topic[] = [
  {
    texts: 'available_credits',
    duration: '117s',
    disclaimer: 'learn_more_credits_screen.available_credits.disclaimer',
  },
  { texts: 'using_credits', duration: '132s' },
  {
    texts: 'publish_and_expiry_listings',
    duration: '34s',
    desc2: 'learn_more_credits_screen.publish_and_expiry_listings.desc2',
  },
  { texts: 'applying_product', duration: '79s' },
];

export function GettingStartedCards() {
  // Without an address for the language the cards still appear, just without their links. The
  // address has to end where the start time can follow directly, as '117s' is appended as it
  // stands.
  const video = YOUTUBE_WATCH_LANG_URL[currentLanguage];
  return GETTING_STARTED_INFO.map(({ texts, duration, desc2, disclaimer }) => (
    <VStack key={texts} gap="$2" p="$4" borderRadius="$xl" bg="#F5F5F5">
      <Heading as="h3" color="$grey1000">
        {translate(`learn_more_credits_screen.${texts}.title`)}
      </Heading>
      <Text variant="paragraph">{translate(`learn_more_credits_screen.${texts}.desc`)}</Text>
      {desc2 ? <Text variant="paragraph">{translate(desc2)}</Text> : null}
      {video ? <TutorialLink address={video + duration} /> : null}
      {disclaimer ? (
        <Text variant="caption" color="$grey600">
          <Text variant="caption" color="#DC2626">
            *
          </Text>
          {` ${translate(disclaimer)}`}
        </Text>
      ) : null}
    </VStack>
  ));
}

/**
 * The arrow is picked by reading direction, so it points onward in right-to-left languages too.
 * The exception context goes along with the address to openOutside.
 */
function TutorialLink({ address }: { address: string }) {
  return (
    <PressableWithEffect
      role="link"
      alignSelf="flex-start"
      hitSlop={8}
      borderRadius="$sm"
      onPress={() => openOutside(address, ExceptionContexts.VIDEO_TUTORIAL_URL_EXCEPTION)}
    >
      <HStack minH="$8" alignItems="center" gap="$1">
        <Text fontFamily="$heading" color="$grey1000" textDecorationLine="underline">
          {translate('learn_more_credits_screen.watch_tutorial')}
        </Text>
        <Icon name={directed('arrow-forward-ios', 'arrow-back-ios')} size={3} color="$grey1000" />
      </HStack>
    </PressableWithEffect>
  );
}
