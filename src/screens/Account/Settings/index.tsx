import { isWeb } from '@sellvane/platform/device';
import { ScrollView, VStack } from '#/components/kit';
import { column } from '#/core/styles/column';
import { Page } from '../Page';
import { AccountInformation } from './AccountInformation';
import { DeleteAccount } from './DeleteAccount';

export function SettingsScreen() {
  return (
    <Page bg="$grey50">
      <ScrollView>
        <VStack style={column(1200)} pb="$4" $md-px="$6" $md-pt="$3">
          <AccountInformation />
          {isWeb ? null : <DeleteAccount />}
        </VStack>
      </ScrollView>
    </Page>
  );
}
