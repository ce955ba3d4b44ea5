/*
 * Draws an info icon as a button. The icon has no text, so the label adds the subject in `about`,
 * which lets screen readers tell several of these buttons apart.
 */
import { InfoIcon } from '@/ui/drawings/InfoIcon';
import { Touchable } from '@/ui/Touchable';
import { COLORS } from '@/ui/theme';
import { useText } from '@/ui/useText';
import { useSettlementStyles } from './useSettlementStyles';

export function InfoButton({ about, onPress }: { about: string; onPress: () => void }) {
  const text = useText();
  const looks = useSettlementStyles();
  return (
    <Touchable aria-label={`${text('KNOW_MORE')}: ${about}`} style={looks.iconButton} onPress={onPress}>
      <InfoIcon width={16} height={16} color={COLORS.BLUE} />
    </Touchable>
  );
}
