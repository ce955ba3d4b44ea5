import type { ReactNode } from 'react';
import { useCardCapture } from '@/core/hooks/useCardCapture';
import { Button } from '@/ui/Button';
import { ShareIcon } from '@/ui/drawings/ShareIcon';
import { CapturableCard } from '@/ui/share/CapturableCard';
import { useShareIntent } from '@/ui/share/useShareIntent';
import { CardBox } from './CardBox';

interface Props {
  /** The card. */
  children: ReactNode;
  shareLabel: string;
  /** Hears of every press. */
  onPress: () => void;
  /** Gets the card as a picture that can be shared. */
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
