import { StackActions } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { Keyboard, ScrollView, StyleSheet, View } from 'react-native';
import type { Profile } from '@/core/api/types/account';
import type { CardTextField } from '@/core/api/types/offers';
import { useCardCapture } from '@/core/hooks/useCardCapture';
import { useNavigator, useRouteParams } from '@/core/navigation/routes';
import { logButtonClick } from '@/core/services/engagementTracking';
import { buttonNames, marketingEvents, screenNames } from '@/core/services/eventNames';
import { weLogEvent } from '@/core/services/marketingTracking';
import { useMain } from '@/core/state/hooks';
import type { TextKey } from '@/core/texts';
import { Button } from '@/ui/Button';
import { ShareIcon } from '@/ui/drawings/ShareIcon';
import { ErrorRetry } from '@/ui/ErrorRetry';
import { Page } from '@/ui/Page';
import { Spinner } from '@/ui/Spinner';
import { CapturableCard } from '@/ui/share/CapturableCard';
import { offerBanner, offerBannerPreview } from '@/ui/share/shareTemplates';
import { useShare } from '@/ui/share/useShare';
import { useShareIntent } from '@/ui/share/useShareIntent';
import { COLORS, SPACERS } from '@/ui/theme';
import { useText } from '@/ui/useText';
import { CardTextInput } from './components/CardTextInput';
import { CustomCard } from './components/CustomCard';
import { shareUtmParams } from './shareUtmParams';
import type { CardTexts, CustomCardInfo } from './types';

const textOf = (area?: CardTextField | null) => String(area?.text ?? '');

/** The editor for the texts of a daily card, which is then shared. */
export function EditCardScreen() {
  const navigator = useNavigator();
  const text = useText();
  const { item: card } = useRouteParams<'EditCard'>();
  const hasCard = Boolean(card?.url || card?.banner_image_url);

  // After a reload in a browser the route has lost the card: the retailer has to choose it again.
  useEffect(() => {
    if (!hasCard) navigator.dispatch(StackActions.popTo('PromoteShop'));
  }, [hasCard, navigator]);

  return (
    <Page isForm ground="GREY_LIGHTER" screen={screenNames.EDIT_CUSTOM_CARDS} pageTitle={text('EDIT_POST')}>
      {card && hasCard && <CardEditor key={card.uid} cardDetails={card} />}
    </Page>
  );
}

function CardEditor({ cardDetails }: { cardDetails: CustomCardInfo }) {
  const { headerOne: header, headerTwo: subHeader, footer } = cardDetails;
  const text = useText();
  const profile = useMain((main) => main.profile);
  const language = useMain((main) => main.language);
  const { card, capture, isCapturing, status, reload } = useCardCapture();
  const begin = useShareIntent();
  const sharing = useShare();
  const [texts, setTexts] = useState<CardTexts>({
    headerText: textOf(header),
    subHeaderText: textOf(subHeader),
    footerText: textOf(footer),
  });

  const areas: [keyof CardTexts, CardTextField | null | undefined, label: TextKey, placeholder: TextKey][] = [
    ['headerText', header, 'CUSTOM_CARD_HEADER', 'ENTER_HEADER_TEXT'],
    ['subHeaderText', subHeader, 'SUB_HEADER', 'ENTER_SUB_HEADER_TEXT'],
    ['footerText', footer, 'FOOTER', 'ENTER_FOOTER_TEXT'],
  ];
  const editable = areas.filter(([, area]) => area?.isOption === false);

  function handleChange(field: keyof CardTexts, changed: string) {
    setTexts((all) => ({ ...all, [field]: changed }));
  }

  function shareBannerTemplate(picture: string, shop: Profile) {
    void sharing.share({
      message: offerBanner(cardDetails.text, shop, shareUtmParams.CUSTOM_CARD).message,
      picture,
      preview: offerBannerPreview(cardDetails.text, shop, shareUtmParams.CUSTOM_CARD).message,
    });
  }

  function share() {
    if (!profile) return;
    Keyboard.dismiss();
    reportShare(cardDetails, texts, profile, language);
    const isStillWanted = begin();
    capture((picture) => isStillWanted() && shareBannerTemplate(picture, profile));
  }

  return (
    <>
      <ScrollView keyboardShouldPersistTaps="handled">
        <View style={editCardStyles.frame}>
          <CapturableCard card={card} style={editCardStyles.card}>
            <CustomCard card={cardDetails} texts={texts} />
          </CapturableCard>
          {status === 'failed' && (
            <View style={editCardStyles.failure}>
              <ErrorRetry handleRetry={reload} />
            </View>
          )}
          {status === 'loading' && <Spinner color="WHITE" style={StyleSheet.absoluteFill} />}
        </View>
        {editable.length > 0 && (
          <View style={editCardStyles.inputs}>
            {editable.map(([field, area, label, placeholder]) => (
              <CardTextInput
                key={field}
                label={text(label)}
                placeholder={text(placeholder)}
                textLimit={area?.textLimit ?? ''}
                value={texts[field]}
                onChangeText={(changed) => handleChange(field, changed)}
              />
            ))}
          </View>
        )}
      </ScrollView>
      <View style={editCardStyles.foot}>
        <Button label={text('SHARE')} Icon={ShareIcon} isBusy={isCapturing} onPress={share} />
      </View>
      {sharing.sheet}
    </>
  );
}

function reportShare(card: CustomCardInfo, texts: CardTexts, profile: Profile, language: string) {
  const details = {
    Header_1: texts.headerText,
    Header_2: texts.subHeaderText,
    Footer: texts.footerText,
    Store_Id: profile.code,
    Store_Name: profile.displayName,
    Store_Category: profile.storeType?.displayName ?? '',
    Card_Language: language,
    Card_Type: 'Offer Banner',
    Card_Id: card.uid,
  };
  weLogEvent({
    BUTTON: marketingEvents.KV_Promote_Your_Shop,
    Page: 'Edit Custom Cards Page',
    Name: card.title,
    Offer: 'SWC Card',
    ...details,
  });
  logButtonClick({
    button: buttonNames.SHARE_OFFER_CARD_AS_MESSAGE,
    screen: 'Edit Post Page',
    Card_Name: card.title,
    ...details,
  });
}

const editCardStyles = StyleSheet.create({
  frame: { height: 360, padding: SPACERS[4] },
  card: { flex: 1, overflow: 'hidden', backgroundColor: COLORS.BLACK_LIGHTER },
  failure: { ...StyleSheet.absoluteFill, backgroundColor: COLORS.GREY_LIGHTER },
  inputs: { gap: SPACERS[4], padding: SPACERS[4], backgroundColor: COLORS.WHITE },
  foot: {
    padding: SPACERS[2],
    borderTopWidth: 1,
    borderColor: COLORS.GREY_LIGHT,
    backgroundColor: COLORS.WHITE,
  },
});
