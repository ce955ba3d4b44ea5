import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Story, StoryType } from '@/core/api/types/home';
import type { TextKey } from '@/core/texts';
import type { SvgProps } from '@/platform/svg';
import { Button } from '@/ui/Button';
import { EditIcon } from '@/ui/drawings/EditIcon';
import { LikeIcon } from '@/ui/drawings/LikeIcon';
import { SendIcon } from '@/ui/drawings/SendIcon';
import { ShareIcon } from '@/ui/drawings/ShareIcon';
import { OutlinedButton } from '@/ui/OutlinedButton';
import { COLORS, SPACERS } from '@/ui/theme';
import { useText } from '@/ui/useText';
import { MegaphoneIcon } from './MegaphoneIcon';
import { COMBO_OFFER, isVideoStory, typeOf } from './storyKinds';

const CONTROLS = {
  SHARE_OFFER: { label: 'SHARE_OFFER', Icon: SendIcon, size: 24 },
  CREATE_OFFER: { label: 'CREATE_OFFER_BTN', Icon: MegaphoneIcon, size: 24 },
  VIDEO: { label: 'SHARE_SHOP_LINK', Icon: ShareIcon, size: 20 },
  SHARE_LINK: { label: 'PROMOTE_YOUR_SHOP', Icon: MegaphoneIcon, size: 26 },
  KNOW_MORE: { label: 'KNOW_MORE', Icon: null, size: 0 },
  SHARE_SHOP_LINK: { label: 'SHARE_SHOP_LINK', Icon: SendIcon, size: 24 },
  SHARE_SWC: { label: 'SHARE_WITH_CUSTOMERS', Icon: SendIcon, size: 24 },
  SHARE_SWC_CUSTOM_CARD: { label: 'MODIFY_AND_SHARE', Icon: EditIcon, size: 24 },
  SHARE_CATEGORY: { label: 'SHARE_NEW_CATEGORY', Icon: SendIcon, size: 24 },
  SHARE_FEEDS: { label: 'SHARE', Icon: ShareIcon, size: 20 },
  SHARE_SFO_OFFER: { label: 'SHARE_OFFER', Icon: SendIcon, size: 28 },
} as const satisfies Record<
  StoryType,
  { label: TextKey; Icon: ComponentType<SvgProps> | null; size: number }
>;

interface Props {
  story: Story;
  /** True while the picture to share is being fetched. */
  isBusy: boolean;
  onAction: () => void;
  onLike: () => void;
}

/** The button for the story's action, and LIKE for videos. For an unknown type of story it is empty. */
export function StoryActionBar({ story, isBusy, onAction, onLike }: Props) {
  const text = useText();
  const type = typeOf(story);
  if (!type) return <View style={styles.bar} />;

  const { label, Icon, size } = CONTROLS[type];
  const isCombo = type === 'SHARE_SFO_OFFER' && story.heading === COMBO_OFFER;
  const words = text(isCombo ? 'SHARE_NEW_COMBO_OFFER' : label);
  const isLiked = story.isLiked === true;
  return (
    <View style={styles.bar}>
      {isVideoStory(story) && (
        <OutlinedButton
          isLarge
          color="GREEN_DARK_1"
          label={text(isLiked ? 'LIKED' : 'LIKE')}
          icon={<LikeIcon isFilled={isLiked} color={COLORS.GREEN_DARK_1} />}
          disabled={isLiked}
          style={styles.control}
          onPress={onLike}
        />
      )}
      <Button
        label={type === 'SHARE_OFFER' ? words.toUpperCase() : words}
        Icon={Icon ?? undefined}
        iconSize={size}
        isBusy={isBusy}
        // Beside LIKE there is little room for this label.
        textStyles={type === 'VIDEO' ? { size: 'SM' } : undefined}
        style={styles.control}
        onPress={onAction}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    gap: SPACERS[4],
    minHeight: 72,
    paddingVertical: SPACERS[3],
    paddingHorizontal: SPACERS[4],
    backgroundColor: COLORS.WHITE,
  },
  control: { flex: 1 },
});
