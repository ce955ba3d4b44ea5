import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Config } from '@/core/config';
import { useMain } from '@/core/state/hooks';
import { AppImage } from '../AppImage';
import { AppText } from '../AppText';
import { AppTextInput } from '../AppTextInput';
import { AccountIcon } from '../drawings/AccountIcon';
import { ChatIcon } from '../drawings/ChatIcon';
import { ChevronDownIcon } from '../drawings/ChevronDownIcon';
import { ChevronRightIcon } from '../drawings/ChevronRightIcon';
import { CoinsIcon } from '../drawings/CoinsIcon';
import { CustomerIcon } from '../drawings/CustomerIcon';
import { DownloadIcon } from '../drawings/DownloadIcon';
import { OrdersTabIcon } from '../drawings/OrdersTabIcon';
import { commonStyles } from '../styles/commonStyles';
import { COLORS, SPACERS } from '../theme';
import { useText } from '../useText';
import { TAB_BAR_HEIGHT } from './coachMarkStyles';

/** Drawings of real controls with sample values, which the coach marks point at. Pressing them does nothing. */

const NBSP = '\u00a0';
/**
 * Put together once, when the module is loaded. The picture comes from the file server, not from
 * the app's bundle.
 */
const SAMPLE_PICTURE = `${Config.FILES_URL}/images/sample_product.jpg`;

/**
 * Uses the language chosen in the app, not that of the device, because capital letters depend on
 * it: Turkish turns "i" into "İ".
 */
function useUpperCase() {
  const text = useText();
  const language = useMain((main) => main.language);
  // The returned function is no hook, so it may be called anywhere within the rendering, also
  // inside JSX. A further text needs its key in this union.
  return (key: 'ADD_BTN' | 'ADDED' | 'UPDATE_ALL_PRICES' | 'ADD_ALL_PRODUCTS' | 'DOWNLOAD') =>
    text(key).toLocaleUpperCase(language);
}

/**
 * The bar is 40 wide on a track of at most 200, so it looks one fifth done. This box has no
 * background of its own: the white of the `shopCompletion` place hides the real control, also in
 * the margin around the box.
 */
export function SetUpProgress() {
  const text = useText();
  return (
    <View style={styles.setUp}>
      <View style={commonStyles.flex1}>
        <AppText size="SM" weight="BOLD" color="BLUE" style={commonStyles.marginBottom2}>
          {`${text('NEXT')}: ${text('ADD_IMPORTANT_DETAILS')}`}
        </AppText>
        <View style={styles.progress}>
          <View style={styles.done} />
        </View>
      </View>
      <ChevronRightIcon color={COLORS.BLUE} />
    </View>
  );
}

/**
 * The pill has no `flex`, so its content decides its width: the wider of the visible and the
 * invisible text counts. The no-break space in front of the visible text separates it from the
 * icon.
 */
export function HelpPill() {
  const text = useText();
  return (
    <View style={styles.help}>
      <ChatIcon color={COLORS.WHITE} />
      <View>
        <AppText weight="BOLD" color="WHITE" align="center">
          {NBSP + text('HELP')}
        </AppText>
        {/* Invisible. Makes the mock as wide as the button that it covers. */}
        <AppText weight="BLACK" style={styles.unseen}>
          {NBSP + text('SUPPORT') + NBSP}
        </AppText>
      </View>
    </View>
  );
}

/**
 * Fills the wrapper of the `orders` place, which is a quarter of the window: at a width of 400 it
 * is 100 wide and starts at 200. The minimum height is that of the tab bar, so the real tab is
 * covered. The badge is positioned from the box around the icon and sticks out of it at the top
 * and on the right.
 */
export function OrdersTab() {
  const text = useText();
  return (
    <View style={styles.ordersTab}>
      <View style={commonStyles.marginBottom1}>
        <OrdersTabIcon width={36} height={36} />
        <View style={styles.orderCount}>
          <AppText size="XS" weight="BOLD" color="WHITE" align="center">
            {'01'}
          </AppText>
        </View>
      </View>
      <AppText size="SM" weight="BOLD" color="BLUE" numberOfLines={1}>
        {text('ORDERS')}
      </AppText>
    </View>
  );
}

/**
 * The number is a fixed sample, not the retailer's balance. The general look comes from
 * `commonStyles.coinIcon`, and just the gap between number and icon is set here.
 */
