import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { RetailerBio } from '@/core/api/types/shopStory';
import { AppText } from '@/ui/AppText';
import { ShopInsidePlaceholder } from '@/ui/drawings/ShopInsidePlaceholder';
import { ShopOutsidePlaceholder } from '@/ui/drawings/ShopOutsidePlaceholder';
import { IllustratedDialog } from '@/ui/sheets/IllustratedDialog';
import { SPACERS } from '@/ui/theme';
import { useText } from '@/ui/useText';
import { SamplePortrait, VideoPlaceholder } from './drawings';
import { MediaViewer, type ViewedFile } from './MediaViewer';
import { ShopImageTile } from './ShopImageTile';
import { ShopVideoTile } from './ShopVideoTile';
import type { StoryDraft } from './storyDraft';
import { addressesIn } from './storyRecord';

const FULL = { width: '100%', height: '100%' };

interface Props {
  story: RetailerBio;
  onPicked: StoryDraft['setFormData'];
}

/** The slots for the owner's photo, six pictures and three videos of the shop. */
export function MediaSections({ story, onPicked }: Props) {
  const text = useText();
  const [viewed, setViewed] = useState<ViewedFile | null>(null);
  const [dialog, setDialog] = useState<{ title: string; message: string } | null>(null);
  const showImage = (url: string) => setViewed({ url, isVideo: false });
  const hideDialog = () => setDialog(null);
  const slotsOf = (step: 'SHOP_IMAGES' | 'SHOP_VIDEOS') => [...addressesIn(story, step).entries()];

  return (
    <>
      <Section heading={text('YOUR_PHOTO')} hint={text('UPLOAD_YOUR_PHOTO')}>
        <ShopImageTile
          step="PROFILE_PHOTO"
          index={0}
          image={addressesIn(story, 'PROFILE_PHOTO')[0] ?? ''}
          placeholderImg={<SamplePortrait {...FULL} />}
          setUploadedImageFormadata={onPicked}
          showImage={showImage}
        />
      </Section>
      <Section heading={text('SHOP_IMAGE')} hint={text('UPLOAD_SHOP_IMAGES')}>
        {slotsOf('SHOP_IMAGES').map(([slot, image]) => (
          <ShopImageTile
            key={slot}
            step="SHOP_IMAGES"
            index={slot}
            image={image}
            placeholderImg={
              slot === 0 ? <ShopOutsidePlaceholder {...FULL} /> : <ShopInsidePlaceholder {...FULL} />
            }
            setUploadedImageFormadata={onPicked}
            showImage={showImage}
          />
        ))}
      </Section>
      <Section heading={text('SHOP_VIDEOS')} hint={text('UPLOAD_SHOP_VIDEOS')}>
        {slotsOf('SHOP_VIDEOS').map(([slot, video]) => (
          <ShopVideoTile
            key={slot}
            step="SHOP_VIDEOS"
            index={slot}
            video={video}
            placeholderImg={<VideoPlaceholder slot={slot} {...FULL} />}
            setUploadedImageFormadata={onPicked}
            playVideo={(url) => setViewed({ url, isVideo: true })}
            onShowDialog={(title, message) => setDialog({ title, message })}
          />
        ))}
      </Section>
      {viewed && <MediaViewer {...viewed} onClose={() => setViewed(null)} />}
      {dialog && (
        <IllustratedDialog
          show
          isSimpleDialog
          heading={dialog.title}
          subHeading={dialog.message}
          CTA2Text="OK"
          CTA2={hideDialog}
          onClose={hideDialog}
        />
      )}
    </>
  );
}

function Section({ heading, hint, children }: { heading: string; hint: string; children: ReactNode }) {
  return (
    <View>
      <AppText weight="BOLD" role="heading" aria-level={2}>
        {heading}
      </AppText>
      <AppText size="SM" color="BLACK_LIGHTER">
        {hint}
      </AppText>
      <View style={styles.tiles}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  tiles: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    columnGap: SPACERS[3],
    rowGap: SPACERS[4],
    marginTop: SPACERS[3],
  },
});
