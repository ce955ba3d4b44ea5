import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppText } from '@/ui/AppText';
import { SPACERS } from '@/ui/theme';

/** Stands in the middle of a page that has no products to show. */
export function PictureNote({ picture, children }: { picture: ReactElement; children: string }) {
  return (
    <View style={styles.page}>
      {picture}
      <AppText align="center" color="BLACK_LIGHTER">
        {children}
      </AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: SPACERS[4], padding: SPACERS[6] },
});
