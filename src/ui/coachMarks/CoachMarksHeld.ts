import { createContext } from 'react';

/** True while a dialog of the app itself covers every page. Coach marks wait until it is closed. */
export const CoachMarksHeld = createContext(false);
