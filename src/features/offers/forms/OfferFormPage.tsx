import type { ReactNode } from 'react';
import { View } from 'react-native';
import { backHandler } from '@/core/navigation/backHandler';
import { useNavigator } from '@/core/navigation/routes';
import { screenNames } from '@/core/services/eventNames';
import { AboveKeyboard } from '@/ui/AboveKeyboard';
import { AppHeader } from '@/ui/AppHeader';
import { useOfferStyles } from '../useOfferStyles';

export interface OfferFormScreenProps {
  /** False inside the tabs, whose page has the header. */
  backNavBar?: boolean;
}

export function OfferFormPage({
  backNavBar = true,
  title,
  children,
}: OfferFormScreenProps & { title: string; children: ReactNode }) {
  const navigator = useNavigator();
  const { page } = useOfferStyles();
  if (!backNavBar) return children;

  return (
    <View style={page}>
      <AppHeader
        screen={screenNames.OFFERS}
        pageTitle={title}
        videoHeading={title}
        onPageBack={() => backHandler(navigator)}
      />
      <AboveKeyboard>{children}</AboveKeyboard>
    </View>
  );
}
