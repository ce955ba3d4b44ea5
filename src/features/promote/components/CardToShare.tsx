import type { ReactNode } from 'react';
import { useCardCapture } from '@/core/hooks/useCardCapture';
import { Button } from '@/ui/Button';
import { ShareIcon } from '@/ui/drawings/ShareIcon';
import { CapturableCard } from '@/ui/share/CapturableCard';
import { useShareIntent } from '@/ui/share/useShareIntent';
import { CardBox } from './CardBox';

interface Props {
  children: ReactNode;
  shareLabel: string;
  /** Called at once, before the card is drawn as a picture. */
  onPress: () => void;
  /** Called with the address of the card's picture. */
  onCaptured: (picture: string) => void;
}

/** A card as customers will see it, with the button that shares it. */
export function CardToShare({ children, shareLabel, onPress, onCaptured }: Props) {
  const { card, capture, isCapturing } = useCardCapture();
  const begin = useShareIntent();

  function share() {
    onPress();
    const isStillWanted = begin();
    capture((picture) => isStillWanted() && onCaptured(picture));
  }

  return (
    <CardBox
      card={<CapturableCard card={card}>{children}</CapturableCard>}
      buttons={<Button label={shareLabel} Icon={ShareIcon} isBusy={isCapturing} onPress={share} />}
    />
  );
}
