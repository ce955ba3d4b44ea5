/*
 * An empty table, checked against `ScreenTable`, that adds no screens.
 */
import type { ScreenTable } from '@/core/navigation/screens';

export const offerScreens = {} satisfies ScreenTable;
