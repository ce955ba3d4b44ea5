import { createContext } from 'react';

/** True while a dialog of the app itself lies over every page. The coach marks come after it. */
export const CoachMarksHeld = createContext(false);
