import { type ReactElement, useRef, useState } from 'react';
import { View } from 'react-native';
import { errorToast } from '@/core/helpers/errorToast';
import type { Watch } from '@/core/hooks/useCardShare';
import { useCardShare } from '@/core/hooks/useCardShare';
import { useOneAtATime } from '@/core/hooks/useOneAtATime';
import { Button } from '@/ui/Button';
import { ShareIcon } from '@/ui/drawings/ShareIcon';
import { CardBox } from './CardBox';

interface Props {
  /** The address of the remote picture on the card, where it has one. */
  picture?: string;
  /** Draws the card. The remote picture gets `{...watch(address)}`. */
  draw: (watch: Watch) => ReactElement;
  shareLabel: string;
  /** Hears of every press. */
  onPress: () => void;
  /** Gets the card as a picture that can be shared. */
  onCaptured: (picture: string) => void;
}

/** A card as customers will see it, with the button that shares it. */
export function CardToShare({ picture, draw, shareLabel, onPress, onCaptured }: Props) {
  const { ref, watch, capture } = useCardShare([picture]);
  const { running, runAlone } = useOneAtATime<'capture'>();
  const hasPicture = useRef(!picture);
  const [attempt, setAttempt] = useState(0);

  const watchClosely: Watch = (address) => {
    const { onLoad, onError } = watch(address);
    return {
      onLoad: () => {
        hasPicture.current = true;
        onLoad();
      },
      onError,
    };
  };

  async function share() {
    const captured = await capture();
    // The retailer has left the page.
    if (!ref.current) return;
    if (captured && hasPicture.current) {
      onCaptured(captured);
      return;
    }
    errorToast();
    // Nobody sends an empty card: its picture gets another try.
    if (!hasPicture.current) setAttempt(attempt + 1);
  }

  return (
    <CardBox
      card={
        <View key={attempt} ref={ref} collapsable={false}>
          {draw(watchClosely)}
        </View>
      }
      buttons={
        <Button
          label={shareLabel}
          Icon={ShareIcon}
          isBusy={running !== null}
          onPress={() => {
            onPress();
            void runAlone('capture', share);
          }}
        />
      }
    />
  );
}
