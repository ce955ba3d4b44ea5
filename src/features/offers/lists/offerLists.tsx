import { ScrollView, StyleSheet, useWindowDimensions } from 'react-native';
import type { ShopOffer } from '@/core/api/types/offers';
import { COMBO_OFFERS, VALUE_OFFERS } from '@/core/constants/offerTypes';
import { useNavigator } from '@/core/navigation/routes';
import { buttonNames, screenNames } from '@/core/services/eventNames';
import { trackTap } from '@/core/services/trackTap';
import { AppText } from '@/ui/AppText';
import { Button } from '@/ui/Button';
import { EmptyBlock } from '@/ui/EmptyBlock';
import { PagedList } from '@/ui/PagedList';
import { NoticeDialog } from '@/ui/sheets/NoticeDialog';
import { useText } from '@/ui/useText';
import { NoOffersIcon } from '../drawings/NoOffersIcon';
import { isCombo } from '../records/offerKinds';
import { SUPPORT_SPACE, useOfferStyles } from '../useOfferStyles';
import { ComboOfferCard, ValueOfferCard } from './offerCards';
import { offerTap } from './offerEvents';
import { useOfferList } from './useOfferList';

const EMPTY_PAGES = {
  [COMBO_OFFERS]: {
    title: 'NO_ACTIVE_COMBO_OFFERS',
    description: 'COMBO_OFFER_DESC',
    label: 'CREATE_COMBO_OFFER_BUTTON',
    button: buttonNames.ADD_BOGO_OFFER,
    form: { addingOffer: true },
  },
  [VALUE_OFFERS]: {
    title: 'NO_ACTIVE_VALUE_OFFERS',
    description: 'VALUE_OFFER_DESC',
    label: 'CREATE_VALUE_OFFER_BUTTON',
    button: buttonNames.ADD_VALUE_OFFER,
    form: { addingOffer: true, offerType: 'VALUE_OFFER' },
  },
} as const;

/** In a lower window, the drawing would push the button of an empty list under the support button. */
const LOWEST_WITH_DRAWING = 680;

interface Props {
  kinds: keyof typeof EMPTY_PAGES;
}

export const ComboOfferList = () => <OfferList kinds={COMBO_OFFERS} />;
export const ValueOfferList = () => <OfferList kinds={VALUE_OFFERS} />;

function OfferList({ kinds }: Props) {
  const text = useText();
  const { list, showsAsOn, toggle, deleteOffer, toggleDeleteOfferDialog, isDeleting, handleDeleteOffer } =
    useOfferList(kinds);

  function askToDelete(offer: ShopOffer) {
    trackTap(offerTap(buttonNames.DELETE_OFFER, offer));
    toggleDeleteOfferDialog(offer);
  }

  function keep(offer: ShopOffer) {
    if (!isDeleting) trackTap(offerTap(buttonNames.DELETE_OFFER_CANCEL, offer));
    toggleDeleteOfferDialog(null);
  }

  function confirm(offer: ShopOffer) {
    trackTap(offerTap(buttonNames.DELETE_OFFER_CONFIRM, offer));
    void handleDeleteOffer(offer);
  }

  function renderCard({ item: offer }: { item: ShopOffer }) {
    const card = {
      isOn: showsAsOn(offer),
      onSwitch: (value: boolean) => toggle(offer, value),
      onDelete: () => askToDelete(offer),
    };
    return isCombo(offer) ? (
      <ComboOfferCard key={offer.id} offer={offer} {...card} />
    ) : (
      <ValueOfferCard key={offer.id} offer={offer} {...card} />
    );
  }

  if (list.rows.length === 0 && list.status !== 'failed' && list.isComplete)
    return <NoOffers kinds={kinds} />;
  return (
    <>
      <PagedList
        list={list}
        keyExtractor={({ id }) => String(id)}
        renderItem={renderCard}
        showsVerticalScrollIndicator={false}
        // An edited offer moves to the top of the list, where it has to be visible without scrolling up.
        maintainVisibleContentPosition={{ disabled: true }}
        bottomSpace={SUPPORT_SPACE}
      />
      {deleteOffer && (
        <NoticeDialog
          heading={text('ARE_YOU_SURE')}
          onClose={() => toggleDeleteOfferDialog(null)}
          buttons={[
            { label: text('GO_BACK'), onPress: () => keep(deleteOffer) },
            {
              label: text('DELETE_OFFER'),
              color: 'RED',
              disabled: isDeleting,
              onPress: () => confirm(deleteOffer),
            },
          ]}
        >
          {text('DELETE_OFFER_DESC')}
        </NoticeDialog>
      )}
    </>
  );
}

function NoOffers({ kinds }: Props) {
  const text = useText();
  const navigator = useNavigator();
  const { emptyPage } = useOfferStyles();
  const hasRoom = useWindowDimensions().height >= LOWEST_WITH_DRAWING;
  const { title, description, label, button, form } = EMPTY_PAGES[kinds];

  function create() {
    trackTap({ button, screen: screenNames.OFFERS });
    navigator.navigate('Offers', form);
  }

  return (
    <ScrollView contentContainerStyle={emptyPage}>
      <EmptyBlock
        words={text(description)}
        picture={
          <>
            {hasRoom && <NoOffersIcon />}
            <AppText size="XL" weight="BLACK" color="BLUE" align="center">
              {text(title)}
            </AppText>
          </>
        }
      >
        <Button label={text(label)} style={styles.create} onPress={create} />
      </EmptyBlock>
    </ScrollView>
  );
}

const styles = StyleSheet.create({ create: { alignSelf: 'stretch' } });
