/*
 * Provides the context for themed illustrations and the hook that reads it, so that callers get a
 * value that is never null.
 */
import {createContext, use} from 'react';
import type {ThemedIllustrations} from '@src/assets/illustrations/themed';
import {aroundScreens} from '@src/libs/Navigation/aroundScreens';

export const ThemeIllustrationsContext = aroundScreens(createContext<ThemedIllustrations | null>(null));

/** The illustrations that change with the theme. */
export function useThemeIllustrations() {
    const illustrations = use(ThemeIllustrationsContext);
    // Null is the context's default, so it means that no provider stands above the caller.
    if (!illustrations) {
        throw new Error(
            'ThemeIllustrationsContext was null! Are you sure that you wrapped the component under a <ThemeIllustrationsProvider>?',
        );
    }
    return illustrations;
}
