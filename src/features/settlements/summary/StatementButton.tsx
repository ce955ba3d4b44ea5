import { useState } from 'react';
import { downloadSettledSettlementDetails } from '@/core/api/settlementApi';
import type { SettlementPeriod } from '@/core/api/types/settlements';
import { errorToast } from '@/core/helpers/errorToast';
import { tryUrl } from '@/core/helpers/openUrl';
import { useIsSeen } from '@/core/hooks/focus';
import { useLatestRequest } from '@/core/hooks/useLatestRequest';
import { logEvent } from '@/core/services/engagementTracking';
import { DownloadIcon } from '@/ui/drawings/DownloadIcon';
import { OutlinedButton } from '@/ui/OutlinedButton';
import { Spinner } from '@/ui/Spinner';
import { COLORS } from '@/ui/theme';
import { useText } from '@/ui/useText';

interface Props {
  selectedDate?: SettlementPeriod;
  hasOrders: boolean;
}

/** Opens the PDF statement of a period in the browser or a PDF app. */
export function StatementButton({ selectedDate, hasOrders }: Props) {
  const text = useText();
  const latest = useLatestRequest();
  const isSeen = useIsSeen();
  const [isLoading, setIsLoading] = useState(false);
  const disabled = !hasOrders || isLoading;
  const color = disabled ? 'GREY' : 'BLUE';

  function download() {
    setIsLoading(true);
    latest.ask(
      (signal) => downloadSettledSettlementDetails(selectedDate, signal),
      async (answer) => {
        // It would open over the order that the retailer is looking at by now.
        if (!isSeen()) return setIsLoading(false);
        if (answer.ok && (await tryUrl(answer.data.data.pdfLink))) logEvent('PDF Downloaded', selectedDate);
        else errorToast();
        setIsLoading(false);
      },
    );
  }

  return (
    <OutlinedButton
      label={text('DOWNLOAD_PDF')}
      color={color}
      icon={isLoading ? <Spinner size={24} /> : <DownloadIcon color={COLORS[color]} />}
      disabled={disabled}
      onPress={download}
    />
  );
}
