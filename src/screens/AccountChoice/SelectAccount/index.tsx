import { useState } from 'react';
import { Form } from '#/components/Form';
import { images } from '#/components/images';
import { RadioGroup, Text, VStack } from '#/components/kit';
import { PageTitle } from '#/components/PageTitle';
import { Screen } from '#/components/Screen';
import { translate } from '#/core/texts';
import { ACCOUNT_TYPES, type AccountType as Kind } from '#/core/vocabulary';
import { useUserInfoLoading } from '#/features/session';
import { AccountType } from './AccountType';
import { DeleteAccount } from './DeleteAccount';
import { useContinue } from './useContinue';

const pictures = {
  [ACCOUNT_TYPES.DEALER_ACCOUNT]: images.select_account.car,
  [ACCOUNT_TYPES.AUCTION_ACCOUNT]: images.select_account.gavel,
};

/** Where somebody without an active account chooses the kind to set up. */
export function SelectAccountScreen() {
  const [kind, setKind] = useState<Kind>();
  const { submit, isContinuing } = useContinue();
  const isLoading = useUserInfoLoading() || isContinuing;

  return (
    <Screen safeArea bg="$white">
      <Form
        buttonTitle={translate('common.continue')}
        buttonProps={{ testID: 'select-account-btn', isDisabled: !kind }}
        isLoading={isLoading}
        onSubmit={() => kind && submit(kind)}
        withBottomSpacing={false}
        isCentered
        scrollViewProps={{ contentContainerStyle: { flexGrow: 1 } }}
      >
        <PageTitle>{translate('select_account_screen.title')}</PageTitle>
        <Text mt="$2" textAlign="left">
          {translate('select_account_screen.description')}
        </Text>
        <RadioGroup
          mt="$4"
          aria-label={translate('select_account_screen.title')}
          value={kind}
          onChange={value => setKind(value as Kind)}
        >
          {[ACCOUNT_TYPES.DEALER_ACCOUNT, ACCOUNT_TYPES.AUCTION_ACCOUNT].map(value => (
            <AccountType
              key={value}
              value={value}
              picture={pictures[value]}
              title={translate(`select_account_screen.${value}.title`)}
              description={translate(`select_account_screen.${value}.description`)}
            />
          ))}
        </RadioGroup>
        <DeleteAccount />
        <VStack flex={1} justifyContent="flex-end" pt="$4">
          <Text variant="caption" textAlign="left">
            {translate('select_account_screen.note')}
          </Text>
        </VStack>
      </Form>
    </Screen>
  );
}
