import { useNavigator } from '@/core/navigation/routes';
import { buttonNames, screenNames } from '@/core/services/eventNames';
import { trackTap } from '@/core/services/trackTap';
import { useMain } from '@/core/state/hooks';
import { AppText } from '@/ui/AppText';
import { NoOrdersIllustration } from '@/ui/drawings/NoOrdersIllustration';
import { EmptyBlock } from '@/ui/EmptyBlock';
import { Touchable } from '@/ui/Touchable';
import { useText } from '@/ui/useText';
import { emptyTextOf, type OrderListTab } from './orderListTabs';
import { useOrderListStyles } from './useOrderListStyles';

interface Props {
  tab: OrderListTab;
  /** Whether the drawing fits. Without it the support button can't cover the text. */
  hasRoom: boolean;
}

/** Shown in a tab without orders, with a button to promote the shop. */
export function NoOrders({ tab, hasRoom }: Props) {
  const styles = useOrderListStyles();
  const text = useText();
  const navigator = useNavigator();
  const counts = useMain((main) => main.orderCountStats);
  const canShare = useMain(({ profile }) => Boolean(profile?.setupCompleted || profile?.onHomeDelivery));

  function share() {
    navigator.navigate('PromoteShop');
    trackTap({ button: buttonNames.SHARE_BUSINESS_CARD, screen: screenNames.ORDERS });
  }

  return (
    <EmptyBlock words={text(emptyTextOf(tab, counts))} picture={hasRoom ? <NoOrdersIllustration /> : null}>
      {canShare && (
        <Touchable style={styles.shareButton} onPress={share}>
          <AppText weight="BOLD" color="GREEN_DARK_1" align="center">
            {text('SHARE_BUSINESS_CARD')}
          </AppText>
        </Touchable>
      )}
    </EmptyBlock>
  );
}
