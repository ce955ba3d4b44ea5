import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { monthsMap } from '@/core/helpers/dateTexts';
import { getOrdinal } from '@/core/helpers/numbers';
import { useOnAppReturn, useOnReturn } from '@/core/hooks/focus';
import { catalogueSyncMetaRequest } from '@/core/state/actions';
import { useDispatch, useMain } from '@/core/state/hooks';
import { AppText } from '../AppText';
import { Button } from '../Button';
import { CheckCircleIcon } from '../drawings/CheckCircleIcon';
import { WarningCircleIcon } from '../drawings/WarningCircleIcon';
import { commonStyles } from '../styles/commonStyles';
import { Touchable } from '../Touchable';
import { COLORS, SPACERS } from '../theme';
import { useAppearance } from '../useAppearance';
import { useText } from '../useText';
import { CatalogueUpdatePopup } from './CatalogueUpdatePopup';
import { PriceUpdateDetailsPopup } from './PriceUpdateDetailsPopup';
import { useCatalogueSteps } from './useCatalogueSteps';

interface Props {
  screen: string;
  onClose: () => void;
  /** Shows a card with a border. False for use in a row of nudges. */
  showBorder?: boolean;
  /** False as long as it would move what the retailer sees. */
  mayAppear?: boolean;
  /** Called once if there is nothing to show. */
  moveToNextNudge?: () => void;
}

/** Tells the retailer that the marketplace has updated the prices, or that the catalogue needs an update. */
export function CatalogueSyncNudge({
  screen,
  onClose,
  showBorder = true,
  mayAppear = true,
  moveToNextNudge,
}: Props) {
  const dispatch = useDispatch();
  const text = useText();
  const { viewUpdatedPrices, uploadCatalogue } = useCatalogueSteps(screen);
  const meta = useMain((main) => main.catalogueSyncMeta);
  const [isAnswered, setIsAnswered] = useState(false);
  const [showPopup, setShowPopup] = useState(false);
  const isMissing = !meta;
  const hasNothingToTell = isMissing ? isAnswered : !meta.showMessage;

  function loadMissing() {
    const outcome = { type: 'async', callback: () => setIsAnswered(true) } as const;
    if (isMissing) dispatch(catalogueSyncMetaRequest(outcome, outcome));
  }
  const begin = useEffectEvent(loadMissing);
  // biome-ignore lint/correctness/useExhaustiveDependencies: loads the record whenever there is none
  useEffect(() => begin(), [isMissing]);
  // On a bad line it may have failed to load, and the nudge would stay hidden.
  const loadFailed = () => isAnswered && loadMissing();
  useOnReturn(loadFailed);
  useOnAppReturn(loadFailed);

  // biome-ignore lint/correctness/useExhaustiveDependencies: the next nudge is called once, not at each drawing
  useEffect(() => {
    if (hasNothingToTell) moveToNextNudge?.();
  }, [hasNothingToTell]);

  const hasAppeared = useAppearance(meta?.showMessage === true, mayAppear);
  if (!meta || !hasAppeared) return null;
  const isSmart = meta.isSmartCatalogue === true;
  const color = isSmart ? 'GREEN' : 'ORANGE_WARNING';

  function goOn() {
    if (meta?.showDetailNudge) setShowPopup(true);
    else if (isSmart) viewUpdatedPrices('Smart Catalogue update');
    else uploadCatalogue('Custom Catalogue update');
  }

  const Popup = isSmart ? PriceUpdateDetailsPopup : CatalogueUpdatePopup;
  return (
    <View style={showBorder ? styles.framed : styles.flat}>
      <View style={styles.news}>
        {isSmart ? <CheckCircleIcon /> : <WarningCircleIcon />}
        <View style={styles.lines}>
          <AppText size="XREG" weight="BLACK" color={isSmart ? 'GREEN_DARK_1' : color}>
            {isSmart
              ? `${meta.totalPriceUpdatedNumber ?? 0} Product Prices Updated`
              : 'Catalogue Update Required'}
          </AppText>
          <AppText size="MD">
            {isSmart
              ? `in the past ${meta.priceUpdateDays ?? 0} days by Kirovo`
              : lastUpdate(meta.lastUpdatedDate)}
          </AppText>
        </View>
        <Touchable
          aria-label={text('CLOSE')}
          style={[styles.close, showBorder && styles.closeInFrame]}
          onPress={onClose}
        >
          <AppText weight="BOLD">X</AppText>
        </Touchable>
      </View>
      <Button
        color={color}
        label={isSmart ? 'VIEW UPDATED PRICES' : 'UPDATE NOW'}
        textStyles={{ size: 'MD', weight: 'BLACK' }}
        style={commonStyles.marginTop3}
        onPress={goOn}
      />
      {showPopup && <Popup closeLearningModal={() => setShowPopup(false)} screen={screen} />}
    </View>
  );
}

/** "Last Updated: 22nd Mar", or an empty text if the shop was never updated. */
function lastUpdate(day?: string | null): string {
  const date = new Date(day ?? Number.NaN);
  if (Number.isNaN(date.getTime())) return '';
  const dayOfMonth = date.getDate();
  return `Last Updated: ${dayOfMonth}${getOrdinal(dayOfMonth)} ${monthsMap.short[date.getMonth()]}`;
}

const flat = { marginVertical: SPACERS[4], marginHorizontal: SPACERS[4] };
const styles = StyleSheet.create({
  flat,
  framed: {
    ...flat,
    marginVertical: SPACERS[2],
    padding: SPACERS[4],
    borderWidth: 2,
    borderRadius: 16,
    borderColor: COLORS.GREY_LIGHT,
  },
  news: { flexDirection: 'row', gap: SPACERS[2] },
  lines: { flex: 1, gap: SPACERS[1] },
  close: { alignSelf: 'flex-start', paddingHorizontal: SPACERS[1] },
  closeInFrame: { marginTop: -SPACERS[3], marginRight: -SPACERS[2] },
});
