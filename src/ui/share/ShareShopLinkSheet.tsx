import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Profile } from '@/core/api/types/account';
import { Kirovo } from '@/core/constants/Kirovo';
import { errorToast } from '@/core/helpers/errorToast';
import { buttonNames, screenNames } from '@/core/services/eventNames';
import { trackTap } from '@/core/services/trackTap';
import { useMain } from '@/core/state/hooks';
import { copyText } from '@/platform/clipboard';
import { openLink } from '@/platform/links';
import { showToast } from '@/platform/toast';
import { AppModal, AppModalType } from '../AppModal';
import { AppText } from '../AppText';
import { CopyLinkIcon } from '../drawings/CopyLinkIcon';
import { ShareLinkIcon } from '../drawings/ShareLinkIcon';
import { ViewLinkIcon } from '../drawings/ViewLinkIcon';
import { Touchable } from '../Touchable';
import { COLORS, SPACERS } from '../theme';
import { useText } from '../useText';
import { shopPageLink, storeLink, storeLinkPreview } from './shareTemplates';
import { useShare } from './useShare';

const CAMPAIGN = 'utm_source=B2B_App&utm_medium=homepage&utm_campaign=Sharing_Shop_Link';
const screen = screenNames.MY_SHOP;

interface Props {
  show: boolean;
  /** Also called after each of the three rows. */
  closeView: () => void;
  /** Called when the share sheet, which replaces this one after the first row, opens or closes. */
  onShareSheet?: (isOpen: boolean) => void;
}

/** Ways to bring the shop's link to its customers. */
export function ShareShopLinkSheet({ show, closeView, onShareSheet }: Props) {
  const text = useText();
  const store: Partial<Profile> = useMain((main) => main.profile) ?? {};
  const sharing = useShare({ onSheetClose: () => onShareSheet?.(false) });

  function share() {
    trackTap({ button: buttonNames.SHARE_LINK_WITH_CUSTOMERS, screen, shareType: 'Sharing Store Link' });
    void sharing.share({
      message: storeLink(store).message,
      picture: store.shopLogo,
      canGoWithoutPicture: true,
      preview: storeLinkPreview(store, CAMPAIGN).message,
      website: null,
    });
    onShareSheet?.(true);
    closeView();
  }

  async function copy() {
    const copying = copyText(Kirovo.dynamicLink);
    closeView();
    trackTap({ button: buttonNames.COPY_STORE_LINK, screen });
    if (await copying) showToast(text('URL_COPIED'));
    else errorToast();
  }

  function open() {
    void openLink(shopPageLink(store, 'key-store-is-on=true'));
    closeView();
    trackTap({ button: buttonNames.OPEN_LINK_IN_CONSUMER_APP, screen });
  }

  const rows = (
    <View style={styles.rows}>
      <Row label={text('SHARE_LINK_WITH_CUSTOMERS')} Icon={ShareLinkIcon} onPress={share} />
      <Row label={text('COPY_LINK')} Icon={CopyLinkIcon} onPress={copy} />
      <Row label={text('OPEN_LINK')} Icon={ViewLinkIcon} onPress={open} />
    </View>
  );
  return (
    <>
      <AppModal
        show={show}
        onClose={closeView}
        type={AppModalType.BOTTOM_SHEET}
        heading={text('SHARE_YOUR_ONLINE_SHOP_LINK')}
        closeButton
        body={rows}
      />
      {sharing.sheet}
    </>
  );
}

function Row({ label, Icon, onPress }: { label: string; Icon: ComponentType; onPress: () => void }) {
  return (
    <Touchable style={styles.row} onPress={onPress}>
      <Icon />
      <AppText style={styles.label}>{label}</AppText>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  rows: { paddingLeft: SPACERS[4] },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACERS[2],
    paddingVertical: SPACERS[4],
    borderBottomWidth: 1,
    borderColor: COLORS.GREY_LIGHT,
  },
  label: { flex: 1 },
});
