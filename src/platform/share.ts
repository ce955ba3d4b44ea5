import type { ShareSingleOptions } from 'react-native-share';
import { download, remove } from './files';

export type ShareApp = 'whatsapp' | 'facebook' | 'instagram' | 'telegram';

export type ShareOutcome =
  /** The other app has it, as far as the phone can tell. */
  | 'shared'
  | 'cancelled'
  /** The picture could not be fetched. */
  | 'no picture'
  /** There is nothing to share it with. */
  | 'not possible';

export interface ShareContent {
  message?: string;
  /** A file on the phone, or an address that it is fetched from. */
  picture?: string;
  /** What a social network shows around the picture, and the id under which it knows this app. */
  story?: { color: string; link: string; appId: string };
}

const PACKAGES: Record<ShareApp, string> = {
  whatsapp: 'com.whatsapp',
  facebook: 'com.facebook.katana',
  instagram: 'com.instagram.android',
  telegram: 'org.telegram.messenger',
};

// The other app reads the file after it has opened, so a fetched picture goes when the next one comes.
let fetched: string | null = null;

async function fileOf(picture: string): Promise<string | null> {
  if (!/^https?:/i.test(picture)) return picture;
  if (fetched) void remove(fetched);
  fetched = await download(picture, 'jpg');
  return fetched;
}

async function share(
  { message, picture }: ShareContent,
  send: (file: { message?: string; url?: string }) => Promise<ShareOutcome>,
): Promise<ShareOutcome> {
  const url = picture ? await fileOf(picture) : undefined;
  if (url === null) return 'no picture';
  return send({ message, url }).catch(() => 'not possible');
}

export async function isAppInstalled(app: ShareApp): Promise<boolean> {
  try {
    const { default: Share } = await import('react-native-share');
    return (await Share.isPackageInstalled(PACKAGES[app])).isInstalled;
  } catch {
    return false;
  }
}

/** Hands the content straight to one app. */
export function shareToApp(app: ShareApp, content: ShareContent): Promise<ShareOutcome> {
  return share(content, async ({ message, url }) => {
    const { default: Share, Social } = await import('react-native-share');
    const { color, link, appId = '' } = content.story ?? {};
    const story = {
      backgroundImage: url,
      backgroundTopColor: color,
      backgroundBottomColor: color,
      attributionURL: link,
      appId,
    };
    const options: Record<ShareApp, ShareSingleOptions> = {
      whatsapp: { social: Social.Whatsapp, message, url },
      telegram: { social: Social.Telegram, message, url },
      facebook: { social: Social.Facebook, message, url, ...story },
      instagram: { social: Social.InstagramStories, ...story },
    };
    const { success } = await Share.shareSingle(options[app]);
    return success ? 'shared' : 'cancelled';
  });
}

/** Lets the retailer choose the app. */
export function shareAnywhere(content: ShareContent): Promise<ShareOutcome> {
  return share(content, async (file) => {
    const { default: Share } = await import('react-native-share');
    const { success } = await Share.open({ ...file, failOnCancel: false });
    return success ? 'shared' : 'cancelled';
  });
}
