import { memo, useDeferredValue } from 'react';
import { StyleSheet } from 'react-native';
import { shallowEqual } from 'react-redux';
import type { Profile } from '@/core/api/types/account';
import { useNavigator } from '@/core/navigation/routes';
import { buttonNames, screenNames } from '@/core/services/eventNames';
import { weLogEvent } from '@/core/services/marketingTracking';
import { trackTap } from '@/core/services/trackTap';
import { useMain } from '@/core/state/hooks';
import {
  HomeComboOffersSection,
  HomeFlashSaleSection,
  HomeFundedCouponsSection,
  HomeValueOffersSection,
} from '@/features/offers';
import { AppText } from '@/ui/AppText';
import { AddCustomersIllustration } from '@/ui/drawings/AddCustomersIllustration';
import { AddProductsIllustration } from '@/ui/drawings/AddProductsIllustration';
import { ImportantDetailsIllustration } from '@/ui/drawings/ImportantDetailsIllustration';
import { NoOffersIllustration } from '@/ui/drawings/NoOffersIllustration';
import { TestOrderIllustration } from '@/ui/drawings/TestOrderIllustration';
import { InTurn } from '@/ui/inTurn';
import { lazyPart } from '@/ui/lazyScreen';
import { ReferralBanner } from '@/ui/ReferralBanner';
import { COLORS, SPACERS } from '@/ui/theme';
import { useText } from '@/ui/useText';
import { WhatsAppNotificationBar } from '@/ui/WhatsAppNotificationBar';
import { type HomeBlock, homeBlocks } from '../homeBlocks';
import { isInReview, isReadyToLaunch, setupStage } from '../setupStage';
import { AutoScrollCarousel } from './AutoScrollCarousel';
import { BankReminderCard } from './BankReminderCard';
import { DelistedStoreCard } from './DelistedStoreCard';
import { FreeSmsHomeSection } from './FreeSmsHomeSection';
import { HomeActionCard } from './HomeActionCard';
import { HomeBannerItem } from './HomeBannerItem';
import { LatestReviews } from './LatestReviews';
import { MarketplaceBannerEntry } from './MarketplaceBannerEntry';
import { PromoteBlock } from './PromoteBlock';
import { type HomeRefresh, SectionBoundary } from './SectionBoundary';
import { ShopLinkCard } from './ShopLinkCard';
import { ShopOfflineCard } from './ShopOfflineCard';

// Loaded lazily: a live shop doesn't need it.
const StoreSetupHeader = lazyPart(() => import('./StoreSetupHeader'), 'StoreSetupHeader');

const BANNER_MS = 5000;
const screen = screenNames.MY_SHOP;

interface HomeProps {
  refresh: HomeRefresh;
  profile: Profile;
  shareLink: () => void;
  openSetupStage: () => void;
  openLaunch: () => void;
  isLaunching: boolean;
  closeBankReminder: () => void;
}

interface Props extends HomeProps {
  /** Whether the reminder about the bank details is due. */
  bankReminder: boolean;
}

interface BlockProps extends HomeProps {
  block: HomeBlock;
}

/** Blocks that are drawn together with the page. */
const FIRST: HomeBlock[] = ['shopLink', 'setUp', 'missingBankDetails', 'delisted', 'offline', 'whatsApp'];
/** Blocks that are partly visible when the home opens, and so don't wait for their turn. */
const UPPER: HomeBlock[] = [...FIRST, 'marketplace', 'promote'];

/**
 * The blocks of the home. Those below the first ones are drawn later and one by one, so that the phone can
 * react to touches in between.
 */
export function HomeSections({ bankReminder, ...home }: Props) {
  // Selected as a whole, so that this doesn't render again for each list that loads.
  const blocks = useMain(({ storeCategories, coupons, flashSale, banners, orderCountStats }) => {
    const lists = { storeCategories, coupons, flashSale, banners, orderCountStats };
    return homeBlocks(home.profile, { ...home.refresh.data, ...lists, bankReminder });
  }, shallowEqual);
  const drawn = useDeferredValue(blocks, FIRST);
  return blocks
    .filter((block) => FIRST.includes(block) || drawn.includes(block))
    .map((block) => <Block key={block} block={block} {...home} />);
}

/** A memo, because a new block in the list changes none of the others. */
const Block = memo(function Block(props: BlockProps) {
  const section = (
    <SectionBoundary refresh={props.refresh}>
      <Section {...props} />
    </SectionBoundary>
  );
  return UPPER.includes(props.block) ? section : <InTurn>{section}</InTurn>;
});

