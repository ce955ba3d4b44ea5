import { StyleSheet, View } from 'react-native';
import { logEvent } from '@/core/services/engagementTracking';
import { engagementEvents } from '@/core/services/eventNames';
import type { Motion } from '@/platform/motion';
import { AppText } from '@/ui/AppText';
import { MovingPart } from '@/ui/drawings/parts/MovingPart';
import { Touchable } from '@/ui/Touchable';
import { COLORS, SPACERS } from '@/ui/theme';
import { useText } from '@/ui/useText';
import { OwnOfferAnimation, ROUND_MS } from '../drawings/OwnOfferAnimation';
import { useOfferStyles } from '../useOfferStyles';

const shine: Motion = {
  translateX: [
    [0.5, -30],
    [0.9, 200],
  ],
  rotate: [[0, 20]],
};

interface Props {
  isCombo?: boolean;
  toggleRecommendedTab: () => void;
}

/** The banner among the recommended offers that leads to the form. */
export function CreateYourOwnOfferBanner({ isCombo = false, toggleRecommendedTab }: Props) {
  const text = useText();
  const { recommendedCard } = useOfferStyles();

  function openForm() {
    toggleRecommendedTab();
    logEvent(engagementEvents.CUSTOM_OFFER_CLICKED, { screen: isCombo ? 'combo offer' : 'value offer' });
  }

  return (
    <View style={[recommendedCard, styles.banner]}>
      <View style={styles.words}>
        <AppText size="XREG" weight="BLACK">
          {text(isCombo ? 'CREATE_YOUR_OWN_COMBOS' : 'CREATE_YOUR_OWN_OFFERS')}
        </AppText>
        <Touchable isPicture onPress={openForm}>
          <View style={styles.button}>
            <MovingPart motion={shine} durationMs={ROUND_MS} style={styles.shine} />
            <AppText size="MD" weight="BLACK" color="WHITE" align="center">
              {text('CREATE_NOW')}
            </AppText>
          </View>
        </Touchable>
      </View>
      <OwnOfferAnimation isCombo={isCombo} />
    </View>
  );
}

const styles = StyleSheet.create({
  banner: { flexDirection: 'row', alignItems: 'center', padding: SPACERS[1], backgroundColor: COLORS.YELLOW },
  words: {
    flex: 1,
    alignItems: 'flex-start',
    gap: SPACERS[3],
    paddingVertical: SPACERS[3],
    paddingLeft: SPACERS[4],
  },
  button: {
    minWidth: 120,
    minHeight: 35,
    justifyContent: 'center',
    paddingHorizontal: SPACERS[3],
    overflow: 'hidden',
    borderRadius: 18,
    backgroundColor: COLORS.BLUE,
  },
  shine: {
    position: 'absolute',
    top: -8,
    bottom: -8,
    left: 0,
    width: 16,
    backgroundColor: COLORS.BLUE_LIGHT_50,
  },
});
