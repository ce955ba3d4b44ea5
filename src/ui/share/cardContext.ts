import { createContext } from 'react';
import type { DrawnCard } from '@/core/hooks/useCardCapture';

/** The card around a picture. Its capture waits for the pictures. */
export const CardContext = createContext<DrawnCard | null>(null);
