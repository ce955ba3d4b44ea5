import type { Insides, Members } from './insides';

interface Movement {
  toValue?: number;
  /** One for each frame. */
  frames?: number[];
  iterations?: number;
}

type Ended = (result: { finished: boolean; value?: number }) => void;

const FRAME_MS = 1000 / 60;
/** Springs tell no length. */
const SPRING_MS = 400;

/** The values that move without the app's own code. Nobody sees them on their way: they arrive in time. */
export function animations({ clock, enter }: Insides): Members {
  const running = new Map<number, () => void>();
  const none = () => {};
  return {
    startOperationBatch: none,
    finishOperationBatch: none,
    queueAndExecuteBatchedOperations: none,
    createAnimatedNode: none,
    getValue: (_node: number, answer: (value: number) => void) => answer(0),
    startListeningToAnimatedNodeValue: none,
    stopListeningToAnimatedNodeValue: none,
    connectAnimatedNodes: none,
    disconnectAnimatedNodes: none,
    setAnimatedNodeValue: none,
    connectAnimatedNodeToView: none,
    disconnectAnimatedNodeFromView: none,
    restoreDefaultValues: none,
    dropAnimatedNode: none,
    addAnimatedEventToView: none,
    removeAnimatedEventFromView: none,
    startAnimatingNode(id: number, _node: number, { toValue, frames, iterations }: Movement, ended: Ended) {
      // It goes round until it is stopped.
      const isEndless = iterations === -1;
      const end = (finished: boolean) => {
        running.delete(id);
        enter(() => ended({ finished, value: toValue }));
      };
      const ms = frames ? frames.length * FRAME_MS * (iterations ?? 1) : SPRING_MS;
      const timer = isEndless ? 0 : clock.start(() => end(true), ms);
      running.set(id, () => {
        clock.stop(timer);
        end(false);
      });
    },
    stopAnimation: (id: number) => running.get(id)?.(),
  };
}
