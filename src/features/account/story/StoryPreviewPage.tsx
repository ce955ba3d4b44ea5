import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { retailerProfileMetaData } from '@/core/constants/retailerProfileMetaData';
import { stickersInfo } from '@/core/constants/stickersInfo';
import { useMain } from '@/core/state/hooks';
import { AppImage } from '@/ui/AppImage';
import { AppText } from '@/ui/AppText';
import { Button } from '@/ui/Button';
import { StarIcon } from '@/ui/drawings/StarIcon';
import { FootBar } from '@/ui/FootBar';
import { COLORS, SPACERS } from '@/ui/theme';
import { useText } from '@/ui/useText';
import { SamplePortrait } from './drawings';
import { trackStory } from './trackStory';

const STICKERS = [
  stickersInfo.positive_great_service_of_shop,
  stickersInfo.positive_super_fast_delivery,
  stickersInfo.positive_great_prices_of_products,
  stickersInfo.positive_exciting_offers,
  stickersInfo.positive_great_quality_of_products,
];
const QUESTIONS = (['STORY', 'IMPORTANCE', 'GOALS'] as const).map(
  (step) => retailerProfileMetaData[step].question,
);
const LINE_WIDTHS = ['100%', '94%', '98%', '60%'] as const;

/** A sample of the shop's page in the customer app, to encourage the retailer to fill in the story. */
export function StoryPreviewPage({ onShareStory }: { onShareStory: () => void }) {
  const text = useText();
  const profile = useMain((main) => main.profile);
  const cell = Math.max(64, useWindowDimensions().width / 4.5);

  function shareStory() {
    onShareStory();
    trackStory(profile).shareYourStory();
  }

  return (
    <>
      <ScrollView style={styles.page}>
        <View style={[styles.block, styles.title]}>
          <AppText role="heading" aria-level={2}>
            <AppText weight="BOLD" color="BLUE">
              {text('PREVIEW_PAGE')}
            </AppText>
            {`\u00a0${text('ON_CUSTOMER_APP')}`}
          </AppText>
        </View>
        <SamplePortrait width="100%" height={230} />
        <View style={styles.block}>
          <View>
            <AppText size="LG" weight="BLACK">
              {profile?.displayName}
            </AppText>
            <AppText size="SM" color="BLACK_LIGHTER">
              {profile?.storeType?.description || ' '}
            </AppText>
          </View>
          <View style={styles.figures}>
            <View style={styles.figure}>
              <View style={styles.rating}>
                <StarIcon width={16} height={16} color={COLORS.PINK} />
                <AppText size="SM" weight="BOLD" color="PINK">
                  4.3
                </AppText>
              </View>
              <AppText size="SM" color="BLACK_LIGHTER" align="center">{`100+ ${text('RATINGS')}`}</AppText>
            </View>
            <View style={[styles.figure, styles.second]}>
              <AppText size="SM" weight="BOLD">
                {text('YYYY')}
              </AppText>
              <AppText size="SM" color="BLACK_LIGHTER" align="center">
                {text('ESTABLISHED_IN')}
              </AppText>
            </View>
          </View>
          <View style={styles.stickers}>
            {STICKERS.map((sticker) => (
              <View key={sticker.url} style={{ width: cell }}>
                <AppImage
                  source={sticker.url}
                  label=""
                  contentFit="contain"
                  style={{ width: cell, height: cell }}
                />
                <AppText size="SM" align="center">
                  {sticker.text}
                </AppText>
              </View>
            ))}
          </View>
        </View>
        <View style={[styles.block, styles.questions]}>
          {QUESTIONS.map((question) => (
            <View key={question} style={styles.answer}>
              <AppText size="MD" weight="BOLD">
                {question}
              </AppText>
              {LINE_WIDTHS.map((width) => (
                <View key={width} style={[styles.line, { width }]} />
              ))}
            </View>
          ))}
        </View>
      </ScrollView>
      <FootBar>
        <Button color="BLUE" label={text('SHARE_YOUR_STORY')} onPress={shareStory} />
      </FootBar>
    </>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: COLORS.GREY_LIGHTER },
  block: { gap: SPACERS[4], padding: SPACERS[4], backgroundColor: COLORS.WHITE },
  title: { borderBottomWidth: 1, borderColor: COLORS.GREY_LIGHT },
  figures: { flexDirection: 'row', borderWidth: 1, borderRadius: 8, borderColor: COLORS.GREY_LIGHT },
  figure: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: SPACERS[3] },
  second: { borderLeftWidth: 1, borderColor: COLORS.GREY_LIGHT },
  rating: { flexDirection: 'row', alignItems: 'center', gap: SPACERS[1] },
  stickers: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    columnGap: SPACERS[6],
    rowGap: SPACERS[3],
  },
  questions: { gap: SPACERS[6], marginVertical: SPACERS[2] },
  answer: { gap: SPACERS[2] },
  line: { height: 8, borderRadius: 4, backgroundColor: COLORS.GREY_LIGHT },
});
