/*
 * Shows the signed-on user's picture, name, email and phone, with the fields locked. A picked file
 * goes from the avatar's sheet to the change callback of useAvatar, which uploads and saves it and
 * puts the answer into the store; this screen then draws the new address because it reads the
 * picture from there. Removal takes the same way back through the store.
 */
import { ScrollView } from '@sellvane/platform/lists/scrollers';
import { StyleSheet, View } from 'react-native';
import { DELETE_FILE, GALLERY } from '../../Constants/Constants';
import { useAuctionUser } from '../../State/hooks';
import { FontFamily, FontSize, MetricsSizes } from '../../Theme/sizes';
import { translate } from '../../Translations/translate';
import { useColumn } from '../../Widgets/column';
import { CustomFontTextView } from '../../Widgets/CustomFontTextView';
import { CustomHeader } from '../../Widgets/CustomHeader';
import { FormInput } from '../../Widgets/Inputs/FormInput';
import { ScreenFrame } from '../../Widgets/ScreenFrame';
import { dividerStyle } from '../../Widgets/styles';
import { ChangeableAvatar } from './ChangeableAvatar';
import { useAvatar } from './useAvatar';
import { UserInfo } from './UserInfo';
import { useStoredPicture } from './useStoredPicture';

/** The profile as a form. Only the picture can be changed: the rest is the back office's to keep. */
export function EditProfile() {
  const { reach, column } = useColumn();
  // The empty defaults cover both a missing user and a missing field, so the inputs get a string
  // in either case. A null field would pass through, since defaults apply to undefined alone.
  const { first_name = '', email = '', phone = '' } = useAuctionUser() ?? {};
  const stored = useStoredPicture('url');
  const { pickedFiles, change, remove } = useAvatar();

  return (
    <ScreenFrame testID="auction-edit-profile">
      <CustomHeader title={translate('Headers.profile')} />
      <ScrollView style={reach} contentContainerStyle={[styles.content, column]}>
        <View style={styles.person}>
          <ChangeableAvatar
            url={stored ?? pickedFiles[0]?.uri}
            size={74}
            sources={[GALLERY, DELETE_FILE]}
            headings={{ [GALLERY]: 'Upload Photo', [DELETE_FILE]: 'Remove Photo' }}
            onPicked={change}
            onDelete={remove}
          />
          <UserInfo name={first_name} email={email} />
        </View>
        <View style={dividerStyle} />
        <CustomFontTextView role="heading" style={styles.heading}>
          {translate('Profile_Detail')}
        </CustomFontTextView>
        <FormInput title={translate('Name')} value={first_name} editable={false} />
        <FormInput title={translate('Email')} value={email} editable={false} />
        <FormInput title={translate('PhoneNo')} value={phone} editable={false} />
      </ScrollView>
    </ScreenFrame>
  );
}

const styles = StyleSheet.create({
  content: { padding: MetricsSizes.large },
  person: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: MetricsSizes.large,
    marginBottom: MetricsSizes.extraLarge,
  },
  heading: {
    marginTop: MetricsSizes.extraLarge,
    marginBottom: MetricsSizes.small,
    fontFamily: FontFamily.semiBold,
    fontSize: FontSize.large,
  },
});
