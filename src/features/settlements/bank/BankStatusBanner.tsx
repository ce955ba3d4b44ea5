import { StyleSheet, View } from 'react-native';
import { AppText } from '@/ui/AppText';
import { CloseCircleIcon } from '@/ui/drawings/CloseCircleIcon';
import { COLORS, SPACERS } from '@/ui/theme';
import { useText } from '@/ui/useText';
import { PendingReviewIcon, REVIEW_ORANGE } from '../drawings/PendingReviewIcon';

const UNDER_REVIEW = ['PENDING', 'WAITLIST', 'AUTO_VERIFICATION'];

export function BankStatusBanner({ bankStatus }: { bankStatus: string }) {
  const text = useText();
  if (UNDER_REVIEW.includes(bankStatus)) {
    return (
      <View style={[styles.banner, styles.review]}>
        <PendingReviewIcon />
        <AppText size="MD" weight="BOLD" color="WHITE" style={styles.words}>
          {text('BANK_DETAILS_PENDING')}
        </AppText>
      </View>
    );
  }
  if (bankStatus !== 'DENIED') return null;
  return (
    <View style={[styles.banner, styles.rejected]}>
      <CloseCircleIcon width={28} height={28} fill={COLORS.RED_NEW} />
      <View style={styles.words}>
        <AppText size="MD" weight="BOLD" color="RED">
          {text('BANK_DETAILS_REJECTED_1')}
        </AppText>
        <AppText size="SM">{text('BANK_DETAILS_REJECTED_2')}</AppText>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  banner: { flexDirection: 'row', alignItems: 'center', gap: SPACERS[2], padding: SPACERS[3] },
  review: { backgroundColor: REVIEW_ORANGE },
  rejected: {
    margin: SPACERS[3],
    borderWidth: 1,
    borderRadius: 8,
    borderColor: COLORS.RED_NEW,
    backgroundColor: COLORS.WHITE,
  },
  words: { flex: 1 },
});
