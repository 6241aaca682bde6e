/*
 * Lists the name, phone and email of the manager assigned to the user, and opens the dialler or a
 * WhatsApp chat for the number. The data comes from the assignee on the user's record, so nothing
 * is requested here. Both links are built from the same phone string.
 */
import { ScrollView } from '@sellvane/platform/lists/scrollers';
import { directed } from '@sellvane/platform/mirror/directed';
import { StyleSheet } from 'react-native';
import { auctionProfileEvents } from '../../Analytics/eventParams';
import { QJA_VIEW_DRE_WHATSAPP } from '../../Analytics/events';
import { triggerEvent } from '../../Analytics/triggerEvent';
import { IC_CALL, IC_WHATSAPP } from '../../Assets/Images';
import { ConfigManager } from '../../Config/ConfigManager';
import { openOutside } from '../../Helpers/links';
import { useAuctionUser } from '../../State/hooks';
import { Colors } from '../../Theme/Colors';
import { MetricsSizes } from '../../Theme/sizes';
import { translate } from '../../Translations/translate';
import { useColumn } from '../../Widgets/column';
import { ClickableIcon } from '../../Widgets/Icon';
import { PhoneView } from './PhoneView';

/** The relationship manager, and the ways to reach them. */
export function ManagerDetails() {
  const { reach, column } = useColumn();
  // Without a user or an assignee the fields stay blank. The phone then falls back to an empty
  // string, for which PhoneView leaves out its children, so neither icon is there to press and no
  // link is built without a number.
  const { first_name, email, phone = '' } = useAuctionUser()?.assignee ?? {};

  // The back office keeps the number as bare international digits.
  const onCallPress = () => openOutside(`tel:+${phone}`);

  // The event goes out first, before the user leaves for the chat. Digits such as 12345 are sent
  // here without a plus, as phone=12345, while the call link adds one and becomes tel:+12345.
  const onWhatsappPress = () => {
    triggerEvent(QJA_VIEW_DRE_WHATSAPP, auctionProfileEvents(QJA_VIEW_DRE_WHATSAPP, 'View DRE Whatsapp'));
    openOutside(`${ConfigManager.whatsAppOrigin}/send?phone=${encodeURIComponent(phone)}`);
  };

  return (
    <ScrollView testID="profile-manager" style={reach} contentContainerStyle={[styles.content, column]}>
      <PhoneView label={translate('Name')} value={first_name} />
      <PhoneView label={translate('SignupScreen.phoneLabel')} value={phone}>
        <ClickableIcon
          testID="manager-call"
          label={translate('Controls.call')}
          img={IC_CALL}
          size={18}
          tintColor={Colors.primary}
          style={styles.upright}
          onPress={onCallPress}
        />
      </PhoneView>
      <PhoneView label={translate('Email')} value={email} />
      <PhoneView label={translate('Whatsapp Number')} value={phone}>
        <ClickableIcon
          testID="manager-chat"
          label={translate('Controls.chat')}
          img={IC_WHATSAPP}
          size={24}
          onPress={onWhatsappPress}
        />
      </PhoneView>
    </ScrollView>
  );
}

/**
 * The two angles are quarter turns in opposite directions, one for each reading direction. The
 * choice is made once, as the module loads.
 */
const styles = StyleSheet.create({
  content: { paddingHorizontal: MetricsSizes.large },
  upright: { transform: [{ rotate: directed('270deg', '90deg') }] },
});
