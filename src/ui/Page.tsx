import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { backHandler } from '@/core/navigation/backHandler';
import { type RouteName, useNavigator } from '@/core/navigation/routes';
import { AboveKeyboard } from './AboveKeyboard';
import { AppHeader, type AppHeaderProps } from './AppHeader';
import { COLORS } from './theme';

interface Props extends AppHeaderProps {
  /** Where the back arrow leads if there is no previous page. */
  fallback?: RouteName | 'exit';
  /** The background colour. */
  ground?: 'WHITE' | 'GREY_LIGHTER';
  /** The page shrinks to stay above the keyboard. */
  isForm?: boolean;
  children: ReactNode;
}

/** The frame of a screen: the header, and below it the content, which fills the rest of the window. */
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
