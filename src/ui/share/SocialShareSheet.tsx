import { type ComponentType, useEffect, useState } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { Config } from '@/core/config';
import { Kirovo } from '@/core/constants/Kirovo';
import { tellShareOutcome } from '@/core/helpers/tellShareOutcome';
import { copyText } from '@/platform/clipboard';
import { isAppInstalled, type ShareApp, shareAnywhere, shareToApp } from '@/platform/share';
import type { SvgProps } from '@/platform/svg';
import { showToast } from '@/platform/toast';
import { AppImage } from '../AppImage';
import { AppModal, AppModalType, Filler } from '../AppModal';
import { AppText } from '../AppText';
import { CloseIcon } from '../drawings/CloseIcon';
import { FacebookIcon } from '../drawings/FacebookIcon';
import { InstagramIcon } from '../drawings/InstagramIcon';
import { OthersIcon } from '../drawings/OthersIcon';
import { PictureIcon } from '../drawings/PictureIcon';
import { TelegramIcon } from '../drawings/TelegramIcon';
import { WhatsAppIcon } from '../drawings/WhatsAppIcon';
import { Touchable } from '../Touchable';
import { COLORS, SPACERS } from '../theme';
import { useText } from '../useText';
import { tellSaleEnd } from './tellSaleEnd';

const APPS: { app: ShareApp; label: string; Icon: ComponentType<SvgProps> }[] = [
  { app: 'whatsapp', label: 'WhatsApp', Icon: WhatsAppIcon },
  { app: 'facebook', label: 'Facebook', Icon: FacebookIcon },
  { app: 'instagram', label: 'Instagram', Icon: InstagramIcon },
  { app: 'telegram', label: 'Telegram', Icon: TelegramIcon },
];
const WIDEST_ROW = 420;
const HIGHEST_PICTURE = 310;
const LOWEST_PICTURE = 180;
const BESIDE_PREVIEW = SPACERS[6];
/** The height of the sheet without the picture, but with the text below it. */
const BESIDE_PICTURE = 460;

/** The content of the sheet. `useShare` keeps it, and sets `show` to false to close the sheet. */
export interface SocialShare {
  show?: boolean;
  message?: string;
  /** The picture's path on the phone, or an address. */
  url?: string | null;
  /** Shares the text alone when the picture doesn't come soon. */
  canGoWithoutPicture?: boolean;
  /** The link of the picture in a social network, usually the shop's own page. */
  website?: string | null;
  /** The end of the sale that is shared. From then on the sheet shares nothing: it may have been open for hours. */
  saleEnd?: string | null;
  /** Shows a preview of what the customers will get. */
  custom?: boolean;
  showOfferMessage?: boolean;
  offerMessageContent?: string;
}

interface Props extends SocialShare {
  onClose: () => void;
  onSuccess?: () => void;
}

/** Shares a text and a picture with an app that the retailer chooses. */
export function SocialShareSheet({
  show = false,
  message = '',
  url,
  canGoWithoutPicture,
  website,
  saleEnd,
  custom = false,
  showOfferMessage = false,
  offerMessageContent = '',
  onClose,
  onSuccess,
}: Props) {
  const text = useText();
  const [installed, setInstalled] = useState<Partial<Record<ShareApp, boolean>>>({});

  // Check for installed apps only once the sheet opens, because some pages contain several sheets.
  useEffect(() => {
    if (!show) return;
    for (const { app } of APPS) {
      void isAppInstalled(app).then((isThere) => setInstalled((known) => ({ ...known, [app]: isThere })));
    }
  }, [show]);

  async function share(app?: ShareApp) {
    if (tellSaleEnd(saleEnd)) return onClose();
    const story = { color: COLORS.PINK, link: website || Kirovo.consumerApp, appId: Config.SOCIAL_APP_ID };
    const content = { message, picture: url || undefined, canGoWithoutPicture, story };
    if (app === 'facebook') void copyForFacebook();
    const sharing = app ? shareToApp(app, content) : shareAnywhere(content);
    onClose();
    const outcome = await sharing;
    tellShareOutcome(outcome);
    if (outcome === 'shared') onSuccess?.();
  }

  /** Facebook removes the text of a shared picture, so copy it for the retailer to paste. */
  async function copyForFacebook() {
    if (await copyText(message)) showToast(text('TEXT_COPIED'));
  }

  const targets = (
    <View style={styles.targets}>
      {APPS.filter(({ app }) => installed[app]).map(({ app, label, Icon }) => (
        <ShareTarget key={app} label={label} Icon={Icon} onPress={() => share(app)} />
      ))}
      <ShareTarget label={text('OTHERS')} Icon={OthersIcon} onPress={() => share()} />
    </View>
  );

  if (!custom || !(url || showOfferMessage)) {
    return (
      <AppModal
        show={show}
        onClose={onClose}
        type={AppModalType.BOTTOM_SHEET}
        heading={text('SHARE_OPTIONS')}
        closeButton
        body={targets}
      />
    );
  }
  const body = (
    <View style={styles.body}>
      <ScrollView style={styles.preview} nestedScrollEnabled>
        <View style={StyleSheet.absoluteFill}>
          <Filler onPress={onClose} />
        </View>
        <AppText size="SM" align="center" style={styles.previewTitle}>
          {text('PREVIEW')}
        </AppText>
        <View pointerEvents="box-none" style={styles.previewContent}>
          {url && <Picture url={url} isOverWords={showOfferMessage} />}
          {showOfferMessage && (
            <ScrollView style={styles.bubble} nestedScrollEnabled persistentScrollbar>
              <AppText size="MD" style={styles.bubbleText}>
                {offerMessageContent}
              </AppText>
            </ScrollView>
          )}
        </View>
      </ScrollView>
      <View style={styles.header}>
        <AppText weight="BLACK" role="heading" aria-level={2} style={styles.headerText}>
          {text('SHARE_OPTIONS')}
        </AppText>
        <Touchable aria-label={text('CLOSE')} onPress={onClose}>
          <CloseIcon />
        </Touchable>
      </View>
      {targets}
    </View>
  );
  return (
    <AppModal
      show={show}
      onClose={onClose}
      type={AppModalType.BOTTOM_SHEET}
      label={text('SHARE_OPTIONS')}
      style={{ modalContainer: styles.sheet }}
      // Only the preview scrolls, so that the apps stay visible.
      scrollsBody={false}
      body={body}
    />
  );
}

