import type {FocusTrap} from 'focus-trap';

/** The active traps of the window, oldest first. Only the newest holds the focus; when it goes, the one below takes over. */
export const trapStack: FocusTrap[] = [];
