import { AppText } from '@/ui/AppText';
import { BonusOrderOopsIllustration } from '@/ui/drawings/BonusOrderOopsIllustration';
import { useText } from '@/ui/useText';
import { BonusOrderPopup } from './BonusOrderPopup';
import { useBonusOrderMeta } from './useBonusOrderMeta';

/** Says that another shop was faster to take the bonus order. */
export function BonusOrderOopsPopup({ onCloseErrorPopup }: { onCloseErrorPopup: () => void }) {
  const text = useText();
  const { meta, say } = useBonusOrderMeta();
  const { line1, line2, buttonText } = meta.oopsPopup ?? {};
  return (
    <BonusOrderPopup
      Illustration={BonusOrderOopsIllustration}
      buttonText={say(buttonText) || text('OKAY')}
      onPress={onCloseErrorPopup}
    >
      <AppText size="LG" weight="BOLD" align="center">
        {say(line1) || text('OOPS_SOMETHING_WENT_WRONG')}
      </AppText>
      <AppText size="MD" align="center" style={{ color: '#414E5A' }}>
        {say(line2)}
      </AppText>
    </BonusOrderPopup>
  );
}
