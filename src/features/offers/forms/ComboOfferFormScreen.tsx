import { StyleSheet, View } from 'react-native';
import { COMBO_OFFERS } from '@/core/constants/offerTypes';
import { useRouteName, useRouteParams } from '@/core/navigation/routes';
import { buttonNames } from '@/core/services/eventNames';
import { AppText } from '@/ui/AppText';
import { InfoIcon } from '@/ui/drawings/InfoIcon';
import { COLORS, SPACERS } from '@/ui/theme';
import { useText } from '@/ui/useText';
import { RecommendedComboOffersTab } from '../recommended/RecommendedComboOffersTab';
import { AmountInput } from './AmountInput';
import { OfferFormFrame } from './OfferFormFrame';
import { OfferFormPage, type OfferFormScreenProps } from './OfferFormPage';
import { linkedId } from './offerLinks';
import { ProductBox } from './ProductBox';
import { ProductPhoto } from './ProductPhoto';
import { StoredOffer } from './StoredOffer';
import { type ComboFormStart, useComboOfferForm } from './useComboOfferForm';

/** Creates or edits a combo: two products at one price. */
export function ComboOfferFormScreen({ backNavBar }: OfferFormScreenProps) {
  const text = useText();
  const route = useRouteName();
  const params = useRouteParams<'AddBOGOOffer' | 'EditBOGOOffer'>();
  const isEdit = route === 'EditBOGOOffer';
  const link = route === 'AddBOGOOffer' ? params : {};

  return (
    <OfferFormPage backNavBar={backNavBar} title={text(isEdit ? 'EDIT_COMBO_OFFER' : 'NEW_COMBO_OFFER')}>
      {isEdit ? (
        <StoredOffer offerId={linkedId(params.offerId)} offerType={COMBO_OFFERS}>
          {(stored) => <ComboOfferForm stored={stored} />}
        </StoredOffer>
      ) : (
        // The key resets the form when another link opens it.
        <ComboOfferForm
          key={JSON.stringify(link)}
          primaryProductId={linkedId(link.primaryProductId)}
          secondaryProductId={linkedId(link.secondaryProductId)}
        />
      )}
    </OfferFormPage>
  );
}

function ComboOfferForm(start: ComboFormStart) {
  const text = useText();
  const { first, second, offerPrice, setOfferPrice, note, save } = useComboOfferForm(start);
  const isEmpty = !start.stored && !start.primaryProductId && !start.secondaryProductId;
  const disabled = save.isBusy;
  const noteColor = note?.isError ? 'RED' : 'BLACK_LIGHTER';

  return (
    <OfferFormFrame save={save} Recommended={RecommendedComboOffersTab} startsWithRecommended={isEmpty}>
      <View style={styles.photos}>
        <ProductPhoto
          slot={first}
          label={text('FIRST_PRODUCT')}
          uploadButton={buttonNames.UPLOAD_PRIMARY_PRODUCT_IMAGE_FOR_BOGO}
          replaceButton={buttonNames.REPLACING_PRIMARY_PRODUCT_IMAGE_FOR_BOGO}
          disabled={disabled}
        />
        <ProductPhoto
          slot={second}
          label={text('SECOND_PRODUCT')}
          uploadButton={buttonNames.UPLOAD_SECONDARY_PRODUCT_IMAGE_FOR_BOGO}
          replaceButton={buttonNames.REPLACING_SECONDARY_PRODUCT_IMAGE_FOR_BOGO}
          disabled={disabled}
        />
      </View>
      <ProductBox slot={first} label={text('FIRST_PRODUCT')} disabled={disabled} />
      <ProductBox slot={second} label={text('SECOND_PRODUCT')} disabled={disabled} />
      {(save.isEdit || note) && (
        <AmountInput
          field="offerPrice"
          label={text('OFFER_PRICE')}
          placeholder={text('OFFER_PRICE')}
          value={offerPrice}
          onChange={setOfferPrice}
          isWrong={note?.isError}
          disabled={disabled}
        />
      )}
      {note && (
        <View accessible role={note.isError ? 'alert' : undefined} style={styles.note}>
          <InfoIcon width={16} height={16} color={COLORS[noteColor]} />
          <AppText size="SM" color={noteColor} style={styles.words}>
            {text(note.key, { price: note.price })}
          </AppText>
        </View>
      )}
    </OfferFormFrame>
  );
}

const styles = StyleSheet.create({
  photos: { flexDirection: 'row', justifyContent: 'center', gap: SPACERS[2] },
  note: { flexDirection: 'row', alignItems: 'center', gap: SPACERS[2], marginTop: -SPACERS[2] },
  words: { flex: 1 },
});
