import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppText } from '@/ui/AppText';
import { COLORS, SPACERS } from '@/ui/theme';

interface Props {
  heading?: string;
  /** Shown to the right of the heading. */
  action?: ReactNode;
  children: ReactNode;
}

/** A white section of the checkout or of the order details. */
export function Block({ heading, action, children }: Props) {
  return (
    <View style={styles.block}>
      {heading !== undefined && (
        <View style={styles.head}>
          <AppText role="heading" aria-level={2} size="MD" weight="BLACK" style={styles.heading}>
            {heading}
          </AppText>
          {action}
        </View>
      )}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: SPACERS[2], marginBottom: SPACERS[2], padding: SPACERS[4], backgroundColor: COLORS.WHITE },
  head: { flexDirection: 'row', alignItems: 'center', gap: SPACERS[2] },
  heading: { flex: 1 },
});
