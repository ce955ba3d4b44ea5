import type { ScreenTable } from '@/core/navigation/screens';

export const promoteScreens = {} satisfies ScreenTable;
