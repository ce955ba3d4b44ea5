import { COLORS, type ColorName } from '@/ui/theme';

/** The colour of the theme that the marketplace names for a part of a card, or the usual one. */
export function colorNamed(name: string | null | undefined, usual: ColorName): ColorName {
  return name && Object.hasOwn(COLORS, name) ? (name as ColorName) : usual;
}
