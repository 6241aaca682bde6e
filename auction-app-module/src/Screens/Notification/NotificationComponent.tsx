/*
 * Draws one row of the alerts list: an icon for the kind of alert, its heading and text, its age,
 * and a mark when it is unread. The row does not keep for itself whether it was read. The press
 * goes to the parent, which changes is_read in its rows, and the tint and the dot disappear with
 * the next render.
 */
import { inOnePiece } from '@sellvane/platform/mirror/directed';
import { Pressable, StyleSheet, View } from 'react-native';
import { getNotificationCategory } from '../../Helpers/alerts';
import { getRelativeTimeForNotification } from '../../Helpers/dates';
import type { AuctionNotification } from '../../Records/AuctionNotification';
import { Colors } from '../../Theme/Colors';
import { FontFamily, FontSize, MetricsSizes } from '../../Theme/sizes';
import { useClock } from '../../Time/useClock';
import { translate } from '../../Translations/translate';
import { CustomFontTextView } from '../../Widgets/CustomFontTextView';
import { Icon } from '../../Widgets/Icon';

interface NotificationComponentProps {
  alert: AuctionNotification;
  /**
   * Called without the press event.
   */
  onPress: () => void;
}

/** One alert. Its words are the English ones in both languages, and keep their own direction. */
export function NotificationComponent({ alert, onPress }: NotificationComponentProps) {
  // An alert without a payload still gives a row, with heading and text left empty.
  const { headings, contents, data } = alert.payload ?? {};
  // The age is worked out inside the clock's callback, so it can move on while the row stays on
  // the screen. The clock's value is multiplied by 1000 because the helper takes milliseconds.
  const time = useClock(now => getRelativeTimeForNotification(alert.created_at, now * 1000));
  // An alert with no is_read at all counts as unread, for the tint and the dot alike.
  return (
    <Pressable
      role="button"
      testID={`auction-alert-${alert.id}`}
      onPress={() => onPress()}
      style={[styles.row, !alert.is_read && styles.unread]}
    >
      <View style={styles.icon}>
        <Icon img={getNotificationCategory(data?.notification_type)} size={40} />
      </View>
      <View style={styles.texts}>
        <CustomFontTextView style={styles.heading}>{headings?.en}</CustomFontTextView>
        <CustomFontTextView numberOfLines={3} style={styles.text}>
          {contents?.en && inOnePiece(contents.en)}
        </CustomFontTextView>
        <CustomFontTextView style={styles.time}>{inOnePiece(time)}</CustomFontTextView>
      </View>
      <View style={styles.end}>
        {alert.is_read ? null : (
          <View testID="unread-dot" role="img" aria-label={translate('Controls.unread')} style={styles.dot} />
        )}
      </View>
    </Pressable>
  );
}

/**
 * Some sizes belong together and have to change together: the icon column of 40 with the icon's
 * size, and the end column of 10 with the dot, whose radius of 5 makes it round.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    gap: MetricsSizes.xxregular,
    padding: MetricsSizes.large,
    borderBottomWidth: 0.5,
    borderColor: Colors.dividerColor,
    backgroundColor: Colors.white,
  },
  unread: { backgroundColor: Colors.newNotifications },
  // Both ends keep their room when they are empty: the texts stand in one line, and stay there when read.
  icon: { width: 40 },
  end: { width: 10, justifyContent: 'center' },
  texts: { flex: 1, gap: MetricsSizes.tiny },
  heading: { fontFamily: FontFamily.semiBold, fontSize: FontSize.large, lineHeight: 24 },
  text: { color: Colors.darkGrey, lineHeight: 20 },
  time: { color: Colors.subtitleColor, fontSize: FontSize.small, lineHeight: 20 },
  dot: { width: 10, height: 10, borderRadius: 5, backgroundColor: Colors.appRed },
});
