import {createContext, use, useState} from 'react';
import type {ReactNode} from 'react';

interface InitialURLContextValue {
    /** The address that the window was opened with. */
    initialURL: string | null;
    setInitialURL: (url: string | null) => void;
}

const InitialURLContext = createContext<InitialURLContextValue>({initialURL: null, setInitialURL: () => {}});

/** Remembers the address that the window was opened with: the navigation soon shows another one. */
export function InitialURLContextProvider({children}: {children: ReactNode}) {
    const [initialURL, setInitialURL] = useState<string | null>(() => window.location.href);
    return <InitialURLContext value={{initialURL, setInitialURL}}>{children}</InitialURLContext>;
}

export function useInitialURL() {
    return use(InitialURLContext);
}
