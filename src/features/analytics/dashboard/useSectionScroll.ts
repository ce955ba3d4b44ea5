import { useEffect, useRef, useState } from 'react';
import type { ScrollView, ScrollViewProps } from 'react-native';
import { useRouteParams } from '@/core/navigation/routes';

/** A scroll view comes to rest on whole pixels, which may be just short of a section's top. */
const SLACK = 1;

/** Where each section begins. From their heights, since a browser tells no view that it has moved. */
function topsOf(sections: { routeKey: string }[], heights: Record<string, number>): number[] {
  const tops = [0];
  for (const { routeKey } of sections) tops.push((tops.at(-1) ?? 0) + (heights[routeKey] ?? 0));
  return tops;
}

/** Knows where the drawn sections stand in their scroll view, and leads to the one that the route asks for. */
export function useSectionScroll<Section extends { routeKey: string }>(sections: Section[]) {
  const { sectionName } = useRouteParams<'Analytics'>();
  const scrollView = useRef<ScrollView>(null);
  const offset = useRef(0);
  const hasMoved = useRef(false);
  const [heights, setHeights] = useState<Record<string, number>>({});
  const [isDragging, setIsDragging] = useState(false);

  const tops = topsOf(sections, heights);
  const topOf = (key?: string) => tops[sections.findIndex(({ routeKey }) => routeKey === key)];
  const askedTop = topOf(sectionName);
  const end = tops.at(-1);

  // Until the retailer takes over: cards that come later move the asked one, or make the room to reach it.
  useEffect(() => {
    if (askedTop !== undefined && end && !hasMoved.current)
      scrollView.current?.scrollTo({ y: askedTop, animated: true });
  }, [askedTop, end]);

  const endDrag = () => setIsDragging(false);
  const follow: ScrollViewProps = {
    scrollEventThrottle: 20,
    onScroll: ({ nativeEvent }) => {
      offset.current = nativeEvent.contentOffset.y;
    },
    onScrollBeginDrag: () => {
      hasMoved.current = true;
      setIsDragging(true);
    },
    onScrollEndDrag: endDrag,
  };

  return {
    scrollView,
    follow,
    isDragging,
    endDrag,
    measure: (routeKey: string, height: number) => setHeights((known) => ({ ...known, [routeKey]: height })),
    /** The section at the top of the view right now. */
    onView: () => sections.filter((_, index) => (tops[index] ?? 0) <= offset.current + SLACK).at(-1),
    scrollTo({ routeKey }: Section) {
      hasMoved.current = true;
      scrollView.current?.scrollTo({ y: topOf(routeKey), animated: true });
    },
  };
}
