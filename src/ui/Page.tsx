import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useBackButton } from '@/core/hooks/useBackButton';
import { backHandler } from '@/core/navigation/backHandler';
import { type RouteName, useNavigator } from '@/core/navigation/routes';
import { AboveKeyboard } from './AboveKeyboard';
import { AppHeader, type AppHeaderProps } from './AppHeader';
import { COLORS } from './theme';

interface Props extends AppHeaderProps {
  /** Replaces the usual header, whose properties then have no effect. */
  header?: ReactNode;
  /** Where the back arrow leads if there is no previous page. */
  fallback?: RouteName | 'exit';
  /** The background colour. */
  ground?: 'WHITE' | 'GREY_LIGHTER';
  /** The page shrinks to stay above the keyboard. */
  isForm?: boolean;
  children: ReactNode;
}

/** The frame of a screen: the header, and below it the content, which fills the rest of the window. */
export function Page({ header, fallback, ground = 'WHITE', isForm = false, children, ...usual }: Props) {
  const navigator = useNavigator();
  // Outside of the content, which would bring the header a new one with each change of the page.
  const goBack = () => backHandler(navigator, fallback);
  // The navigator would leave the app from a page that a link has opened. From the home tabs it should.
  useBackButton(() => navigator.getState().type !== 'tab' && goBack());
  const content = (
    <>
      {header ?? <AppHeader onPageBack={goBack} {...usual} />}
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
