import { useEffect, useRef, useState } from 'react';
import type { ScrollView, View } from 'react-native';

const SPACE_ABOVE = 16;

/** The places of the form's fields, by name, to lead the retailer to one. */
export function useSections() {
  const scroller = useRef<ScrollView>(null);
  const content = useRef<View>(null);
  const sections = useRef(new Map<string, View>());
  const [target, setTarget] = useState<{ field: string } | null>(null);

  // Once everything that changed with it, such as the lines of its errors, has its place.
  useEffect(() => {
    if (!target || !content.current) return;
    const show = (top: number) =>
      scroller.current?.scrollTo({ y: Math.max(0, top - SPACE_ABOVE), animated: true });
    const section = sections.current.get(target.field);
    if (section) section.measureLayout(content.current, (_left, top) => show(top));
    else show(0);
  }, [target]);

  return {
    scrollTo: (field: string) => setTarget({ field }),
    /** For the `ref` of each field's box. What isn't shown has no place. */
    section: (field: string) => (box: View | null) => {
      if (box) sections.current.set(field, box);
      else sections.current.delete(field);
    },
    /** For the `ref` of the area that scrolls, and of what lies in it. */
    setScroller: (view: ScrollView | null) => {
      scroller.current = view;
    },
    setContent: (view: View | null) => {
      content.current = view;
    },
  };
}
