/*
 * Shares the splash screen's state and its setter through a context. The provider holds the state
 * and starts as visible; whoever calls the setter changes it for every reader below.
 */
import {createContext, use, useState} from 'react';
import type {ReactNode} from 'react';
import CONST from '@src/constants/CONST';
import type {ValueOf} from '@src/types/utils/ValueOf';

export type SplashScreenState = ValueOf<typeof CONST.BOOT_SPLASH_STATE>;

interface SplashScreenStateContextValue {
    splashScreenState: SplashScreenState;
    setSplashScreenState: (state: SplashScreenState) => void;
}

/**
 * Readers without a provider get these defaults: the splash counts as hidden, and setting it does
 * nothing, so they do not wait for a start that nobody reports.
 */
const SplashScreenStateContext = createContext<SplashScreenStateContextValue>({
    splashScreenState: CONST.BOOT_SPLASH_STATE.HIDDEN,
    setSplashScreenState: () => {},
});

/** Lets everybody know whether the client is still starting. */
export function SplashScreenStateContextProvider({children}: {children: ReactNode}) {
    const [splashScreenState, setSplashScreenState] = useState<SplashScreenState>(CONST.BOOT_SPLASH_STATE.VISIBLE);
    return <SplashScreenStateContext value={{splashScreenState, setSplashScreenState}}>{children}</SplashScreenStateContext>;
}

export function useSplashScreenStateContext() {
    return use(SplashScreenStateContext);
}
