import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { backHandler } from '@/core/navigation/backHandler';
import { useNavigator } from '@/core/navigation/routes';
import { screenNames } from '@/core/services/eventNames';
import { AppHeader } from '@/ui/AppHeader';
import { COLORS } from '@/ui/theme';

interface Props {
  title: string;
  /** From `useShare`. */
  sheet: ReactNode;
  children: ReactNode;
}

/** What the pages have in common from which cards are shared. */
export function CardSharePage({ title, sheet, children }: Props) {
  const navigator = useNavigator();
  return (
    <View style={styles.page}>
      <AppHeader screen={screenNames.SHOP_CARD} pageTitle={title} onPageBack={() => backHandler(navigator)} />
      {children}
      {sheet}
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: COLORS.GREY_LIGHTER } });
