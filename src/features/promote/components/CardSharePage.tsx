import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { backHandler } from '@/core/navigation/backHandler';
import { useNavigator } from '@/core/navigation/routes';
import { screenNames } from '@/core/services/eventNames';
import { AppHeader } from '@/ui/AppHeader';
import { type SocialShare, SocialShareSheet } from '@/ui/share/SocialShareSheet';
import { COLORS } from '@/ui/theme';

interface Props {
  title: string;
  /** What the share sheet holds; nothing while it is closed. */
  socialShare: SocialShare | null;
  closeSocialShare: () => void;
  children: ReactNode;
}

/** What the pages have in common from which cards are shared. */
export function CardSharePage({ title, socialShare, closeSocialShare, children }: Props) {
  const navigator = useNavigator();
  return (
    <View style={styles.page}>
      <AppHeader screen={screenNames.SHOP_CARD} pageTitle={title} onPageBack={() => backHandler(navigator)} />
      {children}
      <SocialShareSheet {...socialShare} show={socialShare !== null} onClose={closeSocialShare} />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: COLORS.GREY_LIGHTER } });
