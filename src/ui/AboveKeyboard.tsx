import type { ReactNode } from 'react';
import { KeyboardAvoidingView, StyleSheet } from 'react-native';
import { useInsets } from './useInsets';

/** The part of a screen that ends where the keyboard begins. */
export function AboveKeyboard({ children }: { children: ReactNode }) {
  // The screen knows its place below the status bar, the keyboard tells its own from the window's edge.
  const { top } = useInsets();
  return (
    <KeyboardAvoidingView style={styles.fill} behavior="padding" keyboardVerticalOffset={top}>
      {children}
    </KeyboardAvoidingView>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
