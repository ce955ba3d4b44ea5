import { useNavigator } from '@/core/navigation/routes';
import { logButtonClick } from '@/core/services/engagementTracking';
import { buttonNames } from '@/core/services/eventNames';
import { useMain } from '@/core/state/hooks';

/** The actions of the nudge and its popups. `nudge` names the pressed one for the tracking. */
export function useCatalogueSteps(screen: string) {
  const navigator = useNavigator();
  const store = useMain((main) => main.profile);

  function track(button: string, nudge: string) {
    logButtonClick({
      button,
      screen,
      storeCategory: store?.storeType?.displayName,
      storeId: store?.code,
      storeName: store?.displayName,
      nudge,
    });
  }

  return {
    viewUpdatedPrices(nudge: string) {
      track(buttonNames.VIEW_UPDATED_PRICES, nudge);
      navigator.navigate('RecentlyUpdatedProducts');
    },
    uploadCatalogue(nudge: string) {
      track(buttonNames.NAVIGATE_TO_ADD_INVENTORY, nudge);
      navigator.navigate('SmartCatalogues', { selectedCategory: 'BULK_UPLOAD' });
    },
  };
}
