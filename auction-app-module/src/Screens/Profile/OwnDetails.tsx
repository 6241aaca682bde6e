import { ScrollView } from '@sellvane/platform/lists/scrollers';
import { BottomSheetSelector } from '../../Widgets/Inputs/BottomSheetSelector';
import { useAuctionUser } from '../../State/hooks';
import { MetricsSizes } from '../../Theme/sizes';
import { useTexts } from '../../Translations/useTexts';
import { useColumn } from '../../Widgets/column';
import { PhoneView } from './PhoneView';

export function OwnDetails() {
  const t = useTexts();
  const user = useAuctionUser();
  const { reach, column } = useColumn();
  return (
    <ScrollView
      testID="profile-own"
      style={reach}
      contentContainerStyle={[column, { paddingHorizontal: MetricsSizes.large }]}
    >
      <PhoneView label={t('Name')} value={user?.first_name} />
      <PhoneView label={t('SignupScreen.phoneLabel')} value={user?.phone} />
      <PhoneView label={t('Email')} value={user?.email} />
      <BottomSheetSelector
        testID="profile-groups"
        header={t('Groups Assigned')}
        options={user?.groups}
        selectedValue={user?.groups?.slice(0, 1)}
        valueSelect={false}
        isEditable
      />
    </ScrollView>
  );
}
