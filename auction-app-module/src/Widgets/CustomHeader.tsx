import { useNavigation } from '@react-navigation/native';
import { capitalizeWords } from '@sellvane/platform/capitalizeWords';
import { directed } from '@sellvane/platform/mirror/directed';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { QJA_BACK } from '../Analytics/events';
import { triggerEvent } from '../Analytics/triggerEvent';
import { IC_NEW_BACK } from '../Assets/Images';
import { goBack } from '../Navigation/navigateUsingHook';
import { useAuctionUser } from '../State/hooks';
import { Colors } from '../Theme/Colors';
import { FontFamily, FontSize, MetricsSizes } from '../Theme/sizes';
import { translate } from '../Translations/translate';
import { ClickableText, CustomFontTextView } from './CustomFontTextView';
import { ClickableIcon } from './Icon';
import { mirrored } from './styles';

interface CustomHeaderProps {
  title?: string;
  hideBackButton?: boolean;
  /** An action at the other end, such as "Reset". */
  menuText?: string;
  menuTextClick?: () => void;
}

export function CustomHeader({ title, hideBackButton, menuText, menuTextClick }: CustomHeaderProps) {
  const navigation = useNavigation();
  const userId = useAuctionUser()?.id;
  const { top } = useSafeAreaInsets();

  const leave = () => {
    triggerEvent(QJA_BACK, { userId });
    goBack(navigation);
  };

  return (
    <View
      style={[styles.header, { paddingTop: top, minHeight: top + 56 }, hideBackButton && styles.withoutArrow]}
    >
      {!hideBackButton && <BackArrow onPress={leave} />}
      <CustomFontTextView role="heading" numberOfLines={1} style={styles.title}>
        {capitalizeWords(title)}
      </CustomFontTextView>
      {menuText ? (
        <ClickableText
          testID="auction-header-menu"
          text={menuText}
          style={styles.menu}
          onPress={menuTextClick}
        />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: MetricsSizes.small,
    paddingLeft: MetricsSizes.small,
    paddingRight: MetricsSizes.large,
    backgroundColor: Colors.white,
  },
  withoutArrow: { paddingLeft: MetricsSizes.large },
  title: {
    flex: 1,
    fontFamily: FontFamily.semiBold,
    fontSize: directed<number>(FontSize.headerFontSize, FontSize.large),
  },
  menu: { fontFamily: FontFamily.semiBold, color: Colors.primary },
});

export function BackArrow({ onPress, testID = 'auction-back' }: { onPress: () => void; testID?: string }) {
  return (
    <ClickableIcon
      img={IC_NEW_BACK}
      style={mirrored}
      label={translate('Controls.back')}
      testID={testID}
      onPress={onPress}
    />
  );
}
