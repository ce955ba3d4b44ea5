import { Fragment, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Kirovo } from '@/core/constants/Kirovo';
import { AppImage } from '@/ui/AppImage';
import { AppText } from '@/ui/AppText';
import { OfferTagIcon } from '@/ui/drawings/OfferTagIcon';
import { PlusCircleIcon } from '@/ui/drawings/PlusCircleIcon';
import { useStoreHomeStyles } from '@/ui/styles/useStoreHomeStyles';
import { COLORS, SPACERS } from '@/ui/theme';

interface Props {
  name: string | null;
  /** One picture a product; where it is missing, a placeholder stands for the product. */
  pictures: (string | null | undefined)[];
  badgeColor: string;
  children?: ReactNode;
}

/** What an offer of the shop gives, on its card on the home. */
export function OfferCardContent({ name, pictures, badgeColor, children }: Props) {
  const { offerIconAbsolute, offerImageContainer, offerImage } = useStoreHomeStyles();

  return (
    <View style={styles.content}>
      <OfferTagIcon width={72} height={72} color={badgeColor} style={offerIconAbsolute} />
      <View style={styles.pictures}>
        {pictures.map((picture, index) => (
          <Fragment key={index === 0 ? 'first' : 'second'}>
            {index > 0 && <PlusCircleIcon style={styles.plus} />}
            <View style={[offerImageContainer, styles.picture]}>
              <AppImage
                source={picture}
                label=""
                placeholder={Kirovo.productPlaceholder}
                contentFit="contain"
                style={offerImage}
              />
            </View>
          </Fragment>
        ))}
      </View>
      <AppText weight="BLACK" numberOfLines={2} style={styles.name}>
        {name}
      </AppText>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  content: { flex: 1, overflow: 'hidden', padding: SPACERS[4] },
  pictures: { flexDirection: 'row', alignItems: 'center' },
  picture: { borderWidth: 1, borderColor: COLORS.GREY_LIGHT, backgroundColor: COLORS.WHITE },
  plus: { zIndex: 1, marginHorizontal: -SPACERS[1] },
  name: { minHeight: 48, marginTop: SPACERS[3] },
});
