import { engagementEvents } from '@/core/services/eventNames';
import type { TrackingRecord } from '@/core/services/outsideClient';
import { ShareIcon } from '@/ui/drawings/ShareIcon';
import { useShare } from '@/ui/share/useShare';
import { useText } from '@/ui/useText';
import { CardButton } from './CardButton';
import { NO_PAGE, useAnalyticsEvents } from './useAnalyticsEvents';

interface Props {
  message: string;
  /** The address of a picture that goes with the message. */
  picture?: string | null;
  /** What the event says of the thing shared. */
  fields: TrackingRecord;
  label?: string;
  disabled?: boolean;
}

/** Shares a row's product, category, offer or coupon through the phone's own dialog. */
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
