import { createContext } from 'react';
import type { DrawnCard } from '@/core/hooks/useCardCapture';

/** The card that is to be captured, for the pictures on it. */
export const CardContext = createContext<DrawnCard | null>(null);
