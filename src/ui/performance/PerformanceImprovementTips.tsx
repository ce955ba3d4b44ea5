import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { metrixImprovementTips } from '@/core/api/homeApi';
import type { PerformanceTip } from '@/core/api/types/home';
import { extractVideoId } from '@/core/helpers/videos';
import { useRequest } from '@/core/hooks/useRequest';
import { logEvent } from '@/core/services/engagementTracking';
import { engagementEvents } from '@/core/services/eventNames';
import { AppText } from '../AppText';
import { CloseIcon } from '../drawings/CloseIcon';
import { PremiumIcon } from '../drawings/PremiumIcon';
import { PremiumStoreIllustration } from '../drawings/PremiumStoreIllustration';
import { RankDownIcon } from '../drawings/RankDownIcon';
import { RankUpIcon } from '../drawings/RankUpIcon';
import { UnlockPremiumIcon } from '../drawings/UnlockPremiumIcon';
import { ErrorRetry } from '../ErrorRetry';
import { HelpVideoTile } from '../HelpVideoTile';
import { Spinner } from '../Spinner';
import { RequestTrainingButton } from '../support/RequestTrainingButton';
import { Touchable } from '../Touchable';
import { SPACERS } from '../theme';
import { useText } from '../useText';
import { asksForGreenTips, headerColors } from './tipsHeader';

interface Props {
  /** The id of a metric or of a message in the premium ticker. */
  matrixType?: string;
  /** Whether the metric is already good. */
  isGreen?: boolean;
  onClose: () => void;
}

/** The content of a dialog about one metric: tips to improve it, a help video and an offer of training. */
export function PerformanceImprovementTips({ matrixType = '', isGreen = false, onClose }: Props) {
  const { state: tips, retry } = useRequest({
    query: { matrixType, isGreen: asksForGreenTips(matrixType, isGreen) },
    load: (asked, signal) => metrixImprovementTips(asked.matrixType, asked.isGreen, signal),
  });

  if (tips.kind !== 'ready') {
    return (
      <View style={styles.waiting}>
        <View style={styles.corner}>
          <CloseButton onPress={onClose} />
        </View>
        {tips.kind === 'loading' ? <Spinner style={styles.spinner} /> : <ErrorRetry handleRetry={retry} />}
      </View>
    );
  }

  const { tagHeader, heading, tip } = tips.data.data;
  const videoLink = tips.data.data.videoLink ?? '';
  const videoTitle = tips.data.data.videoTitle ?? '';
  const isPremiumOffer = matrixType === 'nonpremiumshop';

  function leaveForVideo() {
    onClose();
    logEvent(engagementEvents.PERFORMANCE_VIDEO_PLAYED, { title: videoTitle, url: videoLink });
  }

  return (
    <View>
      <LinearGradient
        colors={headerColors(matrixType, isGreen)}
        start={{ x: 0, y: 0.5 }}
        end={{ x: 1, y: 0.5 }}
        style={styles.band}
      >
        <TagLine tagHeader={tagHeader} />
      </LinearGradient>
      {tagHeader === 'Your Store Rank has gone up' && (
        <View style={styles.premiumTag}>
          <PremiumIcon width={16} height={22} />
          <AppText size="SM" weight="BLACK" style={styles.premiumText}>
            Premium Store
          </AppText>
        </View>
      )}
      <View style={[styles.body, isPremiumOffer && { paddingBottom: 0 }]}>
        <View style={styles.heading}>
          <AppText weight="BLACK" role="heading" aria-level={2} style={styles.headingText}>
            {heading}
          </AppText>
          <CloseButton onPress={onClose} />
        </View>
        {tip?.split('\n').map((line, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: lines may be alike, and never change places
          <View key={index} style={styles.tip}>
            <AppText>• </AppText>
            <AppText style={styles.tipText}>{line}</AppText>
          </View>
        ))}
        {isPremiumOffer ? (
          <PremiumStoreIllustration width="100%" />
        ) : (
          <HelpVideoTile videoId={extractVideoId(videoLink)} heading={videoTitle} onPress={leaveForVideo} />
        )}
      </View>
      <RequestTrainingButton view="store_perf_indicator_detail" />
    </View>
  );
}

/** The server's summary of the metric. Three of the possible texts have an icon. */
function TagLine({ tagHeader }: Pick<PerformanceTip, 'tagHeader'>) {
  const isPremiumOffer = tagHeader === 'Unlock Premium Status';
  const icons: Record<string, ReactNode> = {
    'Your Store Rank has gone up': <RankUpIcon />,
    'Your Store Rank has fallen': <RankDownIcon />,
    'Unlock Premium Status': <PremiumIcon />,
  };
  return (
    <View style={[styles.tagLine, isPremiumOffer && { paddingLeft: 10 }]}>
      {icons[tagHeader ?? '']}
      <AppText size="MD" weight="BOLD" color={isPremiumOffer ? 'BLACK' : 'WHITE'} style={styles.tagText}>
        {tagHeader}
      </AppText>
      {isPremiumOffer && <UnlockPremiumIcon />}
    </View>
  );
}

function CloseButton({ onPress }: { onPress: () => void }) {
  const text = useText();
  return (
    // A delisted shop can open the tips in the ticker, so it has to be able to close them.
    <Touchable isActivateStore aria-label={text('CLOSE')} style={styles.close} onPress={onPress}>
      <CloseIcon width={32} height={32} viewBox="-3 -3 30 30" />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  waiting: { padding: SPACERS[4] },
  corner: { flexDirection: 'row', justifyContent: 'flex-end' },
  spinner: { padding: SPACERS[6] },
  close: { alignSelf: 'flex-start' },

  band: { borderTopLeftRadius: 10, borderTopRightRadius: 10 },
  tagLine: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACERS[2],
    padding: SPACERS[2],
    paddingLeft: 19,
  },
  tagText: { flexShrink: 1 },
  premiumTag: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: SPACERS[1],
    width: 115,
    height: 23,
    marginTop: SPACERS[4],
    marginLeft: SPACERS[5],
    backgroundColor: '#FDEED1',
  },
  premiumText: { color: '#D08F10' },

  body: { gap: SPACERS[2], padding: SPACERS[4] },
  heading: { flexDirection: 'row', alignItems: 'center', gap: SPACERS[2] },
  headingText: { flex: 1 },
  tip: { flexDirection: 'row' },
  tipText: { flex: 1 },
});
