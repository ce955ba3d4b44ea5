import { StyleSheet, View } from 'react-native';
import { useMain } from '@/core/state/hooks';
import { AppImage } from '@/ui/AppImage';
import { COLORS, SPACERS } from '@/ui/theme';
import { ShopFooter } from '../pictures/ShopFooter';
import type { CardTexts, CustomCardInfo } from '../types';
import { CardText } from './CardText';

interface Props {
  card: CustomCardInfo;
  texts: CardTexts;
}

/** A daily card with the texts that the retailer has written, as customers will get it. */
export function CustomCard({ card, texts }: Props) {
  const profile = useMain((main) => main.profile);
  const picture = card.url || card.banner_image_url;
  return (
    <>
      {picture && <AppImage source={picture} label="" style={StyleSheet.absoluteFill} />}
      <ShopFooter profile={profile} colors={card.storeColorInfo} />
      <View style={[styles.line, styles.header]}>
        <CardText schema={card.headerOne?.schema}>{texts.headerText}</CardText>
      </View>
      <View style={[styles.line, styles.subHeader]}>
        <CardText schema={card.headerTwo?.schema}>{texts.subHeaderText}</CardText>
      </View>
      {texts.footerText !== '' && (
        <View style={[styles.line, styles.footer]}>
          <CardText schema={card.footer?.schema} style={styles.band}>
            {texts.footerText}
          </CardText>
        </View>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  line: { position: 'absolute', left: SPACERS[4], right: SPACERS[4] },
  header: { top: SPACERS[4] },
  subHeader: { top: 60 },
  footer: { bottom: 64, alignItems: 'center' },
  band: { paddingVertical: SPACERS[1], paddingHorizontal: SPACERS[4], backgroundColor: COLORS.YELLOW },
});
