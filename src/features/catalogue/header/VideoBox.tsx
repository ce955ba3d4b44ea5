import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { PlayCircleIcon } from '@/ui/drawings/PlayCircleIcon';
import { Touchable } from '@/ui/Touchable';
import { useText } from '@/ui/useText';

interface Props {
  /** The title of the video. */
  heading: string;
  /** The thumbnail, 110 wide and 60 high. The play icon covers its middle. */
  children: ReactNode;
  onPress: () => void;
}

/** A thumbnail beside a title that opens the help video. */
export function VideoBox({ heading, children, onPress }: Props) {
  const text = useText();
  return (
    <Touchable
      aria-label={`${text('HELP_VIDEO')}: ${heading}`}
      isPicture
      style={styles.box}
      onPress={onPress}
    >
      {children}
      <View style={styles.mark}>
        <PlayCircleIcon width={32} height={32} />
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  box: { width: 110, height: 60, borderRadius: 8, overflow: 'hidden' },
  mark: { position: 'absolute', top: 14, left: 39 },
});
