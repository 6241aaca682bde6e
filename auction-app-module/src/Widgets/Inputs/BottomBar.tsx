import { PastSecondTap } from '@sellvane/platform/overlay/PastSecondTap';
import { useNavigation } from '@react-navigation/native';
import { useEffect, useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Colors } from '../../Theme/Colors';
import { MetricsSizes } from '../../Theme/MetricsSizes';
import { dividerStyle } from '../styles';

/** Holds the buttons under a form or a list. */
export function BottomBar({ children }: { children: ReactNode }) {
  const navigation = useNavigation();
  // The screen before had its button in the same place: a double tap on "Confirm" there must not save here.
  const [visit, setVisit] = useState(0);
  useEffect(() => navigation.addListener('focus', () => setVisit(count => count + 1)), [navigation]);
  return (
    <View style={styles.bar}>
      <PastSecondTap key={visit}>{children}</PastSecondTap>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    ...dividerStyle,
    paddingHorizontal: MetricsSizes.large,
    paddingVertical: MetricsSizes.xxregular,
    backgroundColor: Colors.white,
    boxShadow: '0 -2px 6px rgba(0, 0, 0, 0.04)',
  },
});
