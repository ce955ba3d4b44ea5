import { createContext, type ReactNode, startTransition, useContext, useEffect, useState } from 'react';
import { Platform, StyleSheet, useWindowDimensions, View, type ViewStyle } from 'react-native';
import { whenIdle } from '@/platform/whenIdle';
import { SPACERS } from './theme';

/** The height of a typical block. */
const PLACE_HEIGHT = 240;
/** The width of a card in the rows of the home, and the space beside it. */
const CARD_WIDTH = 296;
const GAP = SPACERS[4];
/** By then the servers have usually sent what the next blocks show. */
const ROW_DELAY_MS = 500;

/** Each turn also costs a pass over the whole page. With more blocks at once, a press would wait too long. */
const BLOCKS_AT_ONCE = 3;

type Draw = () => void;

/**
 * Draws what is out of sight on a page piece by piece, whenever the phone is idle: first the blocks below the
 * screen's edge, then the rest of the rows that scroll sideways.
 */
export function drawingTurns() {
  const blocks: Draw[] = [];
  const rows: Draw[] = [];
  /** The pieces of the running turn that aren't drawn yet. */
  let current: Draw[] = [];
  /** Whether a turn is running or waits for an idle moment. */
  let isTaken = false;

  function callNext() {
    if (isTaken || blocks.length + rows.length === 0) return;
    isTaken = true;
    whenIdle(() => {
      const turn = blocks.length > 0 ? blocks.splice(0, BLOCKS_AT_ONCE) : rows.splice(0, 1);
      current = turn;
      isTaken = turn.length > 0;
      startTransition(() => {
        for (const draw of turn) draw();
      });
    });
  }

  /** Adds a piece to its queue. The returned function is called when it was drawn or removed. */
  function wait(queue: Draw[], draw: Draw) {
    queue.push(draw);
    callNext();
    return () => {
      const place = queue.indexOf(draw);
      if (place >= 0) queue.splice(place, 1);
      if (!current.includes(draw)) return;
      current = current.filter((other) => other !== draw);
      if (current.length > 0) return;
      isTaken = false;
      callNext();
    };
  }

  return {
    waitForBlock: (draw: Draw) => wait(blocks, draw),
    waitForRow(draw: Draw) {
      let leave: (() => void) | undefined;
      const delay = setTimeout(() => {
        leave = wait(rows, draw);
      }, ROW_DELAY_MS);
      return () => {
        clearTimeout(delay);
        leave?.();
      };
    },
    /** Draws the next block at once, for a retailer who scrolls towards it. */
    hurry: () => blocks.shift()?.(),
  };
}

/** The queue of the page. Without one, everything is drawn at once. */
export const DrawingTurns = createContext<ReturnType<typeof drawingTurns> | null>(null);

// Browsers report an idle moment so late that the last blocks would come a second later.
const hasTurns = Platform.OS !== 'web';

/**
 * Leaves an empty space until the content is drawn, so that a retailer who scrolls fast doesn't reach the end
 * of the page too early.
 */
export function InTurn({ children }: { children: ReactNode }) {
  const turns = useContext(DrawingTurns);
  const [isDrawn, setIsDrawn] = useState(!hasTurns || !turns);
  useEffect(() => {
    if (!isDrawn) return turns?.waitForBlock(() => setIsDrawn(true));
  }, [isDrawn, turns]);
  return isDrawn ? children : <View style={styles.place} />;
}

/**
 * The cards of a row that scrolls sideways: first those in sight, later all. A touch brings them at once, and until
 * then the row has its full width.
 */
export function useRowInTurn<Card>(cards: Card[]) {
  const turns = useContext(DrawingTurns);
  const [isWhole, setIsWhole] = useState(!hasTurns || !turns);
  const cardsInSight = Math.ceil(useWindowDimensions().width / (CARD_WIDTH + GAP));
  const isWaiting = !isWhole && cards.length > cardsInSight;
  useEffect(() => {
    if (isWaiting) return turns?.waitForRow(() => setIsWhole(true));
  }, [isWaiting, turns]);

  const fullWidth: ViewStyle | false = isWaiting && { minWidth: cards.length * (CARD_WIDTH + GAP) + GAP };
  return {
    data: isWaiting ? cards.slice(0, cardsInSight) : cards,
    onTouchStart: isWaiting ? () => setIsWhole(true) : undefined,
    fullWidth,
    isWhole: !isWaiting,
  };
}

const styles = StyleSheet.create({ place: { height: PLACE_HEIGHT } });
