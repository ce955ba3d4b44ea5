import { useEffect, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { useIsKeyboardShown } from '@/core/hooks/useIsKeyboardShown';
import { useRouteParams } from '@/core/navigation/routes';
import { buttonNames, screenNames } from '@/core/services/eventNames';
import { trackScreenLoad, trackTap } from '@/core/services/trackTap';
import { ProductsHeader } from '@/features/catalogue';
import { AboveKeyboard } from '@/ui/AboveKeyboard';
import { AppText } from '@/ui/AppText';
import { PlusCircleIcon } from '@/ui/drawings/PlusCircleIcon';
import { Page } from '@/ui/Page';
import { SupportButton } from '@/ui/support/SupportButton';
import { TopTabs } from '@/ui/tabs/TopTabs';
import { COLORS, SPACERS } from '@/ui/theme';
import { useText } from '@/ui/useText';
import { FundedCouponList } from '../coupons/FundedCouponList';
import { ComboOfferFormScreen } from '../forms/ComboOfferFormScreen';
import { ValueOfferFormScreen } from '../forms/ValueOfferFormScreen';
import { ComboOfferList, ValueOfferList } from '../lists/offerLists';
import { type OffersTab, offersTabs, wantedTab } from './offersTabs';

const screen = screenNames.OFFERS;

/** The shop's offers and the coupons in three lists, or the two forms that add an offer. */
export function OffersScreen() {
  const text = useText();
  const isTyping = useIsKeyboardShown();
  const params = useRouteParams<'Offers'>();
  const addingOffer = !!params.addingOffer;
  const asked = `${addingOffer} ${params.offerType ?? (addingOffer ? 'BOGO_OFFER' : 'bogo')}`;
  // The tab that the retailer has selected stays until the route parameters change.
  const [chosen, setChosen] = useState({ asked, tab: wantedTab(params) });
  if (chosen.asked !== asked) setChosen({ asked, tab: wantedTab(params) });

  useEffect(() => trackScreenLoad(screen), []);

  function select(tab: OffersTab) {
    Keyboard.dismiss();
    trackTap({ button: tab.button, screen });
    setChosen({ asked, tab });
  }

  const renderLabel = ({ title, Picture }: OffersTab, isSelected: boolean) => (
    <View style={[styles.label, !isTyping && styles.fromTop]}>
      {/* Hidden while the keyboard is open: a small phone needs the room for the form. */}
      {!isTyping && (
        <View style={[styles.picture, isSelected && styles.selected]}>
          <Picture />
          {addingOffer && <PlusCircleIcon width={18} height={18} style={styles.plus} />}
        </View>
      )}
      <AppText size="MD" color={isSelected ? 'GREEN_DARK_1' : 'BLACK'} align="center">
        {text(title)}
      </AppText>
    </View>
  );

  return (
    <Page
      header={
        <ProductsHeader
          title={text(addingOffer ? 'ADD_OFFERS' : 'OFFERS')}
          onBack={() => trackTap({ button: buttonNames.GO_BACK, screen })}
        />
      }
    >
      <AboveKeyboard>
        <TopTabs<OffersTab>
          tabs={offersTabs[addingOffer ? 'adding' : 'list']}
          selected={chosen.tab}
          color="GREEN"
          onSelect={select}
          renderLabel={renderLabel}
        >
          {renderSceneInOffers}
        </TopTabs>
      </AboveKeyboard>
      <SupportButton screen={screen} shiftHelpIconUpward={addingOffer} />
    </Page>
  );
}

function renderSceneInOffers({ key }: OffersTab) {
  switch (key) {
    case 'ADD_BOGO_OFFER':
      return <ComboOfferFormScreen backNavBar={false} />;
    case 'ADD_SPEND_OFFER':
      return <ValueOfferFormScreen backNavBar={false} />;
    case 'bogo':
      return <ComboOfferList />;
    case 'freeGift':
      return <ValueOfferList />;
    default:
      return <FundedCouponList />;
  }
}

const styles = StyleSheet.create({
  // Without a gap, the titles of neighbouring tabs would read as one line.
  label: { flex: 1, alignItems: 'center', paddingHorizontal: SPACERS[2] },
  // Keeps the pictures aligned when one of the titles wraps.
  fromTop: { alignSelf: 'flex-start' },
  picture: { width: 72, height: 72, borderRadius: 36 },
  selected: { backgroundColor: COLORS.GREEN_LIGHT },
  plus: { position: 'absolute', right: 5, bottom: 5 },
});
