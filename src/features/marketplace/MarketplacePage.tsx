import { type ReactNode, useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { backHandler } from '@/core/navigation/backHandler';
import { type RouteName, useNavigator } from '@/core/navigation/routes';
import type { TrackingRecord } from '@/core/services/outsideClient';
import { AppHeader } from '@/ui/AppHeader';
import { COLORS } from '@/ui/theme';
import { logMarketplaceScreenLoad } from './marketplaceEvents';

interface Props {
  screen: string;
  /** Without one there is no header. */
  title: string | null;
  /** Goes into the event of the opening. */
  details?: TrackingRecord;
  /** Where back leads when no screen lies behind. */
  fallback?: RouteName;
  children: ReactNode;
}

/** The frame of every screen here: it reports its opening, once. */
export function MarketplacePage({ screen, title, details, fallback, children }: Props) {
  const navigator = useNavigator();
  const report = useEffectEvent(() => logMarketplaceScreenLoad({ screen, ...details }));
  useEffect(() => report(), []);

  return (
    <View style={styles.page}>
      {title !== null && (
        <AppHeader screen={screen} pageTitle={title} onPageBack={() => backHandler(navigator, fallback)} />
      )}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: COLORS.GREY_LIGHTER } });
