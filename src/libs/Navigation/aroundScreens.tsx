import {use} from 'react';
import type {ComponentType, Context, ReactNode} from 'react';

type Relay = ComponentType<{children: ReactNode}>;

const relays: Relay[] = [];

/** Gives what a context holds around a screen to everything inside the screen. */
export const getRelays = (): readonly Relay[] => relays;

/**
 * React tells the readers of a context about a change only while it draws them, so a covered screen would never hear of it. `Freeze` hands
 * on what has changed meanwhile in each context that is made like this:
 *
 *     export const ThemeContext = aroundScreens(createContext<ThemeColors | null>(null));
 *
 * That is one whose provider stands around the screens, and whose value says what they look like.
 */
export function aroundScreens<Value>(context: Context<Value>): Context<Value> {
    const Around = context;
    relays.push(function ContextRelay({children}) {
        return <Around value={use(Around)}>{children}</Around>;
    });
    return context;
}
