import {createContext} from 'react';

/** The chat whose row is marked as the open one. Rows read it by themselves, so that opening a chat draws two rows and not the list. */
export const CurrentRowContext = createContext<string | undefined>(undefined);
