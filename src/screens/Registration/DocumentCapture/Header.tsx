import { Icon } from '#/components/Icon';
import { Heading, HStack, Progress, ProgressFilledTrack, VStack } from '#/components/kit';
import { PressableWithEffect } from '#/components/PressableWithEffect';
import { useRoutes } from '#/core/routes';
import { translate } from '#/core/texts';
import { useRemainingDocuments } from '#/features/session';

interface HeaderProps {
  title: string;
  /** How far the applicant has come through all documents that were missing. */
  step: number;
  isDisableBackBtn?: boolean;
}

export function Header({ title, step, isDisableBackBtn = false }: HeaderProps) {
  const routes = useRoutes();
  const remaining = useRemainingDocuments();
  return (
    <VStack gap="$2" pb="$4" w="$full" maxWidth={560} alignSelf="center">
      <HStack alignItems="center" gap="$2" ms={-10}>
        <PressableWithEffect
          testID="document-close"
          accessibilityLabel={translate('close')}
          w={44}
          h={44}
          alignItems="center"
          justifyContent="center"
          borderRadius="$full"
          isDisabled={isDisableBackBtn}
          $disabled-opacity={0.4}
          onPress={routes.goBack}
        >
          <Icon name="close" size="lg" />
        </PressableWithEffect>
        <Heading flex={1} variant="title" color="$grey1000" textAlign="left">
          {title}
        </Heading>
      </HStack>
      <Progress size="xs" value={step} max={2 * remaining.length} accessibilityLabel={title}>
        <ProgressFilledTrack bg="$blue500" />
      </Progress>
    </VStack>
  );
}
