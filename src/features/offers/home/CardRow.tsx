import type { ReactElement } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { ShareActionBar } from '@/ui/share/ShareActionBar';
import { useStoreHomeStyles } from '@/ui/styles/useStoreHomeStyles';
import { Touchable } from '@/ui/Touchable';
import { SPACERS } from '@/ui/theme';

interface Props<Card> {
  cards: Card[];
  idOf: (card: Card) => string | number;
  renderCard: (card: Card) => ReactElement;
  /** A press on the card above its share bar. Without it the card only shows something. */
  onPress?: (card: Card) => void;
  onShare: (card: Card) => void;
  onShareOnWhatsApp: (card: Card) => void;
}

/** Cards of the shop's home side by side, each with the bar that shares it. */
export function CardRow<Card>({ cards, idOf, renderCard, onPress, onShare, onShareOnWhatsApp }: Props<Card>) {
  const { promoteCardOfferBox } = useStoreHomeStyles();

  return (
    <FlatList
      horizontal
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={styles.row}
      data={cards}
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
  // Cards of one row end at the same height, whatever their names take.
  card: { flex: 1, overflow: 'hidden' },
  content: { flex: 1 },
});
