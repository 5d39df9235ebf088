import {createContext} from 'react';

/** True where the page shows the receipt beside the values, so that they don't show it again. */
export const IsReceiptBesideContext = createContext(false);
