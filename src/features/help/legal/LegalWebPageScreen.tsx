import { useRouteName } from '@/core/navigation/routes';
import { screenNames } from '@/core/services/eventNames';
import { AppWebPage } from '@/ui/AppWebPage';
import { Page } from '@/ui/Page';
import { legalPage } from './legalPage';

export function LegalWebPageScreen() {
  const { title, url } = legalPage(useRouteName());

  return (
    <Page screen={screenNames.LEGALS} pageTitle={title}>
      <AppWebPage url={url} title={title} />
    </Page>
  );
}