interface Size {
  width: number;
  height: number;
}

/** A preview in the picture's own proportions, so that the area beside it closes the sheet. */
function Picture({ url, isOverWords }: { url: string; isOverWords: boolean }) {
  const window = useWindowDimensions();
  // On a small phone, leave space for the text below the picture.
  const room = isOverWords ? Math.max(LOWEST_PICTURE, window.height - BESIDE_PICTURE) : HIGHEST_PICTURE;
  const highest = Math.min(room, HIGHEST_PICTURE);
  const [loaded, setLoaded] = useState<{ url: string; size?: Size }>({ url: '' });
  const isLoaded = loaded.url === url;
  const { width = 0, height = 0 } = (isLoaded && loaded.size) || {};
  const scale = Math.min(highest / height, (window.width - 2 * BESIDE_PREVIEW) / width);
  const ownShape = Number.isFinite(scale) && { width: width * scale, height: height * scale };
  return (
    <View pointerEvents="box-none" style={[styles.picture, { height: highest }]}>
      {!isLoaded && <PictureIcon />}
      <AppImage
        source={url}
        label=""
        placeholder={null}
        contentFit="contain"
        style={ownShape || StyleSheet.absoluteFill}
        onLoad={(size) => setLoaded({ url, size })}
      />
    </View>
  );
}

interface TargetProps {
  label: string;
  Icon: ComponentType<SvgProps>;
  onPress: () => void;
}

function ShareTarget({ label, Icon, onPress }: TargetProps) {
  const window = useWindowDimensions();
  const width = (Math.min(window.width, WIDEST_ROW) - 20) / 5;
  return (
    <Touchable style={[styles.target, { width }]} onPress={onPress}>
      <Icon width={width - 20} height={width - 20} />
      <AppText size="SM" align="center">
        {label}
      </AppText>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  sheet: { backgroundColor: COLORS.TRANSPARENT },
  body: { flexShrink: 1 },
  preview: { flexGrow: 0, flexShrink: 1 },
  previewTitle: {
    alignSelf: 'center',
    marginTop: SPACERS[4],
    marginBottom: SPACERS[1],
    paddingVertical: SPACERS[2],
    paddingHorizontal: SPACERS[4],
    overflow: 'hidden',
    borderRadius: 16,
    backgroundColor: COLORS.WHITE,
  },
  previewContent: { gap: SPACERS[2], padding: BESIDE_PREVIEW },
  picture: { alignItems: 'center', justifyContent: 'center' },
  bubble: {
    flexGrow: 0,
    maxHeight: 130,
    paddingRight: 2,
    borderRadius: 15,
    backgroundColor: COLORS.GREY_LIGHT,
  },
  bubbleText: { paddingVertical: SPACERS[2], paddingHorizontal: SPACERS[4] },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    padding: SPACERS[4],
    borderBottomWidth: 1,
    borderColor: COLORS.GREY_LIGHTER,
    borderTopLeftRadius: 10,
    borderTopRightRadius: 10,
    backgroundColor: COLORS.WHITE,
  },
  headerText: { flex: 1 },
  targets: {
    flexDirection: 'row',
    paddingVertical: SPACERS[6],
    paddingHorizontal: SPACERS[2],
    backgroundColor: COLORS.WHITE,
  },
  target: { alignItems: 'center', gap: SPACERS[1] },
});
