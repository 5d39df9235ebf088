/*
 * Holds one flag that anything inside can set through the context, and draws a loading indicator
 * after the children while it is true.
 */
import {useState} from 'react';
import type {ReactNode} from 'react';
import {FullScreenLoaderContext} from '@src/hooks/layout/useFullScreenLoader';
import {FullScreenLoadingIndicator} from '@src/components/feedback/FullScreenLoadingIndicator';

/** Covers everything while something runs that nobody may interfere with. */
export function FullScreenLoaderContextProvider({children}: {children: ReactNode}) {
    // A flag and not a count: the last call decides, whoever made it.
    const [isLoaderVisible, setIsLoaderVisible] = useState(false);
    return (
        <FullScreenLoaderContext value={{isLoaderVisible, setIsLoaderVisible}}>
            {children}
            {isLoaderVisible && <FullScreenLoadingIndicator />}
        </FullScreenLoaderContext>
    );
}
