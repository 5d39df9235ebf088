import {createContext} from 'react';

export interface MenuItemGroupContextValue {
    isExecuting: boolean;
    /** Wraps an action so that it runs once at a time. */
    singleExecution: <Arguments extends unknown[]>(action?: (...parameters: Arguments) => unknown) => (...parameters: Arguments) => void;
    /** Wraps a navigation; the wrapped call settles when the screen has lost the focus. */
    waitForNavigate: (navigate: () => void) => () => Promise<void>;
}

/** Lets the rows of a group share one guard against double presses. */
export const MenuItemGroupContext = createContext<MenuItemGroupContextValue | null>(null);
