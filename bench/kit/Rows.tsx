/*
 * Draws the same 1,000 rows in two ways, with the kit's components and with plain views, so that
 * their drawing times can be compared.
 */
import { StyleSheet, Text as PlainText, View } from 'react-native';
import { Box, Text } from '#/components/kit';

const numbers = Array.from({ length: 1000 }, (_, row) => row);

export function KitRows() {
  return numbers.map(row => (
    <Box key={row} p="$3" bg="$grey50" rounded="$md">
      <Text>{`Row ${row}`}</Text>
    </Box>
  ));
}

export function PlainRows() {
  return numbers.map(row => (
    <View key={row} style={styles.box}>
      <PlainText style={styles.text}>{`Row ${row}`}</PlainText>
    </View>
  ));
}

/**
 * Spells out by hand the look of the kit's rows. Change both together, or the comparison no longer
 * holds.
 */
const styles = StyleSheet.create({
  box: { padding: 12, backgroundColor: '#F7F7F8', borderRadius: 8 },
  text: {
    color: '#17191C',
    fontFamily: 'InterRegular',
    fontStyle: 'normal',
    fontSize: 14,
    letterSpacing: 0,
    textAlign: 'left',
  },
});