export function CoinPill() {
  return (
    <View style={[commonStyles.coinIcon, styles.coins]}>
      <AppText weight="BOLD">{'205'}</AppText>
      <CoinsIcon />
    </View>
  );
}

/**
 * Needs no box around it: the `accountDetails` place pushes the icon to the right end of the row.
 */
export function AccountMark() {
  return <AccountIcon fill={COLORS.WHITE} stroke={COLORS.BLACK_80} />;
}

/**
 * The product row shared by `ProductToAdd` and `AddedProduct`, which differ in the button passed
 * as `children`. Both lie on the first product of the page, in a wrapper at least 136 high, and
 * the row stretches to that height. The middle column takes the width that the picture and the
 * button leave.
 */
function ProductRow({ isPriceBold = false, children }: { isPriceBold?: boolean; children: ReactNode }) {
  const text = useText();
  return (
    <View style={styles.row}>
      <View style={styles.pictureBox}>
        <AppImage source={SAMPLE_PICTURE} label="" contentFit="contain" style={commonStyles.flex1} />
      </View>
      <View style={styles.product}>
        <AppText size="SM" numberOfLines={2} style={commonStyles.marginBottom2}>
          {'India Gate Weight Watchers Special Brown Rice'}
        </AppText>
        <View style={styles.priceLine}>
          <View style={styles.variant}>
            <AppText size="SM" color="BLACK_LIGHTER">
              {'500g'}
            </AppText>
            <ChevronDownIcon width={16} height={16} color={COLORS.GREY} />
          </View>
          <AppText size="SM" color="BLACK_LIGHTER" weight={isPriceBold ? 'BOLD' : 'NORMAL'}>
            {`${text('MRP')}: ₹70`}
          </AppText>
        </View>
      </View>
      {children}
    </View>
  );
}

/**
 * The price is bold because this step is about editing it. The blue border has to follow
 * `rowButton` in the style array, since the later style wins over the grey one.
 */
export function ProductToAdd() {
  const upperCase = useUpperCase();
  return (
    <ProductRow isPriceBold>
      <View style={[styles.rowButton, commonStyles.borderColorBlue]}>
        <AppText size="SM" color="BLUE">
          {upperCase('ADD_BTN')}
        </AppText>
      </View>
    </ProductRow>
  );
}

/**
 * The same button box as in `ProductToAdd`, but it keeps the grey border and has grey text.
 */
export function AddedProduct() {
  const upperCase = useUpperCase();
  return (
    <ProductRow>
      <View style={styles.rowButton}>
        <AppText size="SM" color="BLACK_LIGHTER">
          {upperCase('ADDED')}
        </AppText>
      </View>
    </ProductRow>
  );
}

/**
 * Expects a label that is already translated and in capitals. `barButton` comes last, so that its
 * height and corners win over those of the shared button style.
 */
function BlueBar({ label }: { label: string }) {
  return (
    <View style={styles.bar}>
      <View style={[commonStyles.submitButton, styles.barButton]}>
        <AppText weight="BLACK" color="WHITE" align="center">
          {label}
        </AppText>
      </View>
    </View>
  );
}

export function UpdateAllBar() {
  // The hook runs in this component, before `BlueBar` is rendered, and on each render, as the
  // rules of hooks demand.
  return <BlueBar label={useUpperCase()('UPDATE_ALL_PRICES')} />;
}

export function AddAllBar() {
  return <BlueBar label={useUpperCase()('ADD_ALL_PRODUCTS')} />;
}

/**
 * The sample numbers belong together: the suggested 85 is below both the current price of 90 and
 * the maximum of 110. Keep that order when changing one of them. The fields are real inputs made
 * read-only, so that they look like those of the page.
 */
export function SuggestedPrices() {
  const text = useText();
  return (
    <View style={styles.band}>
      <View style={styles.prices}>
        <View style={commonStyles.flex1}>
          <PriceLabel name={text('MRP')} />
          <AppTextInput editable={false} value="110" style={styles.price} />
        </View>
        <View style={commonStyles.flex1}>
          <PriceLabel name={text('SELLING_PRICE')} />
          <AppTextInput editable={false} value="85" style={[styles.price, commonStyles.textPink]} />
          <AppText size="SM" style={commonStyles.marginTop1}>{`${text('CURRENT')}: ₹90`}</AppText>
        </View>
      </View>
    </View>
  );
}

