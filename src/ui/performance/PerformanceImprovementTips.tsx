import { LinearGradient } from 'expo-linear-gradient';
import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { metrixImprovementTips } from '@/core/api/apiClient';
import type { PerformanceTip } from '@/core/api/types/home';
import { extractVideoId } from '@/core/helpers/videos';
import { useLatestRequest } from '@/core/hooks/useLatestRequest';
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
import { RequestTrainingButton } from '../support/RequestTrainingButton';
import { Touchable } from '../Touchable';
import { COLORS, SPACERS } from '../theme';
import { useText } from '../useText';
import { asksForGreenTips, headerColors } from './tipsHeader';

interface Props {
  /** The metric, or the message of the premium ticker. */
  matrixType?: string;
  /** The metric is fine as it is. */
  isGreen?: boolean;
  onClose: () => void;
}

type Tips = { kind: 'loading' } | { kind: 'failed' } | { kind: 'ready'; tip: PerformanceTip };

/** What a dialog tells about one metric: how to do better, with a help video and an offer of training. */
export function PerformanceImprovementTips({ matrixType = '', isGreen = false, onClose }: Props) {
  // Tips for something else begin anew, and no answer for what stood before reaches them.
  const key = `${matrixType} ${isGreen}`;
  return <TipsOf key={key} matrixType={matrixType} isGreen={isGreen} onClose={onClose} />;
}

function TipsOf({ matrixType, isGreen, onClose }: Required<Props>) {
  const latest = useLatestRequest();
  const [tips, setTips] = useState<Tips>({ kind: 'loading' });

  function load() {
    latest.ask(
      (signal) => metrixImprovementTips(matrixType, asksForGreenTips(matrixType, isGreen), signal),
      (answer) => setTips(answer.ok ? { kind: 'ready', tip: answer.data.data } : { kind: 'failed' }),
    );
  }
  const loadFirst = useEffectEvent(load);
  useEffect(() => loadFirst(), []);

  function retry() {
    setTips({ kind: 'loading' });
    load();
  }

  if (tips.kind !== 'ready') {
    return (
      <View style={styles.waiting}>
        <View style={styles.corner}>
          <CloseButton onPress={onClose} />
        </View>
        {tips.kind === 'loading' ? (
          <ActivityIndicator size={32} color={COLORS.BLUE} style={styles.spinner} />
        ) : (
          <ErrorRetry handleRetry={retry} />
        )}
      </View>
    );
  }

  const { tagHeader, heading, tip, videoLink = '', videoTitle = '' } = tips.tip;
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

/** The server's line on how the shop stands. It knows three lines that have icons here. */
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
    // The ticker shows tips to a delisted shop too, so it has to be able to close them.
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
