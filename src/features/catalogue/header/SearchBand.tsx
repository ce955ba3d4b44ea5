import { StyleSheet, View } from 'react-native';
import { SearchButton } from '@/ui/form/SearchField';
import { COLORS, SPACERS } from '@/ui/theme';

/** The blue band below the header. Its search bar is a button that opens the search page. */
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
