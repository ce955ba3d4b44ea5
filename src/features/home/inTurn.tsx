import { type ReactNode, startTransition, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { whenIdle } from '@/platform/whenIdle';

/** About as high as most blocks. */
const PLACE_HEIGHT = 240;

/** Blocks that are out of sight are drawn one after the other, each once the phone has time for it. */
export function drawingTurns() {
  const waiting: (() => void)[] = [];
  /** A block is being drawn, or waits for an idle moment. */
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
    /** Returns what ends the turn, for a block that is drawn or has gone: the next one follows. */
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
    /** The retailer scrolls towards the next block, which is drawn at once. */
    hurry: () => waiting.shift()?.(),
  };
}

export type DrawingTurns = ReturnType<typeof drawingTurns>;

/** Keeps the place of its content until that has its turn, so that a quick finger never meets a false end of the page. */
export function InTurn({ turns, children }: { turns: DrawingTurns; children: ReactNode }) {
  const [isDrawn, setIsDrawn] = useState(false);
  useEffect(() => {
    if (!isDrawn) return turns.wait(() => setIsDrawn(true));
  }, [isDrawn, turns]);
  return isDrawn ? children : <View style={styles.place} />;
}

const styles = StyleSheet.create({ place: { height: PLACE_HEIGHT } });
