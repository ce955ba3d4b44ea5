import type { ComponentProps } from 'react';
import { View } from 'react-native';

interface Props extends ComponentProps<typeof View> {
  role: 'alert' | 'status';
}

/** A message that screen readers say when it appears. For a single text, use an `AppText` with the role `alert`. */
export function Announcement(props: Props) {
  // Android announces nothing for a role, and a view without a look of its own would be collapsed into its parent.
  return <View {...props} aria-live="polite" collapsable={false} />;
}
