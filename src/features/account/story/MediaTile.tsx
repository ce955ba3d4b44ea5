import { type ReactNode, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { AppText } from '@/ui/AppText';
import { EditIcon } from '@/ui/drawings/EditIcon';
import { PlusIcon } from '@/ui/drawings/PlusIcon';
import { Spinner } from '@/ui/Spinner';
import { MediaSourceSheet } from '@/ui/sheets/MediaSourceSheet';
import { Touchable } from '@/ui/Touchable';
import { COLORS, SPACERS } from '@/ui/theme';
import { useText } from '@/ui/useText';

interface Props {
  /** The name of the photo or video slot. */
  name: string;
  /** The name of the last picked file, shown instead of the slot's name. */
  fileName: string;
  isVideo?: boolean;
  isBusy: boolean;
  /** Opens the stored file. Missing for an empty slot. */
  onView?: () => void;
  onPick: (fromLibrary: boolean) => void;
  children: ReactNode;
}

/** One photo or video of the shop's story, with a badge to replace it. */
export function MediaTile({ name, fileName, isVideo, isBusy, onView, onPick, children }: Props) {
  const text = useText();
  const width = Math.min(100, useWindowDimensions().width / 3);
  const [isSheetShown, setIsSheetShown] = useState(false);
  const Mark = onView ? EditIcon : PlusIcon;
  const askForSource = () => setIsSheetShown(!isBusy);

  return (
    <View style={{ width }}>
      <Touchable
        aria-label={name}
        isPicture
        style={[styles.picture, { height: width * 0.93 }]}
        onPress={onView ?? askForSource}
      >
        {children}
      </Touchable>
      <Touchable
        aria-label={`${text(onView ? 'EDIT' : 'ADD')}: ${name}`}
        aria-busy={isBusy}
        disabled={isBusy}
        underlayColor={COLORS.BLUE_DARK}
        style={styles.badge}
        onPress={askForSource}
      >
        {isBusy ? <Spinner size={14} color="WHITE" /> : <Mark width={16} height={16} color={COLORS.WHITE} />}
      </Touchable>
      <AppText size="SM" weight="BOLD" color="BLUE" align="center" numberOfLines={1} style={styles.label}>
        {fileName || name}
      </AppText>
      <MediaSourceSheet
        show={isSheetShown}
        pickVideo={isVideo}
        onHide={() => setIsSheetShown(false)}
        callbackFunc={onPick}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  picture: {
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderRadius: 8,
    backgroundColor: COLORS.BLUE_LIGHTER,
  },
  badge: {
    position: 'absolute',
    top: -4,
    right: -4,
    alignItems: 'center',
    justifyContent: 'center',
    width: 24,
    height: 24,
    borderRadius: 12,
    backgroundColor: COLORS.BLUE,
  },
  label: { marginTop: SPACERS[1] },
});
