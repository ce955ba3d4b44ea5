import { View } from 'react-native';
import type * as phone from './tabPages';

export const TabPages: typeof phone.TabPages = (space) => <View {...space} />;

export const TabPage: typeof phone.TabPage = ({ isInFront, ...page }) => (
  <View aria-hidden={!isInFront} {...page} />
);
