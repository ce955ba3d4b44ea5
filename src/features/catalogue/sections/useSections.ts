import { useEffect, useRef, useState } from 'react';
import type { LayoutChangeEvent, NativeScrollEvent, NativeSyntheticEvent, ScrollView } from 'react-native';
import type { CategoryId } from '@/core/api/types/catalogue';
import { type Section, type SectionEntry, sectionAt, sectionEntries } from './sectionEntries';

const LABELS_HIDE_AFTER = 3;
/** What the labels of the strip take at most. A list that is not longer by that much would spring back without them. */
const LABELS_HEIGHT = 90;
const SCROLL_EVENT_MS = 10;

const AT_THE_TOP = { keyOnView: 0, showSection: false, showCategoryLabel: true };

/**
 * The sections of a category in a scroll view: where each stands, which is in view, and whether the strip above
 * has room for its labels. Spread `list` on the scroll view, which needs the category as its `key`, and `pill` on
 * `BrowseProductsButton`; each section reports through `onLayout={measure(id)}`. The list scrolls to the
 * sub-category `sectionName` once it is laid out.
 */
export function useSections(category: CategoryId | null | undefined, shown: Section[], sectionName?: string) {
  const ref = useRef<ScrollView>(null);
  const [heights, setHeights] = useState<Partial<Record<string, number>>>({});
  const [view, setView] = useState({ ...AT_THE_TOP, category });
  if (view.category !== category) setView({ ...AT_THE_TOP, category });

  const sections = sectionEntries(shown, heights, view.keyOnView);
  const isLaidOut = sections.length === shown.length;
  const askedY = isLaidOut ? sections.find(({ routeKey }) => routeKey === sectionName)?.y : undefined;
  const scrolledTo = useRef<string>(undefined);
  useEffect(() => {
    if (askedY === undefined || scrolledTo.current === sectionName) return;
    scrolledTo.current = sectionName;
    ref.current?.scrollTo({ y: askedY });
  }, [askedY, sectionName]);

  function measure(routeKey: CategoryId) {
    return ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
      // In a browser, a page that another one covers has no size.
      if (layout.height > 0) setHeights((known) => ({ ...known, [routeKey]: layout.height }));
    };
  }

  function onScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    const { contentOffset, contentSize, layoutMeasurement } = nativeEvent;
    const isShort = view.showCategoryLabel && contentSize.height - layoutMeasurement.height < LABELS_HEIGHT;
    const showCategoryLabel = isShort || contentOffset.y <= LABELS_HIDE_AFTER;
    const keyOnView = sectionAt(sections, contentOffset.y)?.key ?? 0;
    if (showCategoryLabel === view.showCategoryLabel && keyOnView === view.keyOnView) return;
    setView((last) => ({ ...last, showCategoryLabel, keyOnView }));
  }

  return {
    showCategoryLabel: view.showCategoryLabel,
    measure,
    list: { ref, onScroll, scrollEventThrottle: SCROLL_EVENT_MS },
    pill: {
      sections,
      showSection: view.showSection,
      toggleSubCategorySection: () => setView((last) => ({ ...last, showSection: !view.showSection })),
      onSelectCategory: ({ y }: SectionEntry) => ref.current?.scrollTo({ y }),
    },
  };
}

export type Sections = ReturnType<typeof useSections>;
