import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { coveredPage } from '@/platform/coveredPage';
import { useIsInFront } from './useIsInFront';

/** What every screen stands in. */
export function ScreenFrame({ children }: { children: ReactNode }) {
  const isInFront = useIsInFront();
  return <View style={[styles.frame, !isInFront && coveredPage.style]}>{children}</View>;
}

const styles = StyleSheet.create({ frame: { flex: 1 } });
