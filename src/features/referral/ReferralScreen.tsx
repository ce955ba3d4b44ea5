import { ScrollView, StyleSheet, View } from 'react-native';
import { useMain } from '@/core/state/hooks';
import { AppText } from '@/ui/AppText';
import { Button } from '@/ui/Button';
import { CoinsIllustration } from '@/ui/drawings/CoinsIllustration';
import { ReferralIllustration } from '@/ui/drawings/ReferralIllustration';
import { ErrorRetry } from '@/ui/ErrorRetry';
import { OutlinedButton } from '@/ui/OutlinedButton';
import { Page } from '@/ui/Page';
import { PullToRefresh } from '@/ui/PullToRefresh';
import { Spinner } from '@/ui/Spinner';
import { COLORS, SPACERS } from '@/ui/theme';
import { useText } from '@/ui/useText';
import { ReferStepOneIcon, ReferStepThreeIcon, ReferStepTwoIcon } from './drawings';
import { ReferralSheet } from './ReferralSheet';
import { ThankYouDialog } from './ThankYouDialog';
import { useReferral } from './useReferral';
import { useReferralAmount } from './useReferralAmount';

const STEPS = [
  [ReferStepOneIcon, 'REFER_STEP_1'],
  [ReferStepTwoIcon, 'REFER_STEP_2'],
  [ReferStepThreeIcon, 'REFER_STEP_3'],
] as const;

/** Explains what a referral earns, and opens the form for one. */
export function ReferralScreen() {
  const text = useText();
  const referral = useReferral();
  const { list } = referral;

  return (
    <Page screen="Referral" pageTitle={text('REFERRAL')}>
      {list.state.kind === 'loading' && <Spinner color="BLUE_DARK" style={styles.block} />}
      {list.state.kind === 'failed' && <ErrorRetry showImage handleRetry={list.retry} />}
      {list.data && (
        <ScrollView
          refreshControl={<PullToRefresh refreshing={list.isRefreshing} onRefresh={list.refresh} />}
        >
          <Offer />
          <View style={[styles.block, styles.overPicture]}>
            <Button label={text('REFER_NOW_BTN')} onPress={referral.referNow} />
            <AppText role="heading" aria-level={2} size="XREG" weight="BLACK">
              {text('HOW_IT_WORKS')}
            </AppText>
            {STEPS.map(([Icon, words], index) => (
              <View key={words} style={styles.row}>
                <Icon />
                <View style={styles.words}>
                  <AppText weight="BOLD">{`Step ${index + 1}`}</AppText>
                  <AppText size="MD" color="BLACK_LIGHTER">
                    {text(words)}
                  </AppText>
                </View>
              </View>
            ))}
            <View style={styles.dots} />
            <AppText size="SM" color="BLACK_LIGHTER">
              {text('T_AND_C_APPLY')}
            </AppText>
            {list.data.count > 0 ? (
              <OutlinedButton
                isLarge
                color="GREEN_DARK_1"
                label={text('CHECK_REFERRAL_STATUS_STR')}
                onPress={referral.checkStatus}
              />
            ) : (
              <Button disabled color="GREY" label={text('CHECK_REFERRAL_STATUS_STR')} />
            )}
          </View>
        </ScrollView>
      )}
      <ReferralSheet referral={referral} />
      <ThankYouDialog
        show={referral.shown === 'thanks'}
        onReferAnother={referral.referAnother}
        onClose={referral.closeThanks}
      />
    </Page>
  );
}

function Offer() {
  const text = useText();
  const refferalAmt = useReferralAmount();
  const hasTallScript = useMain(({ language }) => language === 'te' || language === 'kn');
  return (
    <View style={[styles.offer, { minHeight: hasTallScript ? 235 : 185 }]}>
      <AppText size="XXL" weight="BLACK" color="WHITE">
        {text('REFER_AND_GET_HEADING', { refferalAmt })}
      </AppText>
      <View style={styles.reward}>
        <AppText color="WHITE" style={styles.words}>
          {text('REFER_AND_GET_DES', { refferalAmt })}
        </AppText>
        <View style={styles.picture}>
          <ReferralIllustration width={140} height={98} />
          <View style={styles.coins}>
            <CoinsIllustration width={48} height={48} />
          </View>
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  offer: {
    gap: SPACERS[3],
    paddingVertical: 30,
    paddingHorizontal: SPACERS[5],
    overflow: 'hidden',
    backgroundColor: COLORS.BLUE_DARK,
  },
  reward: { flexGrow: 1, flexDirection: 'row', gap: SPACERS[4] },
  // Aligns the picture with the lower edge of the banner's visible part. `overPicture` covers the rest.
  picture: { alignSelf: 'flex-end', marginBottom: SPACERS[5] - 30 },
  coins: { position: 'absolute', left: -SPACERS[4], bottom: 0 },
  block: { gap: SPACERS[4], padding: SPACERS[4] },
  overPicture: { marginTop: -SPACERS[5], paddingTop: 0 },
  row: { flexDirection: 'row', alignItems: 'center', gap: SPACERS[4] },
  words: { flex: 1 },
  dots: { borderTopWidth: 2, borderStyle: 'dotted', borderColor: COLORS.GREY_LIGHT },
});
