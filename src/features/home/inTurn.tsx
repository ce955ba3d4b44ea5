import { type ReactNode, startTransition, useEffect, useState } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { whenIdle } from '@/platform/whenIdle';

/** The height of a typical block. */
const PLACE_HEIGHT = 240;

/** Draws the blocks below the screen's edge one after another, whenever the phone is idle. */
export function drawingTurns() {
  const waiting: (() => void)[] = [];
  /** Whether a block is being drawn or waits for an idle moment. */
  let isTaken = false;

  function callNext() {
    if (isTaken || waiting.length === 0) return;
    isTaken = true;
    whenIdle(() => {
      const draw = waiting.shift();
      if (draw) startTransition(draw);
      else isTaken = false;
    });
  }

  return {
    /**
     * Adds a block to the queue. The returned function ends its turn, after it was drawn or removed, and
     * starts the next.
     */
    wait(draw: () => void) {
      waiting.push(draw);
      callNext();
      return () => {
        const place = waiting.indexOf(draw);
        if (place >= 0) waiting.splice(place, 1);
        isTaken = false;
        callNext();
      };
    },
    /** Draws the next block at once, for a retailer who scrolls towards it. */
    hurry: () => waiting.shift()?.(),
  };
}

export type DrawingTurns = ReturnType<typeof drawingTurns>;

/**
 * Leaves an empty space until the content is drawn, so that a retailer who scrolls fast doesn't reach the end
 * of the page too early.
 */
export function InTurn({ turns, children }: { turns: DrawingTurns; children: ReactNode }) {
  // Browsers report an idle moment so late that the last blocks would come a second later.
  const [isDrawn, setIsDrawn] = useState(Platform.OS === 'web');
  useEffect(() => {
    if (!isDrawn) return turns.wait(() => setIsDrawn(true));
  }, [isDrawn, turns]);
  return isDrawn ? children : <View style={styles.place} />;
}

const styles = StyleSheet.create({ place: { height: PLACE_HEIGHT } });