function PriceLabel({ name }: { name: string }) {
  // The no-break space and the ordinary one make a wider gap, and a long name can still wrap
  // before the bracket.
  return <AppText size="SM" style={styles.priceLabel}>{`${name}${NBSP} (₹)`}</AppText>;
}

/**
 * The right column is as high as the left one, and `space-between` puts the date at its top and
 * the download at its bottom, level with the amount.
 */
export function SettlementRow() {
  const text = useText();
  const upperCase = useUpperCase();
  return (
    <View style={styles.settlement}>
      <View style={styles.settlementLines}>
        <View style={styles.settlementColumn}>
          <AppText size="SM">{`03 ${text('ORDERS')}`}</AppText>
          <AppText size="SM">{`${text('TRANSFER')}: #1890`}</AppText>
          <AppText weight="BOLD">{'₹258'}</AppText>
        </View>
        <View style={styles.settlementEnd}>
          <View style={styles.inRow}>
            <AppText size="SM" color="BLACK_LIGHTER">
              {'5/05/20'}
            </AppText>
            <ChevronRightIcon width={16} height={16} color={COLORS.GREY} />
          </View>
          <View style={styles.inRow}>
            <AppText size="SM" weight="BLACK" color="BLUE">
              {upperCase('DOWNLOAD')}
            </AppText>
            <DownloadIcon width={16} height={16} color={COLORS.BLUE} />
          </View>
        </View>
      </View>
      <AppText size="SM" weight="BOLD" color="GREEN">
        {text('PAYMENT_SUCCESSFUL')}
      </AppText>
    </View>
  );
}

/**
 * The white box is as large as the icon and hides the real one behind it, which would otherwise
 * show through.
 */
export function HeaderDownload() {
  return (
    <View style={commonStyles.backgroundColorWhite}>
      <DownloadIcon color={COLORS.BLUE} />
    </View>
  );
}

/**
 * Uses fixed samples throughout, so it needs no text hook and looks the same in every language.
 * The nested text continues the line of the order number in another colour, and the no-break
 * spaces keep it from being separated from the dot.
 */
export function OrderRow() {
  return (
    <View style={styles.row}>
      <CustomerIcon fill={COLORS.WHITE} circleFill={COLORS.PINK} />
      <View style={[commonStyles.flex1, commonStyles.paddingH4]}>
        <AppText size="SM" weight="BOLD">
          {'Kirovo'}
        </AppText>
        <AppText size="SM">{'+91 1234567890'}</AppText>
        <AppText size="SM">{'4 Items  ·  ₹429  ·  COD'}</AppText>
        <AppText size="SM" color="BLACK_LIGHTER">
          {`#98765432  ·${NBSP}${NBSP}`}
          <AppText size="SM" weight="BOLD" color="PINK">
            {'DELIVERY'}
          </AppText>
        </AppText>
      </View>
      <View style={[styles.inRow, commonStyles.alignItemsStart]}>
        <AppText size="SM" color="BLACK_LIGHTER">
          {'09:48 AM'}
        </AppText>
        <ChevronRightIcon width={16} height={16} color={COLORS.BLACK_LIGHTER} />
      </View>
    </View>
  );
}

/**
 * Both buttons have `flex: 1` and share the width equally. Their order matters, because the
 * pointer of the `PendingOrder` place is 32 + 48 = 80 from the right edge and so points at the
 * confirm button.
 */
export function RejectOrConfirm() {
  const text = useText();
  return (
    <View style={[styles.bar, styles.pair]}>
      <View style={[styles.tallButton, commonStyles.borderWidth1, commonStyles.borderColorGreen]}>
        <AppText weight="BOLD" color="GREEN" align="center">
          {text('REJECT')}
        </AppText>
      </View>
      <View style={[styles.tallButton, commonStyles.backgroundColorGreen]}>
        <AppText weight="BOLD" color="WHITE" align="center">
          {text('CONFIRM_ORDER')}
        </AppText>
      </View>
    </View>
  );
}

/**
 * Laid out like `BlueBar`, but with the look of a disabled button and without capitals.
 */
export function WaitingBar() {
  const text = useText();
  return (
    <View style={styles.bar}>
      <View style={[commonStyles.disabledButton, styles.barButton]}>
        <AppText weight="BLACK" color="BLUE" align="center">
          {text('WAITING_FOR_PAYMENT')}
        </AppText>
      </View>
    </View>
  );
}

