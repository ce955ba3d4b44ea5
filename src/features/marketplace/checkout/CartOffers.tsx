import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import type { BrandOffer } from '@/core/api/types/marketplace';
import { AppModal } from '@/ui/AppModal';
import { AppText } from '@/ui/AppText';
import { Touchable } from '@/ui/Touchable';
import { SPACERS } from '@/ui/theme';
import { useText } from '@/ui/useText';
import { Block } from '../cart/Block';
import { BrandOfferCard } from '../cart/BrandOfferCard';

/** Shows one offer of the brand (the applied one, else the first) and a button that lists all offers. */
export function CartOffers({ offers }: { offers: BrandOffer[] }) {
  const text = useText();
  const [isSheetShown, setIsSheetShown] = useState(false);
  const ordered = [
    ...offers.filter(({ isApplied }) => isApplied),
    ...offers.filter(({ isApplied }) => !isApplied),
  ];
  const [first] = ordered;
  if (!first) return null;

  const close = () => setIsSheetShown(false);
  const seeAll = offers.length > 1 && (
    <Touchable onPress={() => setIsSheetShown(true)}>
      <AppText size="XS" weight="BLACK" color="BLUE">
        {text('SEE_ALL')}
      </AppText>
    </Touchable>
  );
  return (
    <Block heading={`${text('BRAND_OFFERS')}\u00a0(${offers.length})`} action={seeAll}>
      <BrandOfferCard key={first.id} offer={first} />
      <AppModal
        show={isSheetShown}
        animationType="fade"
        heading={text('APPLICABLE_OFFERS')}
        closeButton
        onClose={close}
        body={
          <ScrollView contentContainerStyle={styles.list}>
            {ordered.map((offer) => (
              <BrandOfferCard key={offer.id} offer={offer} onSuccessCallback={close} />
            ))}
          </ScrollView>
        }
      />
    </Block>
  );
}

const styles = StyleSheet.create({ list: { gap: SPACERS[3], padding: SPACERS[4] } });
