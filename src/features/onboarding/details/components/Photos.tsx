import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import type { TextKey } from '@/core/texts';
import type { SvgProps } from '@/platform/svg';
import { AppText } from '@/ui/AppText';
import { OwnerPlaceholder } from '@/ui/drawings/OwnerPlaceholder';
import { ShopInsidePlaceholder } from '@/ui/drawings/ShopInsidePlaceholder';
import { ShopOutsidePlaceholder } from '@/ui/drawings/ShopOutsidePlaceholder';
import { SPACERS } from '@/ui/theme';
import { useText } from '@/ui/useText';
import type { DetailsForm } from '../useDetailsForm';
import type { Photos as FormPhotos } from '../usePhotos';
import { Section, Title } from './fields';
import { PhotoBox } from './PhotoBox';

interface Props {
  form: DetailsForm;
  photos: FormPhotos;
}

/** Photos of the owner, and of the shop from inside and outside. */
export function Photos({ form, photos }: Props) {
  const text = useText();
  return (
    <>
      <Title>{text('UPLOAD_YOUR_PHOTO_KYC')}</Title>
      <Section form={form} name="ownerImage">
        <PhotoBox
          label={text('UPLOAD_YOUR_PHOTO_KYC')}
          url={form.details.ownerImage}
          photo={photos.ownerImage}
          Placeholder={OwnerPlaceholder}
        />
      </Section>
      <Title>{text('UPLOAD_SHOP_PHOTO')}</Title>
      <ShopPhoto
        form={form}
        photos={photos}
        name="insideShopImage"
        Placeholder={ShopInsidePlaceholder}
        label="INSIDE_THE_SHOP"
        wishes={['BE_CLEAR', 'CONTAINS_THE_OWNER_OF_THE_SHOP', 'SHOW_PRODUCTS_FROM_THE_SHOP']}
      />
      <ShopPhoto
        form={form}
        photos={photos}
        name="outsideShopImage"
        Placeholder={ShopOutsidePlaceholder}
        label="OUTSIDE_THE_SHOP"
        wishes={['BE_CLEAR', 'SHOW_THE_OUTSIDE_OF_THE_SHOP', 'CLEARLY_SHOW_THE_SHOP_NAME']}
      />
    </>
  );
}

interface ShopPhotoProps extends Props {
  name: 'insideShopImage' | 'outsideShopImage';
  Placeholder: ComponentType<SvgProps>;
  label: TextKey;
  /** Instructions for a good photo. */
  wishes: TextKey[];
}

function ShopPhoto({ form, photos, name, Placeholder, label, wishes }: ShopPhotoProps) {
  const text = useText();
  return (
    <Section form={form} name={name}>
      <View style={styles.row}>
        <PhotoBox
          label={text(label)}
          url={form.details[name]}
          photo={photos[name]}
          Placeholder={Placeholder}
        />
        <View style={styles.words}>
          <AppText weight="BOLD">{text(label)}</AppText>
          <AppText size="SM" color="GREY_DARK">
            {text('THE_IMAGE_MUST')}
          </AppText>
          {wishes.map((wish) => (
            <AppText key={wish} size="SM" color="GREY_DARK">{`•\u00a0\u00a0${text(wish)}`}</AppText>
          ))}
        </View>
      </View>
    </Section>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: SPACERS[4] },
  words: { flex: 1 },
});
