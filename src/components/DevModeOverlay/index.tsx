import { isWeb } from '@sellvane/platform/device';
import { nativeApplicationVersion } from 'expo-application';
import Constants from 'expo-constants';
import type { ReactNode } from 'react';
import { Box } from '#/components/kit';
import { GearloftSite, Site, useSite } from '#/core/site';
import { OverlayText } from './OverlayText';

/** Draws a banner over every screen while the app does not talk to production. */
export function DevModeOverlay({ children }: { children: ReactNode }) {
  const { siteExtension, qjSiteExtension } = useSite();
  const isProduction = siteExtension === Site.Com && qjSiteExtension === GearloftSite.Production;

  return (
    <Box flex={1}>
      {children}
      {isWeb || isProduction ? null : (
        <Box
          pointerEvents="none"
          position="absolute"
          top={50}
          left={15}
          zIndex={9999}
          bg="$red600"
          p="$1"
          borderRadius="$md"
          opacity={0.75}
          testID="environment-banner"
        >
          <OverlayText>VER: {nativeApplicationVersion ?? Constants.expoConfig?.version}</OverlayText>
          <OverlayText>SLV: {siteExtension}</OverlayText>
          <OverlayText>QJ: {qjSiteExtension}</OverlayText>
        </Box>
      )}
    </Box>
  );
}
