import { ScrollView, StyleSheet } from 'react-native';
import type { StickerCount } from '@/core/api/types/home';
import type { StickerInfo } from '@/core/constants/stickersInfo';
import { SPACERS } from '@/ui/theme';
import { stickerNamed } from '../stickerNamed';
import { StickerTile } from './StickerTile';

interface Props {
  stickers: (Pick<StickerCount, 'key'> & Partial<StickerCount>)[];
  /** Space before the first sticker. */
  inset: number;
  onPress: (sticker: StickerInfo, key: string) => void;
}

/** A row of stickers. Stickers that this version of the app doesn't know are left out. */
export function StickerRow({ stickers, inset, onPress }: Props) {
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={[styles.row, { paddingLeft: inset }]}
    >
      {stickers.map(({ key, count }) => {
        const sticker = stickerNamed(key);
        return (
          sticker && (
            <StickerTile key={key} sticker={sticker} count={count} onPress={() => onPress(sticker, key)} />
          )
        );
      })}
    </ScrollView>
  );
}

const styles = StyleSheet.create({ row: { gap: SPACERS[4], paddingRight: SPACERS[4] } });
