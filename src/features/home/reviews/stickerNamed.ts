import { type StickerInfo, type StickerKey, stickersInfo } from '@/core/constants/stickersInfo';

/** Undefined for a sticker that this version of the app doesn't know. */
export const stickerNamed = (key: string): StickerInfo | undefined => stickersInfo[key as StickerKey];
