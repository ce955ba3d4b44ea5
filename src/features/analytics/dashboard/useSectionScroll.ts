import { useEffect, useRef, useState } from 'react';
import type { ScrollView, ScrollViewProps } from 'react-native';
import { useRouteParams } from '@/core/navigation/routes';

/** Scroll positions are rounded to whole pixels, so one may end just above a section's top. */
const SLACK = 1;

/** The top of each section, summed up from the heights: in a browser `onLayout` isn't called when a view only moves. */
function topsOf(sections: { routeKey: string }[], heights: Record<string, number>): number[] {
  const tops = [0];
  for (const { routeKey } of sections) tops.push((tops.at(-1) ?? 0) + (heights[routeKey] ?? 0));
  return tops;
}

/** Tracks the sections' positions, and scrolls to the section in the route's parameters. */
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

  // Cards that load later move the section, so scroll to it again until the retailer scrolls.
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
    /** The section that is at the top of the view now. */
    onView: () => sections.filter((_, index) => (tops[index] ?? 0) <= offset.current + SLACK).at(-1),
    scrollTo({ routeKey }: Section) {
      hasMoved.current = true;
      scrollView.current?.scrollTo({ y: topOf(routeKey), animated: true });
    },
  };
}
