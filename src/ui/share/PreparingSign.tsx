import { StyleSheet, View } from 'react-native';
import { Spinner } from '../Spinner';

/** Shows over cards without a busy look of their own that the picture to share is on its way. */
export const PreparingSign = () => (
  <View style={styles.cover} pointerEvents="none">
    <Spinner color="BLUE_DARK" />
  </View>
);

const styles = StyleSheet.create({
  cover: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
});
