import { useRouteParams } from '@/core/navigation/routes';
import { AppWebPage } from '@/ui/AppWebPage';
import { Page } from '@/ui/Page';
import { useText } from '@/ui/useText';

/** The delivery partner's web page for tracking an order. */
export function TrackOrderScreen() {
  const text = useText();
  const { trackUrl } = useRouteParams<'TrackOrder'>();
  const title = text('TRACK_ORDER');

  return (
    <Page screen="3PL Track Order" pageTitle={title}>
      <AppWebPage url={typeof trackUrl === 'string' ? trackUrl : ''} title={title} />
    </Page>
  );
}
