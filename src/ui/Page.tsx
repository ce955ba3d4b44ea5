import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { backHandler } from '@/core/navigation/backHandler';
import { type RouteName, useNavigator } from '@/core/navigation/routes';
import { AboveKeyboard } from './AboveKeyboard';
import { AppHeader, type AppHeaderProps } from './AppHeader';
import { COLORS } from './theme';

interface Props extends AppHeaderProps {
  /** Where the back arrow leads when the page is the first one; else it leads to the page before. */
  fallback?: RouteName | 'exit';
  /** What lies behind the content. */
  ground?: 'WHITE' | 'GREY_LIGHTER';
  /** The page ends where the keyboard begins. */
  isForm?: boolean;
  children: ReactNode;
}

/** What a screen is made of: its header, and under it the content, which fills the rest of the window. */
export function Page({ fallback, ground = 'WHITE', isForm = false, children, ...header }: Props) {
  const navigator = useNavigator();
  const content = (
    <>
      <AppHeader onPageBack={() => backHandler(navigator, fallback)} {...header} />
      {children}
    </>
  );
  return (
    <View style={[styles.page, { backgroundColor: COLORS[ground] }]}>
      {isForm ? <AboveKeyboard>{content}</AboveKeyboard> : content}
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
