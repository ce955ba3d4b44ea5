import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { StorePerfIndicator } from '@/core/api/types/home';
import { logEvent } from '@/core/services/engagementTracking';
import { engagementEvents } from '@/core/services/eventNames';
import { AppText } from '../AppText';
import { InfoIcon } from '../drawings/InfoIcon';
import { Touchable } from '../Touchable';
import { COLORS, SPACERS } from '../theme';
import { TipsDialog } from './TipsDialog';

/** The colour that the server sends for a bad metric. */
const RED = '#FF4141';

interface Props {
  indicator: StorePerfIndicator;
  page?: string;
  ctSource?: string;
  style?: StyleProp<ViewStyle>;
}

/** One performance metric. Pressing it shows tips to improve it. */
export function PerformanceIndicatorTile({ indicator, page = '', ctSource = '', style }: Props) {
  const { id, rate } = indicator;
  const displayText = indicator.displayText ?? '';
  const color = indicator.color ?? undefined;
  const [isOpen, setIsOpen] = useState(false);
  const isCompact = page === 'CANCEL_ORDER';
  const inset = !isCompact && { paddingLeft: SPACERS[1] };
  const info = <InfoIcon width={12} height={12} color={COLORS.BLUE} />;

  function open() {
    logEvent(engagementEvents.PERFORMANCE_INDICATOR_CLICKED, {
      title: displayText,
      value: rate,
      source: ctSource,
    });
    setIsOpen(true);
  }

  return (
    <View style={[styles.tile, isCompact && styles.compact, style]}>
      <Touchable style={styles.press} onPress={open}>
        <View style={styles.row}>
          <AppText size="SM" weight="BOLD" color="BLUE" style={[styles.words, inset]}>
            {displayText}
          </AppText>
          {!isCompact && info}
        </View>
        <View style={styles.row}>
          <AppText size={isCompact ? 'SM' : 'XREG'} weight="BOLD" style={[styles.words, inset, { color }]}>
            {rate}
          </AppText>
          {/* On a small tile a long name needs the whole width, so the icon is below it. */}
          {isCompact && info}
        </View>
      </Touchable>
      {isOpen && (
        <TipsDialog
          label={displayText}
          matrixType={id}
          isGreen={color !== RED}
          onClose={() => setIsOpen(false)}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  tile: { padding: SPACERS[1], borderWidth: 1, borderRadius: 8, borderColor: COLORS.GREY_LIGHT },
  // Three of them share the width of a dialog.
  compact: { paddingHorizontal: 2 },
  press: { flexGrow: 1, justifyContent: 'space-between', minHeight: 100 },
  row: { flexDirection: 'row' },
  words: { flex: 1 },
});
