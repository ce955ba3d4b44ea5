import { buttonNames, screenNames } from '@/core/services/eventNames';
import { trackTap } from '@/core/services/trackTap';
import { useMain } from '@/core/state/hooks';
import { stringsTable, type TextKey } from '@/core/texts';
import { NoticeDialog } from '@/ui/sheets/NoticeDialog';

interface Props {
  show: boolean;
  editView: () => void;
  markAllVariantsOutOfStock: () => void;
  onClose: () => void;
}

/** Asks before all variants of a product go out of stock. Uses the texts of the app, not those of the server. */
export function MarkAllVariantsOutOfStockDialog({
  show,
  editView,
  markAllVariantsOutOfStock,
  onClose,
}: Props) {
  const language = useMain((main) => main.language);
  const text = (key: TextKey) => stringsTable[key][language];

  function answer(action: () => void, button: string) {
    onClose();
    action();
    trackTap({ button, screen: screenNames.SETUP_INVENTORY });
  }

  return (
    <NoticeDialog
      show={show}
      heading={text('MARK_ALL_VARIANTS_OUT_OF_STOCK_WARNING')}
      buttons={[
        { label: text('SEE_VARIANTS'), onPress: () => answer(editView, buttonNames.SEE_VARIANTS) },
        {
          label: text('CONTINUE'),
          color: 'BLUE',
          onPress: () => answer(markAllVariantsOutOfStock, buttonNames.MARK_ALL_VARIANTS_OOS),
        },
      ]}
      onClose={onClose}
    >
      {text('MARK_ALL_VARIANTS_OUT_OF_STOCK_WARNING_DESC')}
    </NoticeDialog>
  );
}
