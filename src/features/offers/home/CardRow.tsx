import type { ReactElement } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { useRowInTurn } from '@/ui/inTurn';
import { ShareActionBar } from '@/ui/share/ShareActionBar';
import { useStoreHomeStyles } from '@/ui/styles/useStoreHomeStyles';
import { Touchable } from '@/ui/Touchable';
import { SPACERS } from '@/ui/theme';

interface Props<Card> {
  cards: Card[];
  idOf: (card: Card) => string | number;
  renderCard: (card: Card) => ReactElement;
  /** Called for a press on the card itself. Without it, only the share bar can be pressed. */
  onPress?: (card: Card) => void;
  onShare: (card: Card) => void;
  onShareOnWhatsApp: (card: Card) => void;
}

/** A horizontal row of cards on the home, each with its share bar. */
export function CardRow<Card>({ cards, idOf, renderCard, onPress, onShare, onShareOnWhatsApp }: Props<Card>) {
  const { promoteCardOfferBox } = useStoreHomeStyles();
  const { data, onTouchStart, fullWidth } = useRowInTurn(cards);

  return (
    <FlatList
      horizontal
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={[styles.row, fullWidth]}
      data={data}
      onTouchStart={onTouchStart}
      keyExtractor={(card) => String(idOf(card))}
      initialNumToRender={1}
      windowSize={5}
      renderItem={({ item: card }) => (
        <View style={[promoteCardOfferBox, styles.card]}>
          {onPress ? (
            <Touchable style={styles.content} onPress={() => onPress(card)}>
              {renderCard(card)}
            </Touchable>
          ) : (
            <View style={styles.content}>{renderCard(card)}</View>
          )}
          <ShareActionBar
            onShareCTAClick={() => onShare(card)}
            onWhatsappCTAClick={() => onShareOnWhatsApp(card)}
          />
        </View>
      )}
    />
  );
}

const styles = StyleSheet.create({
  row: { gap: SPACERS[4], paddingHorizontal: SPACERS[4] },
  // All cards of a row are equally high, however long their names are.
  card: { flex: 1, overflow: 'hidden' },
  content: { flex: 1 },
});
