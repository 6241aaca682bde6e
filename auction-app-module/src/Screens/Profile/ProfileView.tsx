/*
 * Stacks a person's picture above their centred name and email, as the head of a profile.
 */
import { StyleSheet, View } from 'react-native';
import { MetricsSizes } from '../../Theme/sizes';
import { CircleView } from './CircleView';
import { UserInfo } from './UserInfo';

interface ProfileViewProps {
  name: string | undefined;
  email: string | undefined;
  /**
   * May be undefined, as for a manager without a picture; the circle then draws its placeholder
   * icon.
   */
  picUrl: string | undefined;
}

export function ProfileView({ name, email, picUrl }: ProfileViewProps) {
  return (
    <View style={styles.block}>
      <CircleView url={picUrl} size={90} />
      <UserInfo name={name} email={email} isCentred />
    </View>
  );
}

const styles = StyleSheet.create({
  block: { alignItems: 'center', gap: MetricsSizes.regular, padding: MetricsSizes.large },
});
