import { StyleSheet, View } from 'react-native';
import { AppModal, AppModalType } from '@/ui/AppModal';
import { AppText } from '@/ui/AppText';
import { CustomItemIcon } from '@/ui/drawings/CustomItemIcon';
import { Touchable } from '@/ui/Touchable';
import { COLORS, SPACERS } from '@/ui/theme';
import { useText } from '@/ui/useText';
import { useOrderDetailsStyles } from '../details/useOrderDetailsStyles';

interface Props {
  onClose: () => void;
  onGotIt: () => void;
}

/** Says that the order has custom items, with a sketch of how one looks on the page. */
export function CustomItemsNotice({ onClose, onGotIt }: Props) {
  const text = useText();
  const looks = useOrderDetailsStyles();
  return (
    <AppModal
      type={AppModalType.DIALOG}
      animationType="fade"
      onClose={onClose}
      body={
        <View style={styles.box}>
          <View style={styles.sketch} aria-hidden>
            <View style={styles.square}>
              <CustomItemIcon width={18} height={18} color={COLORS.WHITE} />
            </View>
            <View style={styles.lines}>
              <View style={looks.customProductBox1} />
              <View style={looks.customProductBox2} />
              <View style={looks.customProductBox3} />
            </View>
            <View style={styles.right}>
              <View style={styles.smallSquare} />
              <View style={looks.customProductBox4} />
            </View>
          </View>
          <View style={styles.heading}>
            <CustomItemIcon width={18} height={18} color={COLORS.BLUE} />
            <AppText size="LG" weight="BOLD" role="heading" aria-level={2}>
              {text('CUSTOM_ITEM')}
            </AppText>
          </View>
          <AppText size="MD">{text('YOU_HAVE_RECIEVED_CUSTOM_PRODUCT_DESC')}</AppText>
          <Touchable style={styles.gotIt} onPress={onGotIt}>
            <AppText size="SM" weight="BLACK" color="BLUE">
              {text('GOT_IT')}
            </AppText>
          </Touchable>
        </View>
      }
    />
  );
}

const styles = StyleSheet.create({
  box: { padding: SPACERS[6], gap: SPACERS[2] },
  sketch: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACERS[2],
    padding: SPACERS[2],
    marginBottom: SPACERS[2],
    backgroundColor: COLORS.YELLOW_LIGHTER,
  },
  square: {
    width: 32,
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: COLORS.GREY,
  },
  lines: { flex: 2, gap: SPACERS[1] },
  right: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: SPACERS[1] },
  smallSquare: {
    width: 16,
    height: 16,
    backgroundColor: COLORS.WHITE,
    borderWidth: 1,
    borderColor: COLORS.GREY_LIGHT,
  },
  heading: { flexDirection: 'row', alignItems: 'center', gap: SPACERS[2] },
  gotIt: { minHeight: 44, justifyContent: 'center', alignSelf: 'flex-end', borderRadius: 4 },
});
