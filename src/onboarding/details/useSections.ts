import { useEffect, useRef, useState } from 'react';
import type { ScrollView, View } from 'react-native';

const SPACE_ABOVE = 16;

/** The places of the form's fields, by name, to lead the retailer to one. */
export function useSections() {
  const scroller = useRef<ScrollView>(null);
  const content = useRef<View>(null);
  const [sections] = useState(() => new Map<string, View>());
  const [target, setTarget] = useState<{ field: string } | null>(null);

  // Once everything that changed with it, such as the lines of its errors, has its place.
  useEffect(() => {
    if (!target || !content.current) return;
    const show = (top: number) =>
      scroller.current?.scrollTo({ y: Math.max(0, top - SPACE_ABOVE), animated: true });
    const section = sections.get(target.field);
    if (section) section.measureLayout(content.current, (_left, top) => show(top));
    else show(0);
  }, [target, sections]);

  /** For the `ref` of the field's box. What isn't shown has no place. */
  const section = (field: string) => (box: View | null) => {
    if (box) sections.set(field, box);
    else sections.delete(field);
  };

  return { scroller, content, section, scrollTo: (field: string) => setTarget({ field }) };
}
