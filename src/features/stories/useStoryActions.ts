/*
 * Turns a tap on a story's control into a screen change, an opened link or a share. Taps enter
 * through `act`, which picks the path by the story's type. The share paths take named holds on the
 * player through `run`, and a hold has to be released under the name it was taken with. Some
 * releases come after an await, others from a callback when a sheet closes.
 */
import { useState } from 'react';
import type { Profile } from '@/core/api/types/account';
import type { Story } from '@/core/api/types/home';
import { demoVideos } from '@/core/constants/demoVideos';
import { openUrl } from '@/core/helpers/openUrl';
import { tellShareOutcome } from '@/core/helpers/tellShareOutcome';
import { useOneAtATime } from '@/core/hooks/useOneAtATime';
import { useNavigator } from '@/core/navigation/routes';
import { useMain } from '@/core/state/hooks';
import { shareAnywhere } from '@/platform/share';
import { isDoubleTap } from '@/ui/secondTap';
import { feedShare, storeLink } from '@/ui/share/shareTemplates';
import { useShare } from '@/ui/share/useShare';
import { trackAction } from './storyEvents';
import { pictureMessageOf, STORIES_HEADING, typeOf, videoIdOf } from './storyKinds';
import type { StoryPlayer } from './storyPlayer';

/** The actions of a story's controls. The story pauses while a sheet or dialog that they open is shown. */
export function useStoryActions(run: StoryPlayer['run']) {
  const navigator = useNavigator();
  const shop: Partial<Profile> = useMain((main) => main.profile) ?? {};
  const language = useMain((main) => main.language);
  const [useStoreLink, setUseStoreLink] = useState(false);
  const { runAlone } = useOneAtATime<'action'>();
  const sharing = useShare({
    onSheetClose() {
      run.release('sheet');
      run.setSharing(false);
    },
  });

  async function shareShopLink() {
    run.hold('sheet');
    const isOpen = await sharing.share({ message: storeLink(shop).message, website: null });
    // Without an open sheet there is no closing to wait for, so the hold that `onSheetClose` would
    // release has to go here.
    if (!isOpen) run.release('sheet');
  }

  async function shareWithPicture(story: Story) {
    const message = pictureMessageOf(story, shop);
    // A story without a message ends here, before a hold is taken that would need a release.
    if (message === null) return;
    run.hold('fetch');
    // `setSharing` gets the result while 'fetch' is still held, so no gap opens between preparing
    // the picture and showing the sheet. `onSheetClose` sets it back to false.
    run.setSharing(await sharing.share({ message, picture: story.image, fetchesFirst: true }));
    run.release('fetch');
  }

  /** `shareAnywhere` may never resolve on some phones, so `runAlone` would lock the button for good. */
  async function shareFeed({ heading, text, video_url }: Story) {
    // This stands in for `runAlone`, which doesn't wait for this path.
    if (isDoubleTap()) return;
    run.hold('dialog');
    const { message } = feedShare({ heading, subHeading: text, contentType: 'VIDEO_POST', url: video_url });
    tellShareOutcome(await shareAnywhere({ message }));
    // If the line above never resolves, this isn't reached. `useStoryPlayer` also releases
    // 'dialog' when the app becomes active again.
    run.release('dialog');
  }

  async function act(story: Story) {
    trackAction(story, shop);
    switch (typeOf(story)) {
      case 'SHARE_OFFER':
        return navigator.navigate('Offers');
      case 'CREATE_OFFER':
        return navigator.navigate('Offers', { addingOffer: true });
      case 'SHARE_SWC_CUSTOM_CARD':
        return navigator.navigate('EditCard', { item: { ...story.customSwcMeta, text: story.text ?? '' } });
      case 'KNOW_MORE':
        return story.deeplink ? openUrl(story.deeplink) : undefined;
      case 'SHARE_LINK':
        run.hold('linkSheet');
        return setUseStoreLink(true);
      case 'VIDEO':
      case 'SHARE_SHOP_LINK':
        return shareShopLink();
      case 'SHARE_FEEDS':
        // `void` drops the promise, so `act` finishes at once and the button is free again. The
        // other share paths return theirs and keep it locked until they settle.
        return void shareFeed(story);
      case 'SHARE_SWC':
      case 'SHARE_CATEGORY':
      case 'SHARE_SFO_OFFER':
        return shareWithPicture(story);
    }
  }

  return {
    act: (story: Story) => void runAlone('action', () => act(story)),
    isBusy: sharing.isPreparing,
    play(story: Story) {
      // A story without a video id of its own plays the demo video in the retailer's language.
      const videoId = videoIdOf(story) ?? demoVideos.offers.topMenu[language];
      navigator.navigate('YoutubeHelp', { videoId, heading: STORIES_HEADING, isStory: true });
    },
    shareSheet: sharing.sheet,
    linkSheet: {
      show: useStoreLink,
      closeView() {
        setUseStoreLink(false);
        run.release('linkSheet');
      },
      onShareSheet: (isOpen: boolean) => (isOpen ? run.hold('sheet') : run.release('sheet')),
    },
  };
}
