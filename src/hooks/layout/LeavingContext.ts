import {createContext} from 'react';

/** Whether the screen or pane around the reader is on its way out. What was chosen there shows on the page it was chosen for. */
export const LeavingContext = createContext(false);
