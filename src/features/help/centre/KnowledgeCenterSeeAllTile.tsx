import { StyleSheet, View } from 'react-native';
import { AppText } from '@/ui/AppText';
import { knowledgeCenterStyles } from '@/ui/styles/knowledgeCenterStyles';
import { Touchable } from '@/ui/Touchable';
import { COLORS, SPACERS } from '@/ui/theme';
import { SeeAllPicture } from '../drawings/SeeAllPicture';

/** The last tile of a section that has more posts than its row shows. */
export function KnowledgeCenterSeeAllTile({ onPress }: { onPress?: () => void }) {
  return (
    <View style={[knowledgeCenterStyles().kcExtendedPortraitBox, styles.tile]}>
      <View style={StyleSheet.absoluteFill}>
        <SeeAllPicture />
      </View>
      <Touchable underlayColor={COLORS.BLUE_LIGHTER} style={styles.button} onPress={onPress}>
        <AppText size="XS" weight="BLACK" color="BLUE">
          SEE ALL VIDEOS
        </AppText>
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  tile: {
    alignItems: 'center',
    justifyContent: 'center',
    marginHorizontal: SPACERS[2],
    overflow: 'hidden',
    borderRadius: 4,
  },
  button: { padding: SPACERS[3], borderRadius: 20, backgroundColor: COLORS.WHITE },
});
