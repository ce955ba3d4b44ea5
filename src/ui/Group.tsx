import type { ComponentProps } from 'react';
import { View } from 'react-native';

interface Props extends Omit<ComponentProps<typeof View>, 'aria-label'> {
  name: string | null | undefined;
  role?: 'group' | 'region';
}

/** A part of a page that has a name for screen readers, such as the card of a product. */
export function Group({ name, role = 'group', ...view }: Props) {
  // Android's screen reader would say the name instead of the texts in the group, so there the group isn't important.
  return <View {...view} role={role} aria-label={name || undefined} importantForAccessibility="no" />;
}
