/*
 * Lists the signed-on user's name, phone, email and groups, straight from the user's record in the
 * store.
 */
import { ScrollView } from '@sellvane/platform/lists/scrollers';
import { useAuctionUser } from '../../State/hooks';
import { MetricsSizes } from '../../Theme/sizes';
import { translate } from '../../Translations/translate';
import { useColumn } from '../../Widgets/column';
import { BottomSheetSelector } from '../../Widgets/Inputs/BottomSheetSelector';
import { PhoneView } from './PhoneView';

export function OwnDetails() {
  // The user can be missing; the labels then stay, with blank values and no groups.
  const user = useAuctionUser();
  const { reach, column } = useColumn();
  // The selector takes its selected value as a list, so slice gives the first group in a list of
  // one: groups A and B yield A. An empty list stays empty.
  return (
    <ScrollView
      testID="profile-own"
      style={reach}
      contentContainerStyle={[column, { paddingHorizontal: MetricsSizes.large }]}
    >
      <PhoneView label={translate('Name')} value={user?.first_name} />
      <PhoneView label={translate('SignupScreen.phoneLabel')} value={user?.phone} />
      <PhoneView label={translate('Email')} value={user?.email} />
      <BottomSheetSelector
        testID="profile-groups"
        header={translate('Groups Assigned')}
        options={user?.groups}
        selectedValue={user?.groups?.slice(0, 1)}
        valueSelect={false}
        isEditable
      />
    </ScrollView>
  );
}
