import { type StickerInfo, type StickerKey, stickersInfo } from '@/core/constants/stickersInfo';

/** The server may know stickers that this version of the app doesn't. */
export const stickerNamed = (key: string): StickerInfo | undefined => stickersInfo[key as StickerKey];
