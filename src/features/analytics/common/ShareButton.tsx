import { engagementEvents } from '@/core/services/eventNames';
import type { TrackingRecord } from '@/core/services/outsideClient';
import { ShareIcon } from '@/ui/drawings/ShareIcon';
import { useShare } from '@/ui/share/useShare';
import { useText } from '@/ui/useText';
import { CardButton } from './CardButton';
import { NO_PAGE, useAnalyticsEvents } from './useAnalyticsEvents';

interface Props {
  message: string;
  /** The URL of a picture to share with the message. */
  picture?: string | null;
  /** The fields of the tracking event. */
  fields: TrackingRecord;
  label?: string;
  disabled?: boolean;
}

/** Shares a product, category, offer or coupon through the phone's share dialog. */
export function ShareButton({ message, picture, fields, label, disabled = false }: Props) {
  const text = useText();
  const track = useAnalyticsEvents(NO_PAGE);
  const { share, isPreparing } = useShare();

  function press() {
    void share({ message, picture, fetchesFirst: Boolean(picture), skipsSheet: true });
    track(engagementEvents.ANALYTICS_SHARE_CLICKED, fields);
  }

  return (
    <CardButton
      label={label ?? text('SHARE').toUpperCase()}
      Icon={ShareIcon}
      color={disabled ? 'GREY' : 'GREEN'}
      disabled={disabled}
      isBusy={isPreparing && Boolean(picture)}
      onPress={press}
    />
  );
}