function Section({ block, profile, refresh, ...home }: BlockProps) {
  const { bogoOffers, freeGiftOffers, dailyReviewSummary } = refresh.data;
  const navigator = useNavigator();
  const text = useText();

  switch (block) {
    case 'shopLink':
      return <ShopLinkCard profile={profile} shareLink={home.shareLink} launch={home.openLaunch} />;
    case 'setUp':
      return (
        <StoreSetupHeader
          store={profile}
          stage={setupStage(profile)}
          readyToLaunch={isReadyToLaunch(profile)}
          storeInReview={isInReview(profile)}
          addAssets={home.openSetupStage}
          launchStore={home.openLaunch}
          isLaunching={home.isLaunching}
        />
      );
    case 'delisted':
      return <DelistedStoreCard />;
    case 'offline':
      return <ShopOfflineCard />;
    case 'whatsApp':
      return <WhatsAppNotificationBar screen={screen} style={styles.whatsApp} />;
    case 'marketplace':
      return <MarketplaceBannerEntry />;
    case 'promote':
      return <PromoteBlock profile={profile} launch={home.openLaunch} />;
    case 'freeSms':
      return <FreeSmsHomeSection />;
    case 'flashSale':
      return <HomeFlashSaleSection />;
    case 'coupons':
      return <HomeFundedCouponsSection />;
    case 'latestReviews':
      return dailyReviewSummary && <LatestReviews summary={dailyReviewSummary} />;
    case 'banners':
      return <Banners />;
    case 'testOrder':
      return (
        <HomeActionCard
          image={TestOrderIllustration}
          heading={text('HOW_ORDERS_WORK')}
          subheading={text('LEARN_HOW_TO_FULFILL_ORDERS')}
          actionLabel={text('COMPLETE_TEST_ORDER')}
          showAddButton={false}
          action={() => navigator.navigate('OrderList')}
        />
      );
    case 'missingDetails':
      return (
        <HomeActionCard
          image={ImportantDetailsIllustration}
          heading={text('IMPORTANT_DETAILS_ARE_MISSING')}
          subheading={text('IMPORTANT_DETAILS_ARE_MISSING_DESC')}
          actionLabel={text('ADD_IMPORTANT_DETAILS')}
          action={home.openSetupStage}
        />
      );
    case 'missingProducts':
      return (
        <HomeActionCard
          image={AddProductsIllustration}
          heading={text('YOUR_SHOP_HAS_NO_PRODUCTS')}
          subheading={text('START_ADDING_PRODUCTS_DESC')}
          actionLabel={text('START_ADDING_PRODUCTS')}
          action={() => {
            navigator.navigate('SmartCatalogues');
            trackTap({ button: buttonNames.SETUP_INVENTORY, screen });
          }}
        />
      );
    case 'missingCustomers':
      return (
        <HomeActionCard
          image={AddCustomersIllustration}
          heading={text('YOU_HAVE_NOT_ADDED_ANY_CUSTOMERS')}
          subheading={text('CUSTOMER_ADD_DESC')}
          actionLabel={text('ADD_CUSTOMERS')}
          action={() => {
            navigator.navigate('ImportCustomers');
            trackTap({ button: buttonNames.IMPORT_CUSTOMERS, screen });
          }}
        />
      );
    case 'missingBankDetails':
      return (
        <HomeActionCard
          image={ImportantDetailsIllustration}
          heading={text('BANK_DETAIL_MISSING')}
          subheading={text('BANK_DETAIL_REMINDER_DESC')}
          actionLabel={text('ADD_BANK_DETAIL_REM')}
          action={() => {
            navigator.navigate('BankDetailsAndUpi');
            trackTap({ button: buttonNames.BANK_DETAILS, screen });
          }}
        />
      );
    case 'bankReminder':
      return <BankReminderCard closeBankReminder={home.closeBankReminder} />;
    case 'comboOffers':
      return bogoOffers && <HomeComboOffersSection bogoOffers={bogoOffers} />;
    case 'valueOffers':
      return freeGiftOffers && <HomeValueOffersSection freeGiftOffers={freeGiftOffers} />;
    case 'noOffers':
      return (
        <HomeActionCard
          image={NoOffersIllustration}
          heading={text('NO_OFFERS_RUNNING')}
          subheading={text('CREATE_OFFER_DESCRIPTION')}
          actionLabel={text('CREATE_OFFER_BTN')}
          action={() => {
            navigator.navigate('Offers', { addingOffer: true });
            trackTap({ button: buttonNames.OFFER_LIST, screen });
          }}
        />
      );
    case 'referral':
      return (
        <ReferralBanner
          aspectRatio={3}
          onPress={() => weLogEvent({ BUTTON: 'Shop Referral Clicked', Page: screen })}
        >
          <AppText size="XL" weight="BLACK" color="WHITE">
            {text('REFER_A_SHOP')}
          </AppText>
        </ReferralBanner>
      );
  }
}

function Banners() {
  const banners = useMain((main) => main.banners);
  return (
    <AutoScrollCarousel
      data={banners ?? []}
      Component={HomeBannerItem}
      keyField="uid"
      interval={BANNER_MS}
      showCarouselDot
      customStyles={{ dotContainer: styles.dots, dotView: styles.dotRow, dot: styles.dot }}
    />
  );
}

const styles = StyleSheet.create({
  whatsApp: {
    marginTop: 0,
    marginHorizontal: SPACERS[4],
    borderRadius: 8,
    backgroundColor: COLORS.GREEN_LIGHTER,
  },
  dots: { position: 'absolute', left: 0, right: 0, bottom: 0, height: 20, justifyContent: 'center' },
  dotRow: { justifyContent: 'center' },
  dot: { width: 6, height: 6, backgroundColor: COLORS.WHITE },
});
