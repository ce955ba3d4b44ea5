import { StyleSheet, useWindowDimensions, View } from 'react-native';
import type { OfferCard } from '@/core/api/types/offers';
import { useNavigator } from '@/core/navigation/routes';
import { useMain } from '@/core/state/hooks';
import { Button } from '@/ui/Button';
import { EditIcon } from '@/ui/drawings/EditIcon';
import { ShareIcon } from '@/ui/drawings/ShareIcon';
import { OutlinedButton } from '@/ui/OutlinedButton';
import { COLORS, SPACERS } from '@/ui/theme';
import { useText } from '@/ui/useText';
import { type DailyCardPage, reportEdit, reportShare, reportShareOfCustom } from '../dailyCardEvents';
import { OfferBannerCard } from '../pictures/OfferBannerCard';
import { shareCardStyles } from '../pictures/shareCardStyles';
import { CardBox } from './CardBox';
import { CardToShare } from './CardToShare';

interface Props {
  card: OfferCard;
  page: DailyCardPage;
  /** Called with the address of the picture: the card with the shop's name on it. */
  onCaptured: (picture: string) => void;
}

/** A daily card with its buttons. On a card with editable texts, both buttons open the editor. */
export function DailyCard({ card, page, onCaptured }: Props) {
  const navigator = useNavigator();
  const profile = useMain((main) => main.profile);
  const language = useMain((main) => main.language);
  const text = useText();
  const { window } = shareCardStyles(useWindowDimensions().width);
  const press = { page, card, profile, language };

  const drawing = (
    <View style={{ width: window }}>
      <OfferBannerCard profile={profile} offerBanner={card} />
    </View>
  );

  if (card.type !== 'CUSTOM') {
    return (
      <CardToShare shareLabel={text('SHARE')} onPress={() => reportShare(press)} onCaptured={onCaptured}>
        {drawing}
      </CardToShare>
    );
  }

  const label = (key: 'EDIT' | 'SHARE') => (page === 'card' ? text(key).toUpperCase() : text(key));
  const openEditor = () => navigator.navigate('EditCard', { item: card });
  const edit = () => {
    reportEdit(press);
    openEditor();
  };
  return (
    <CardBox
      card={drawing}
      buttons={
        <View style={styles.buttons}>
          {page === 'card' ? (
            <Button label={label('EDIT')} Icon={EditIcon} color="BLUE" style={styles.button} onPress={edit} />
          ) : (
            <OutlinedButton
              isLarge
              color="GREEN_DARK_1"
              label={label('EDIT')}
              icon={<EditIcon width={20} height={20} color={COLORS.GREEN_DARK_1} />}
              style={styles.button}
              onPress={edit}
            />
          )}
          <Button
            label={label('SHARE')}
            Icon={ShareIcon}
            style={styles.button}
            onPress={() => {
              openEditor();
              reportShareOfCustom(press);
            }}
          />
        </View>
      }
    />
  );
}

const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', gap: SPACERS[4] },
  button: { flex: 1 },
});
