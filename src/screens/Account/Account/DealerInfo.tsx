import { useState } from 'react';
import { Icon } from '#/components/Icon';
import { Heading, HStack, Image, Text, VStack } from '#/components/kit';
import { PressableWithEffect } from '#/components/PressableWithEffect';
import { Section } from '#/components/Section';
import { IMAGES } from '#/core/images';
import { useRoutes } from '#/core/routes';
import { translate } from '#/core/texts';
import { useIsLargeLayout } from '#/core/windowSize';
import { Stats } from '#/features/credits';
import { useAllPermissions, useDealerInfo, useIsSalesAgentType, usePackageInfo } from '#/features/session';
import { ForwardArrow } from '../Page';

/** The dealer's card, and the way to the settings for those who may do everything. */
export function DealerInfo() {
  const routes = useRoutes();
  const isLarge = useIsLargeLayout();
  const dealer = useDealerInfo();
  const { migrated_to_onepackage, live } = usePackageInfo();
  const isSalesAgent = useIsSalesAgentType();
  const mayDoEverything = useAllPermissions().includes('*');
  const [brokenLogo, setBrokenLogo] = useState<string>();
  if (!dealer) return null;

  const { logo, name } = dealer;
  const figureSize = isLarge ? 16 : 12;
  return (
    <Section
      testID="account-info-dealer"
      shadow="1"
      flexDirection="row"
      alignItems="center"
      gap="$4"
      $base-mt="$0"
    >
      <Image
        source={logo && logo !== brokenLogo ? { uri: logo } : IMAGES.DEALER_PAGEHOLDER}
        alt="Auto Agent"
        w={100}
        h={100}
        borderRadius={4}
        contentFit="contain"
        onError={() => setBrokenLogo(logo)}
      />
      <VStack flex={1}>
        <Heading as="h1" testID="agent-name" fontSize={isLarge ? 24 : 18} textAlign="left" numberOfLines={2}>
          {name}
        </Heading>
        {migrated_to_onepackage ? null : (
          <HStack alignItems="baseline" flexWrap="wrap" columnGap={6}>
            <Stats
              testID="account-info-dealer-stat-count"
              value={live?.used}
              outOf={live?.total}
              customFontSize={figureSize}
            />
            <Text testID="live-listing-text" fontSize={figureSize} color="$grey500">
              {translate('live_listings')}
            </Text>
          </HStack>
        )}
      </VStack>
      {isSalesAgent && mayDoEverything ? (
        <PressableWithEffect
          testID="account-info-view-container"
          accessibilityLabel={translate('settings_screen.title')}
          p="$3"
          mx={-12}
          borderRadius="$full"
          onPress={() => routes.open('SettingsScreen')}
        >
          {isLarge ? <ForwardArrow size="xl" color="$grey500" /> : <Icon name="settings" size="lg" />}
        </PressableWithEffect>
      ) : null}
    </Section>
  );
}
