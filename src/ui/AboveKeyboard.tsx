import type { ReactNode } from 'react';
import { KeyboardAvoidingView, StyleSheet } from 'react-native';
import { useInsets } from './useInsets';

/** Shrinks its content to stay above the keyboard. */
export function AboveKeyboard({ children }: { children: ReactNode }) {
  // The screen begins below the status bar, but the keyboard's position is measured from the top of the window.
  const { top } = useInsets();
  return (
    <KeyboardAvoidingView style={styles.fill} behavior="padding" keyboardVerticalOffset={top}>
      {children}
    </KeyboardAvoidingView>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
