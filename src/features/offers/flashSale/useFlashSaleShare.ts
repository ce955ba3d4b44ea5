import type { FlashSaleItem } from '@/core/api/types/offers';
import { Kirovo } from '@/core/constants/Kirovo';
import { logButtonClick } from '@/core/services/engagementTracking';
import { buttonNames } from '@/core/services/eventNames';
import { useMain } from '@/core/state/hooks';
import { flashSaleContent, flashSaleMessagePreview } from '@/ui/share/shareTemplates';
import { useShare } from '@/ui/share/useShare';
import { places, saleFields } from './flashSaleEvents';

const UTM = 'utm_source=B2B_App&utm_medium=homepage&utm_campaign=flash_sales';

/** Shares a flash sale. From the home, the share sheet shows a preview of the message. */
export function useFlashSaleShare(place: keyof typeof places) {
  const store = useMain((main) => main.profile) ?? {};
  const { share, shareOnWhatsApp, sheet } = useShare();

  const messageOf = (item: FlashSaleItem) =>
    flashSaleContent(item, store, 'key-store-is-on=true', UTM).message;

  return {
    sheet,
    share(item: FlashSaleItem) {
      logButtonClick({
        button: buttonNames.SHARE_ON_SOCIAL_MEDIA,
        ...places[place],
        ...saleFields(item, store),
      });
      void share(() => ({
        message: messageOf(item),
        preview: place === 'home' ? flashSaleMessagePreview(item, store).message : undefined,
        picture: item.image || Kirovo.productPlaceholder,
        canGoWithoutPicture: true,
        saleEnd: item.expiryDate,
      }));
    },
    shareOnWhatsApp: (item: FlashSaleItem) =>
      void shareOnWhatsApp(() => ({ message: messageOf(item), saleEnd: item.expiryDate }), item.appExId),
  };
}
