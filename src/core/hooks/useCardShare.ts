import { useRef, useState } from 'react';
import type { View } from 'react-native';
import { tellShareOutcome } from '@/core/helpers/tellShareOutcome';
import { captureView } from '@/platform/capture';
import { type ShareApp, type ShareOutcome, shareAnywhere, shareToApp } from '@/platform/share';

/** Tells whoever captures a card when the remote picture at an address is there, or isn't coming. */
export type Watch = (address: string) => { onLoad: () => void; onError: () => void };

/** A picture that takes longer is left out of the card. */
const PICTURES_WITHIN_MS = 10_000;

/**
 * Makes a picture of a drawn card and shares it with a text. The card lies in a `View` with `ref={card.ref}`
 * and `collapsable={false}`. `pictures` are the addresses of the remote pictures on it; each of them gets
 * `{...card.watch(address)}`.
 */
export function useCardShare(pictures: (string | null | undefined)[] = []) {
  const ref = useRef<View>(null);
  const [loading] = useState(pictureWatch);
  const [busy, setBusy] = useState(false);

  /** The picture's address on the phone, null when it can't be had. */
  async function capture(): Promise<string | null> {
    await loading.allOf(pictures.filter((address) => !!address) as string[]);
    return captureView(ref);
  }

  /** Shares with one app, or with the one that the retailer chooses, and says why when it fails. */
  async function share(message: string, app?: ShareApp): Promise<ShareOutcome | undefined> {
    if (busy) return;
    setBusy(true);
    const picture = await capture();
    const content = { message, picture: picture ?? undefined };
    let outcome: ShareOutcome = 'no picture';
    if (picture) outcome = await (app ? shareToApp(app, content) : shareAnywhere(content));
    setBusy(false);
    tellShareOutcome(outcome);
    return outcome;
  }

  return { ref, watch: loading.watch, capture, share, busy };
}

function pictureWatch() {
  const done = new Set<string>();
  const waiting = new Set<() => void>();

  function finish(address: string) {
    done.add(address);
    for (const check of waiting) check();
  }

  return {
    watch: (address: string) => ({ onLoad: () => finish(address), onError: () => finish(address) }),
    allOf: (addresses: string[]) =>
      new Promise<void>((resolve) => {
        const check = () => {
          if (addresses.every((address) => done.has(address))) go();
        };
        const go = () => {
          clearTimeout(limit);
          waiting.delete(check);
          resolve();
        };
        const limit = setTimeout(go, PICTURES_WITHIN_MS);
        waiting.add(check);
        check();
      }),
  };
}
