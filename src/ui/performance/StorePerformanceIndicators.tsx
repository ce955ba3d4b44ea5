import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { StorePerfIndicator } from '@/core/api/types/home';
import { storePerfMatrixLoadRequest } from '@/core/state/actions';
import { useDispatch } from '@/core/state/hooks';
import { COLORS, SPACERS } from '../theme';
import { useAppearance } from '../useAppearance';
import { PerformanceIndicatorTile } from './PerformanceIndicatorTile';
import { PremiumStoreTicker } from './PremiumStoreTicker';

interface Props {
  /** "CANCEL_ORDER" makes the tiles compact. */
  page?: string;
  /** The control that the retailer pressed, for the tracking. */
  ctSource?: string;
  /** Whether the component is shown in an open dialog. */
  isModalVisible?: boolean;
  /** False as long as the component would move what the retailer sees. */
  mayAppear?: boolean;
}

/** The shop's performance metrics. Renders nothing until they are loaded. */
export function StorePerformanceIndicators({
  page = '',
  ctSource = '',
  isModalVisible = false,
  mayAppear = true,
}: Props) {
  const dispatch = useDispatch();
  const [indicators, setIndicators] = useState<StorePerfIndicator[] | null>(null);

  useEffect(() => {
    const keep = ({ data }: { data: StorePerfIndicator[] }) => setIndicators(data);
    dispatch(storePerfMatrixLoadRequest({ type: 'async', callback: keep }));
  }, [dispatch]);

  const hasAppeared = useAppearance(indicators !== null, mayAppear);
  if (!indicators || !hasAppeared) return null;
  return (
    <View style={styles.band}>
      <View style={styles.tiles}>
        {indicators.map((indicator) => (
          <PerformanceIndicatorTile
            key={indicator.id}
            indicator={indicator}
            page={page}
            ctSource={ctSource}
            style={styles.tile}
          />
        ))}
      </View>
      <PremiumStoreTicker ctSource={ctSource} isModalVisible={isModalVisible} />
    </View>
  );
}

const styles = StyleSheet.create({
  band: { backgroundColor: COLORS.WHITE },
  tiles: { flexDirection: 'row', gap: SPACERS[2], paddingTop: SPACERS[3], paddingHorizontal: SPACERS[2] },
  tile: { flex: 1 },
});