/** The button for the order's next status, with the real button's current text. */
export function StatusButton({ label }: { label?: string }) {
  // Without a label the button stays empty, but keeps its minimum height of 48. `CoachMark` passes
  // the label to whichever mock it shows, and this one makes use of it.
  return (
    <View style={styles.band}>
      <View style={[styles.tallButton, styles.greenButton]}>
        <AppText size="XREG" weight="BOLD" color="WHITE" align="center">
          {label}
        </AppText>
      </View>
    </View>
  );
}

/**
 * Kept outside the style sheet so that other styles can spread it. `as const` preserves the
 * literal types, because a plain `string` isn't accepted as a `flexDirection`. It has to stand
 * before `styles`, which reads it while the module is loaded.
 */
const inRow = { flexDirection: 'row', alignItems: 'center' } as const;

const styles = StyleSheet.create({
  inRow,
  setUp: {
    ...inRow,
    flex: 1,
    margin: SPACERS[4],
    padding: SPACERS[3],
    borderWidth: 1,
    borderColor: COLORS.BLUE,
    borderRadius: 8,
  },
  progress: { width: '100%', maxWidth: 200, height: 4, backgroundColor: COLORS.BLUE_LIGHTER },
  done: { width: 40, height: 4, backgroundColor: COLORS.BLUE },
  help: {
    ...inRow,
    paddingHorizontal: SPACERS[4],
    paddingVertical: SPACERS[2],
    borderRadius: 20,
    backgroundColor: COLORS.BLUE,
  },
  unseen: { height: 0, opacity: 0 },
  ordersTab: {
    flex: 1,
    alignItems: 'center',
    minHeight: TAB_BAR_HEIGHT,
    paddingVertical: SPACERS[1],
    backgroundColor: COLORS.WHITE,
  },
  orderCount: {
    position: 'absolute',
    top: -4,
    right: -8,
    zIndex: 1,
    width: 20,
    height: 20,
    borderRadius: 10,
    justifyContent: 'center',
    backgroundColor: COLORS.RED,
  },
  coins: { gap: SPACERS[1] },
  row: { ...inRow, flex: 1, padding: SPACERS[4], backgroundColor: COLORS.WHITE },
  pictureBox: {
    width: 64,
    height: 64,
    marginRight: SPACERS[2],
    borderWidth: 1,
    borderColor: COLORS.GREY_LIGHT,
  },
  product: { flex: 1, marginRight: SPACERS[4] },
  priceLine: { ...inRow, gap: SPACERS[2] },
  variant: {
    ...inRow,
    justifyContent: 'center',
    width: 64,
    borderWidth: 1,
    borderColor: COLORS.GREY_LIGHT,
  },
  rowButton: {
    paddingHorizontal: SPACERS[3],
    paddingVertical: SPACERS[2],
    borderWidth: 1,
    borderColor: COLORS.GREY,
    borderRadius: 2,
  },
  bar: { flex: 1, paddingVertical: SPACERS[2], paddingHorizontal: SPACERS[4], backgroundColor: COLORS.WHITE },
  barButton: { minHeight: 48, justifyContent: 'center', borderRadius: 8 },
  pair: { flexDirection: 'row', gap: SPACERS[4] },
  tallButton: { flex: 1, minHeight: 48, justifyContent: 'center', borderRadius: 8 },
  band: { flex: 1, backgroundColor: COLORS.WHITE },
  greenButton: { marginVertical: SPACERS[2], marginHorizontal: SPACERS[4], backgroundColor: COLORS.GREEN },
  prices: {
    flexDirection: 'row',
    gap: SPACERS[4],
    margin: SPACERS[4],
    padding: SPACERS[4],
    borderWidth: 1,
    borderStyle: 'dotted',
    borderColor: COLORS.GREY_LIGHT,
    borderRadius: 2,
  },
  // The same height in every script, so that both fields are aligned.
  priceLabel: { marginBottom: SPACERS[2], lineHeight: 22 },
  price: { backgroundColor: COLORS.WHITE },
  settlement: { flex: 1, gap: SPACERS[2], padding: SPACERS[4], backgroundColor: COLORS.WHITE },
  settlementLines: { flexDirection: 'row' },
  settlementColumn: { flex: 1, gap: SPACERS[2] },
  settlementEnd: { alignItems: 'flex-end', justifyContent: 'space-between' },
});
