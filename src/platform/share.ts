import type { ShareSingleOptions } from 'react-native-share';
import { download, readBase64 } from './files';
import { isOwn } from './pictureSources';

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
  /** One that the app has captured or fetched, or an https address that it is fetched from. */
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

/** No app fetches a picture by its address: Instagram gets its content, the others get it as a file. */
async function fetched(picture: string, app?: ShareApp): Promise<string | null> {
  if (isOwn(picture)) return picture;
  const file = await download(picture, 'jpg');
  if (!file || app !== 'instagram') return file;
  const content = await readBase64(file);
  return content === null ? null : `data:image/png;base64,${content}`;
}

async function share(
  { message, picture }: ShareContent,
  app: ShareApp | undefined,
  send: (file: { message?: string; url?: string }) => Promise<ShareOutcome>,
): Promise<ShareOutcome> {
  const url = picture ? await fetched(picture, app) : undefined;
  if (url === null) return 'no picture';
  return send({ message, url }).catch(() => 'not possible');
}

/** Null: the phone could not be asked. */
export async function isAppInstalled(app: ShareApp): Promise<boolean | null> {
  try {
    const { default: Share } = await import('react-native-share');
    return (await Share.isPackageInstalled(PACKAGES[app])).isInstalled;
  } catch {
    return null;
  }
}

/** Hands the content straight to one app. */
export function shareToApp(app: ShareApp, content: ShareContent): Promise<ShareOutcome> {
  return share(content, app, async ({ message, url }) => {
    const { default: Share, Social } = await import('react-native-share');
    const { color, link, appId = '' } = content.story ?? {};
    const story = {
      backgroundImage: url,
      backgroundTopColor: color,
      backgroundBottomColor: color,
      attributionURL: link,
      appId,
      // Content is written to a file first, and only the app's inner cache can be opened to other apps.
      useInternalStorage: true,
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
  return share(content, undefined, async (file) => {
    const { default: Share } = await import('react-native-share');
    const { success } = await Share.open({ ...file, failOnCancel: false });
    return success ? 'shared' : 'cancelled';
  });
}
