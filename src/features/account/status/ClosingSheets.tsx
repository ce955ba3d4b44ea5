import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useMain } from '@/core/state/hooks';
import { AppModalType } from '@/ui/AppModal';
import { AppText } from '@/ui/AppText';
import { BackArrowIcon } from '@/ui/drawings/BackArrowIcon';
import { DateDialog } from '@/ui/sheets/DateDialog';
import { NoticeDialog } from '@/ui/sheets/NoticeDialog';
import { OwnReasonSheet } from '@/ui/sheets/OwnReasonSheet';
import { RadioListSheet } from '@/ui/sheets/RadioListSheet';
import { Touchable } from '@/ui/Touchable';
import { COLORS, SPACERS } from '@/ui/theme';
import { useText } from '@/ui/useText';
import { closingDurationOptions, closingReasonOptions, endOf } from './closingOptions';
import type { ClosingFlow } from './useClosingFlow';

interface Props {
  flow: ClosingFlow;
}

/** The sheets and dialogs that take the shop offline. */
export function ClosingSheets({ flow }: Props) {
  const text = useText();
  const sheet = flow.showCustomTimePicker ? null : flow.closingShopDialog;
  const durations = closingDurationOptions.map(({ id, value, label }) => ({
    id,
    value,
    displayText: text(label),
    onClick: () => flow.chooseDuration(value),
  }));

  return (
    <>
      <RadioListSheet
        show={sheet === 'duration'}
        type={AppModalType.BOTTOM_SHEET}
        heading={text('TURN_SHOP_ON_IN')}
        closeButton
        idField="id"
        data={durations}
        selectedItem={flow.openingTiming || null}
        onSelectItem={() => undefined}
        onClose={flow.clear}
      />
      {flow.showCustomTimePicker && <TimePicker flow={flow} />}
      <ReasonSheet show={sheet === 'reason'} flow={flow} />
      <OwnReasonSheet
        show={sheet === 'own reason'}
        reason={flow.closingReason}
        submitLabel={text('TURN_SHOP_OFFLINE')}
        submitColor="RED"
        isSubmitting={flow.shopOfflineSubmitting}
        onChange={flow.typeReason}
        onClose={flow.clear}
        onSubmit={flow.askIfSure}
      />
      <NoticeDialog
        show={flow.turnShopOfflineDialog}
        heading={text('ARE_YOU_SURE')}
        backdropTappable={false}
        buttons={[
          { label: text('GO_BACK'), onPress: flow.goBack },
          { label: text('TURN_OFFLINE'), color: 'RED', onPress: flow.turnOffline },
        ]}
        onClose={flow.closeQuestion}
      >
        {text('TURN_OFF_SHOP_DESCRIPTION')}
      </NoticeDialog>
    </>
  );
}

function TimePicker({ flow }: Props) {
  const text = useText();
  const [now] = useState(() => new Date());
  return (
    <DateDialog
      mode="datetime"
      heading={text('SET_CUSTOM_DATE')}
      value={new Date(Math.max(flow.openingTimingValue.getTime(), now.getTime()))}
      earliest={now}
      latest={endOf('ONE_MONTH', now)}
      onPick={flow.pickTime}
      onCancel={flow.clear}
    />
  );
}

function ReasonSheet({ show, flow }: Props & { show: boolean }) {
  const text = useText();
  const strings = useMain((main) => main.Strings);
  const keys = closingReasonOptions[flow.openingTiming === 'PERMANENTLY' ? 'forGood' : 'forAWhile'];
  const reasons = keys.map((key) => ({
    id: key,
    value: strings?.[key]?.en ?? '',
    displayText: text(key),
    onClick: key === 'OTHER' ? flow.askOwnReason : undefined,
  }));

  const heading = (
    <Touchable disabled={flow.shopOfflineSubmitting} style={styles.back} onPress={flow.backToDurations}>
      <BackArrowIcon color={COLORS.BLACK} />
      <AppText weight="BLACK" style={styles.heading}>
        {text('WHATS_THE_REASON')}
      </AppText>
    </Touchable>
  );
  return (
    <RadioListSheet
      show={show}
      type={AppModalType.BOTTOM_SHEET}
      heading={heading}
      label={text('WHATS_THE_REASON')}
      closeButton
      idField="id"
      data={reasons}
      selectedItem={flow.closingReason}
      submitMeta={{
        color: 'RED',
        displayText: text('TURN_SHOP_OFFLINE'),
        isSubmitting: flow.shopOfflineSubmitting,
        onSubmit: flow.askIfSure,
      }}
      onSelectItem={({ value }) => flow.chooseReason(value)}
      onClose={flow.closeReasons}
    />
  );
}

const styles = StyleSheet.create({
  back: { flexDirection: 'row', alignItems: 'center', gap: SPACERS[2], marginRight: SPACERS[4] },
  heading: { flexShrink: 1 },
});
