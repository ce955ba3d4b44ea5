import { AppText } from '@/ui/AppText';
import { BonusOrderWaitingIllustration } from '@/ui/drawings/BonusOrderWaitingIllustration';
import { useText } from '@/ui/useText';
import { BonusOrderPopup } from './BonusOrderPopup';
import { useBonusOrderMeta } from './useBonusOrderMeta';

/** Explains bonus orders to a retailer who has seen few of them. */
export function BonusOrderWaitingPopup({ onClose }: { onClose: () => void }) {
  const text = useText();
  const { meta, say } = useBonusOrderMeta();
  const { line1, line2, line3, buttonText } = meta.waitingPopup ?? {};
  return (
    <BonusOrderPopup
      Illustration={BonusOrderWaitingIllustration}
      buttonText={say(buttonText) || text('OKAY')}
      onPress={onClose}
    >
      <AppText weight="BOLD" align="center">
        {(say(line1) || text('BONUS_ORDER_STR')).toUpperCase()}
      </AppText>
      <AppText size="MD" align="center" style={{ color: '#212121' }}>
        {say(line2)}
      </AppText>
      <AppText size="XREG" weight="BLACK" color="BLUE" align="center">
        {say(line3)}
      </AppText>
    </BonusOrderPopup>
  );
}
