import { COLORS, type ColorName } from '@/ui/theme';

/** The theme's colour of this name, or `usual` when the server sends none or an unknown one. */
export function colorNamed(name: string | null | undefined, usual: ColorName): ColorName {
  return name && Object.hasOwn(COLORS, name) ? (name as ColorName) : usual;
}
