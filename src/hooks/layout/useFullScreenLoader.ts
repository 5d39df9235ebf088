/*
 * Shares one flag and its setter through a context; without a provider the loader counts as hidden
 * and setting it does nothing.
 */
import {createContext, use} from 'react';

interface FullScreenLoaderContextValue {
    isLoaderVisible: boolean;
    setIsLoaderVisible: (isVisible: boolean) => void;
}

export const FullScreenLoaderContext = createContext<FullScreenLoaderContextValue>({isLoaderVisible: false, setIsLoaderVisible: () => {}});

/** Covers the whole client while something runs. */
export function useFullScreenLoader() {
    return use(FullScreenLoaderContext);
}
