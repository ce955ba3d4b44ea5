import { StyleSheet, View } from 'react-native';
import { useNavigator } from '@/core/navigation/routes';
import { AppModal, AppModalType } from '@/ui/AppModal';
import { AppText } from '@/ui/AppText';
import { SeeAllButton } from '@/ui/SeeAllButton';
import { Spinner } from '@/ui/Spinner';
import { SPACERS } from '@/ui/theme';
import { PromoteCardList } from './components/PromoteCardList';
import { usePromoteCards } from './usePromoteCards';

const TITLE = 'Promote Shop';

interface Props {
  show: boolean;
  onClose: () => void;
}

/** The promotion page as a sheet. It loads nothing, and shows the cards that are in the store. */
export function PromoteShopSheet({ show, onClose }: Props) {
  return (
    <AppModal
      show={show}
      onClose={onClose}
      type={AppModalType.BOTTOM_SHEET}
      label={TITLE}
      heading={
        <AppText size="LG" weight="BLACK" role="heading" aria-level={2}>
          {TITLE}
        </AppText>
      }
      closeButton
      body={<Cards onClose={onClose} />}
    />
  );
}

function Cards({ onClose }: Pick<Props, 'onClose'>) {
  const navigator = useNavigator();
  const { dailyCards, businessCards, couponCards, studio, ...sharing } = usePromoteCards('sheet');
  const cards = [...dailyCards, ...(businessCards ?? []), ...(couponCards ?? [])];

  function seeAll() {
    onClose();
    navigator.navigate('PromoteShop');
  }

  return (
    <View style={styles.body}>
      {cards.length === 0 && businessCards === null ? (
        <Spinner color="BLUE_DARK" />
      ) : (
        <PromoteCardList cards={cards} {...sharing} />
      )}
      <SeeAllButton onPress={seeAll} />
      {studio}
    </View>
  );
}

const styles = StyleSheet.create({ body: { gap: SPACERS[4], paddingVertical: SPACERS[4] } });
