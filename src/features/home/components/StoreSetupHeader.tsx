import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import type { Profile } from '@/core/api/types/account';
import { getInitials } from '@/core/helpers/names';
import { useNavigator } from '@/core/navigation/routes';
import * as attributionTracking from '@/core/services/attributionTracking';
import { logButtonClick } from '@/core/services/engagementTracking';
import { attributionEvents, buttonNames, screenNames } from '@/core/services/eventNames';
import { trackTap } from '@/core/services/trackTap';
import { inBackground } from '@/platform/animations';
import { AppImage } from '@/ui/AppImage';
import { AppText } from '@/ui/AppText';
import { Button } from '@/ui/Button';
import { ChevronRightIcon } from '@/ui/drawings/ChevronRightIcon';
import { ShopIcon } from '@/ui/drawings/ShopIcon';
import { StarIcon } from '@/ui/drawings/StarIcon';
import { Touchable } from '@/ui/Touchable';
import { COLORS, SPACERS } from '@/ui/theme';
import { useText } from '@/ui/useText';
import { SETUP_STEPS, type SetupStage, setupSteps } from '../setupStage';

const BAR_WIDTH = 204;

interface Props {
  store: Profile;
  stage: SetupStage | null;
  readyToLaunch: boolean;
  storeInReview: boolean;
  /** Opens the sheet of the current stage. */
  addAssets: () => void;
  launchStore: () => void;
  /** Whether the launch is on its way to the server. */
  isLaunching?: boolean;
}

/** Name and photo of a new shop, with the progress of its set-up. */
export function StoreSetupHeader({
  store,
  stage,
  readyToLaunch,
  storeInReview,
  addAssets,
  launchStore,
  isLaunching,
}: Props) {
  const text = useText();
  // Empty for a name in an Indian script.
  const initials = getInitials(store.displayName);

  function addDetails() {
    addAssets();
    trackTap({ button: buttonNames.ADD_DETAILS, screen: screenNames.MY_SHOP });
  }

  function launch() {
    launchStore();
    const event = launchEvent(store);
    attributionTracking.logEvent(attributionEvents.LAUNCH_ONLINE, event);
    logButtonClick(event);
  }

  return (
    <View style={styles.header}>
      <View style={styles.shop}>
        <View style={styles.logo}>
          <AppImage
            source={store.shopLogo}
            label=""
            placeholder={
              initials ? (
                <AppText size="XXXXL" color="BLUE_LIGHT">
                  {initials}
                </AppText>
              ) : (
                <ShopIcon width={36} height={36} color={COLORS.BLUE_LIGHT} />
              )
            }
            style={StyleSheet.absoluteFill}
          />
        </View>
        <View style={styles.name}>
          <AppText size="LG" weight="BLACK" numberOfLines={1} role="heading" aria-level={1}>
            {store.displayName}
          </AppText>
          <Rating store={store} />
        </View>
      </View>
      {stage && !store.setupCompleted && (
        <Touchable style={styles.next} onPress={addDetails}>
          <View style={styles.nextStage}>
            <AppText weight="BOLD" color="BLUE">{`${text('NEXT')}: ${text(stage)}`}</AppText>
            <Progress steps={setupSteps(store)} />
          </View>
          <ChevronRightIcon color={COLORS.BLUE} />
        </Touchable>
      )}
      {readyToLaunch && (
        <Button
          color="BLUE"
          label={text('LAUNCH_MY_ONLINE_SHOP').toUpperCase()}
          extra={<ShopIcon color={COLORS.WHITE} />}
          isBusy={isLaunching}
          onPress={launch}
        />
      )}
      {storeInReview && (
        <View style={styles.review}>
          <AppText size="MD" weight="BOLD" color="WHITE" align="center">
            {text('IN_REVIEW').toUpperCase()}
          </AppText>
        </View>
      )}
    </View>
  );
}

