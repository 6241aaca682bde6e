import { useRoute } from '@react-navigation/native';
import type { ImageProps } from 'expo-image';
import type { ReactNode } from 'react';
import { Heading, Image, ScrollView, Text, VStack } from '#/components/kit';
import { QuestionLine } from '#/components/QuestionLine';
import { Screen } from '#/components/Screen';
import { contactSellvane } from '#/core/links';
import { SCREENS } from '#/core/routes';
import { useLogout } from '#/core/session';
import { useFormatMessage } from '#/core/texts';
import { ACCOUNT_TYPES } from '#/core/vocabulary';
import { useCurrentAccountType } from '#/features/session';

interface OutcomeProps {
  /** The outcome's part of the catalogue. */
  texts: 'setup_account_review_screen' | 'setup_account_reject_screen' | 'setup_account_complete_screen';
  picture: { source: ImageProps['source']; w: number; h: number; label: string };
  children?: ReactNode;
}

/** Whether the screen was opened from the home screen of a signed-in dealer. */
export function useIsFromHome() {
  const params = useRoute().params as { fromScreen?: string } | undefined;
  return params?.fromScreen === SCREENS.Overview;
}

/** Tells an applicant where the registration stands, and whom to ask. */
export function Outcome({ texts, picture, children }: OutcomeProps) {
  const formatMessage = useFormatMessage();
  const logout = useLogout();
  const isFromHome = useIsFromHome();
  const accountType =
    useCurrentAccountType() === ACCOUNT_TYPES.DEALER_ACCOUNT ? 'dealer_account' : 'auction_account';

  return (
    <Screen p="$0">
      <ScrollView
        flex={1}
        contentContainerStyle={{
          flexGrow: 1,
          width: '100%',
          maxWidth: 560,
          alignSelf: 'center',
          padding: 16,
        }}
      >
        <VStack flex={1} space="lg" alignItems="center" justifyContent="center" pb="$6">
          <Image
            source={picture.source}
            accessibilityLabel={picture.label}
            w={picture.w}
            h={picture.h}
            contentFit="contain"
          />
          <Heading fontSize={20} color="$grey1000" textAlign="center">
            {formatMessage(`${texts}.title`)}
          </Heading>
          <Text fontSize={16} color="$grey600" textAlign="center">
            {formatMessage(`${texts}.${accountType}.description`)}
          </Text>
          {children}
        </VStack>
        <QuestionLine
          question={formatMessage(`${texts}.questions`)}
          answer={formatMessage(`${texts}.contact_us`)}
          onPress={() => void contactSellvane()}
        />
        {isFromHome ? null : (
          <QuestionLine
            question={formatMessage(`${texts}.have_another_account`)}
            answer={formatMessage(`${texts}.login`)}
            onPress={() => void logout()}
          />
        )}
      </ScrollView>
    </Screen>
  );
}
