import { StyleSheet, View } from 'react-native';
import { SearchButton } from '@/ui/form/SearchField';
import { COLORS, SPACERS } from '@/ui/theme';

/** The blue band under the header, whose search bar opens the page that has the field. */
export function SearchBand({ placeholder, onPress }: { placeholder: string; onPress: () => void }) {
  return (
    <View style={styles.band}>
      <SearchButton placeholder={placeholder} style={styles.bar} onPress={onPress} />
    </View>
  );
}

const styles = StyleSheet.create({
  band: { paddingHorizontal: SPACERS[4], paddingBottom: SPACERS[2], backgroundColor: COLORS.BLUE },
  bar: { height: 44 },
});