function Rating({ store: { rating, ratingsCount } }: { store: Profile }) {
  const navigator = useNavigator();
  const text = useText();

  function open() {
    navigator.navigate('ReviewsRating');
    trackTap({ button: buttonNames.REVIEWS_AND_RATING, screen: screenNames.MY_SHOP });
  }

  if (!ratingsCount) {
    return (
      <AppText size="MD" color="BLACK_LIGHTER">
        {text('NO_RATING_YET')}
      </AppText>
    );
  }
  return (
    <Touchable style={styles.rating} onPress={open}>
      <View style={styles.ratingPill}>
        <StarIcon width={12} height={12} />
        <AppText size="SM" weight="BOLD" color="WHITE">
          {rating}
        </AppText>
      </View>
      <AppText size="MD">{`${ratingsCount}\u00a0${text('RATINGS')}`}</AppText>
      <ChevronRightIcon width={16} height={16} />
    </Touchable>
  );
}

function Progress({ steps }: { steps: number }) {
  const [done] = useState(() => new Animated.Value(0));
  const left = done.interpolate({ inputRange: [0, SETUP_STEPS], outputRange: [-BAR_WIDTH, 0] });

  useEffect(() => {
    const growth = Animated.timing(done, {
      toValue: steps,
      delay: 100,
      duration: 500,
      easing: Easing.linear,
      ...inBackground,
    });
    growth.start();
    return growth.stop;
  }, [done, steps]);

  return (
    <View style={styles.bar}>
      <Animated.View style={[styles.done, { transform: [{ translateX: left }] }]} />
    </View>
  );
}

function launchEvent(store: Profile) {
  const { personalKycType, businessKycType, shopImages } = store.kyc ?? {};
  return {
    button: buttonNames.LAUNCH_STORE_ONLINE,
    screen: screenNames.MY_SHOP,
    Store_Id: store.code,
    Store_Name: store.displayName,
    LanguageCode: store.language_selected,
    Pincode: store.pinCode,
    Shop_Category: store.storeType?.displayName ?? '',
    Phone_Number: store.phoneNumber,
    WhatsApp_Number: store.whatsappNumber,
    // The names of the documents, never the addresses of their pictures: anybody with the address could see
    // the owner's identity card.
    Personal_kyc_document_name: personalKycType,
    Business_kyc_document_name: businessKycType,
    Inside_shop_photo_url: shopImages?.inside,
    Outside_shop_photo_url: shopImages?.outside,
    Inside_shop_photo_selected: Boolean(shopImages?.inside),
    Outside_shop_photo_selected: Boolean(shopImages?.outside),
  };
}

const styles = StyleSheet.create({
  header: { gap: SPACERS[4], padding: SPACERS[4], backgroundColor: COLORS.WHITE },
  shop: { flexDirection: 'row', alignItems: 'center', gap: SPACERS[4] },
  logo: {
    width: 70,
    height: 70,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderRadius: 35,
    backgroundColor: COLORS.BLUE_LIGHTER,
  },
  name: { flex: 1 },
  rating: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: SPACERS[1] },
  ratingPill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACERS[1],
    paddingHorizontal: SPACERS[2],
    borderRadius: 10,
    backgroundColor: COLORS.GREEN_DARK_1,
  },
  next: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACERS[2],
    padding: SPACERS[3],
    borderWidth: 1,
    borderRadius: 8,
    borderColor: COLORS.BLUE,
  },
  nextStage: { flex: 1, gap: SPACERS[2] },
  bar: {
    width: BAR_WIDTH,
    height: 4,
    overflow: 'hidden',
    borderRadius: 4,
    backgroundColor: COLORS.BLUE_LIGHTER,
  },
  done: { width: BAR_WIDTH, height: 4, borderRadius: 4, backgroundColor: COLORS.BLUE },
  review: { padding: SPACERS[2], borderRadius: 8, backgroundColor: COLORS.GREY_DARK },
});
