import { Config } from '@/core/config';
import type { RouteName } from '@/core/navigation/routes';

/** The pages are served over https, except by the demo marketplace. */
function onShopHost(path: string): string {
  const plain = `http://${Config.HOST_NAME}/`;
  const isDemo = Config.FLAVOR === 'staging' && Config.API_URL.startsWith(plain);
  return (isDemo ? plain : `https://${Config.HOST_NAME}/`) + path;
}

/** The title and address of the legal page that a route shows. */
export function legalPage(route: RouteName): { title: string; url: string } {
  switch (route) {
    case 'TermsConditions':
      return { title: 'Terms & Conditions', url: onShopHost('terms-and-conditions') };
    case 'TermsConditions3PL':
      return { title: 'Third Party Logistics', url: onShopHost('terms-and-conditions-3-p-l') };
    case 'AboutKirovo':
      return { title: 'About Kirovo', url: `${Config.PARTNER_URL}en?b2bPreview=true` };
    default:
      return { title: 'Privacy Policy', url: `${Config.CONSUMER_WEB_URL}privacy-policy` };
  }
}
