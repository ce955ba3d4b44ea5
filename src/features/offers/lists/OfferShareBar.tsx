import { View } from 'react-native';
import { AppText } from '@/ui/AppText';
import { ShareIcon } from '@/ui/drawings/ShareIcon';
import { WhatsAppIcon } from '@/ui/drawings/WhatsAppIcon';
import { Spinner } from '@/ui/Spinner';
import { isDoubleTap } from '@/ui/secondTap';
import { Touchable } from '@/ui/Touchable';
import { COLORS } from '@/ui/theme';
import { useText } from '@/ui/useText';
import { useOfferStyles } from '../useOfferStyles';

interface Props {
  /** True while the picture to share is being drawn or downloaded. */
  isPreparing: boolean;
  onShare: () => void;
  onShareOnWhatsApp: () => void;
}

/** The share buttons at the foot of a card in the offer lists. Sharing from here earns no coins. */
export function OfferShareBar({ isPreparing, onShare, onShareOnWhatsApp }: Props) {
  const text = useText();
  const looks = useOfferStyles();
  return (
    <View style={looks.shareBar}>
      <Touchable
        aria-busy={isPreparing}
        underlayColor={COLORS.GREEN_DARK_1}
        style={looks.shareButton}
        onPress={onShare}
      >
        <AppText weight="BOLD" color="WHITE">
          {text('SHARE').toUpperCase()}
        </AppText>
        {isPreparing ? <Spinner size={24} color="WHITE" /> : <ShareIcon color={COLORS.WHITE} />}
      </Touchable>
      <Touchable
        aria-label={text('SHARE_ON_WHATSAPP')}
        underlayColor={COLORS.GREEN_DARK_1}
        style={looks.whatsAppButton}
        // WhatsApp takes a moment to come, and would ask for the customers twice.
        onPress={() => isDoubleTap() || onShareOnWhatsApp()}
      >
        <WhatsAppIcon width={40} height={40} background="none" />
      </Touchable>
    </View>
  );
}
