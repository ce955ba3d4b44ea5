import type { ComponentType } from 'react';
import type { RouteName } from './routes';

/** The screens that a feature gives to the navigator, by route. */
export type ScreenTable = Partial<Record<RouteName, ComponentType>>;
