import { useState } from 'react';
import { View } from 'react-native';
import { useRouteName, useRouteParams } from '@/core/navigation/routes';
import { buttonNames } from '@/core/services/eventNames';
import { AppModalType } from '@/ui/AppModal';
import { ChoiceRow, FormField } from '@/ui/form/FormField';
import { RadioListSheet } from '@/ui/sheets/RadioListSheet';
import { useText } from '@/ui/useText';
import { DiscountBadge } from '../posters/discountBadges';
import { RecommendedValueOffers } from '../recommended/RecommendedValueOffers';
import { createKind, isValueKind } from '../records/offerKinds';
import { useOfferStyles } from '../useOfferStyles';
import { AmountInput } from './AmountInput';
import { OfferFormFrame } from './OfferFormFrame';
import { OfferFormPage, type OfferFormScreenProps } from './OfferFormPage';
import { linkedId, readValueOfferLink } from './offerLinks';
import { ProductBox } from './ProductBox';
import { ProductPhoto } from './ProductPhoto';
import { StoredOffer } from './StoredOffer';
import { useValueOfferForm, type ValueFormStart } from './useValueOfferForm';

/** Creates or edits an offer for orders from a certain amount: a free product, or money off. */
export function ValueOfferFormScreen({ backNavBar }: OfferFormScreenProps) {
  const text = useText();
  const route = useRouteName();
  const params = useRouteParams<'AddFreeGiftOffer' | 'EditFreeGiftOffer'>();
  const { offerType } = params;
  const isEdit = route === 'EditFreeGiftOffer';
  const start: ValueFormStart = {
    kind: isValueKind(offerType) ? offerType : 'SPEND_OFFER',
    link: route === 'AddFreeGiftOffer' ? readValueOfferLink(params) : { kind: 'no offer' },
  };

  return (
    <OfferFormPage backNavBar={backNavBar} title={text(isEdit ? 'EDIT_VALUE_OFFER' : 'NEW_VALUE_OFFER')}>
      {isEdit ? (
        <StoredOffer
          offerId={linkedId(params.offerId)}
          offerType={offerType === 'SPEND_OFFER' ? 'SPECIAL_SPEND_OFFER' : 'SPECIAL_VALUE_OFFER'}
        >
          {(stored) => <ValueOfferForm kind={createKind(stored)} stored={stored} />}
        </StoredOffer>
      ) : (
        // The key resets the form when another link opens it.
        <ValueOfferForm key={JSON.stringify(params)} {...start} />
      )}
    </OfferFormPage>
  );
}

function ValueOfferForm(start: ValueFormStart) {
  const text = useText();
  const { centred } = useOfferStyles();
  const { offerType, gift, save, ...form } = useValueOfferForm(start);
  const [selectOfferType, setSelectOfferType] = useState(false);
  const isGift = offerType === 'SPEND_OFFER';
  const disabled = save.isBusy;

  return (
    <OfferFormFrame
      save={save}
      Recommended={RecommendedValueOffers}
      startsWithRecommended={start.link?.kind === 'no offer'}
    >
      <View style={centred}>
        {isGift ? (
          <ProductPhoto
            slot={gift}
            label={text('FREE_PRODUCT')}
            uploadButton={buttonNames.UPLOAD_PRODUCT_IMAGE_FOR_VALUE_OFFER}
            replaceButton={buttonNames.REPLACING_PRODUCT_IMAGE_FOR_VALUE_OFFER}
            disabled={disabled}
          />
        ) : (
          <DiscountBadge discountAmount={form.discountAmount} />
        )}
      </View>
      <AmountInput
        field="spendAmount"
        label={text('SPEND_AMOUNT')}
        placeholder={text('SPEND_AMOUNT_PLACEHOLDER')}
        value={form.spendAmount}
        onChange={form.setSpendAmount}
        disabled={disabled}
      />
      <FormField label={text('CUSTOMER_GETS')}>
        <ChoiceRow
          placeholder={text('CUSTOMER_GETS')}
          choice={text(isGift ? 'FREE_PRODUCT' : 'FLAT_DISCOUNT')}
          disabled={disabled || save.isEdit}
          onPress={() => setSelectOfferType(true)}
        />
      </FormField>
      {isGift ? (
        <ProductBox slot={gift} label={text('FREE_PRODUCT')} disabled={disabled} />
      ) : (
        <AmountInput
          field="discountAmount"
          label={text('FLAT_DISCOUNT')}
          placeholder={text('FLAT_DISCOUNT')}
          value={form.discountAmount}
          onChange={form.setDiscountAmount}
          disabled={disabled}
        />
      )}
      <RadioListSheet
        show={selectOfferType}
        type={AppModalType.BOTTOM_SHEET}
        closeButton
        heading={text('CUSTOMER_GETS')}
        idField="value"
        data={[
          { value: 'SPEND_OFFER' as const, displayText: text('FREE_PRODUCT') },
          { value: 'VALUE_OFFER' as const, displayText: text('FLAT_DISCOUNT') },
        ]}
        selectedItem={offerType}
        onSelectItem={({ value }) => form.changeKind(value)}
        onClose={() => setSelectOfferType(false)}
      />
    </OfferFormFrame>
  );
}
