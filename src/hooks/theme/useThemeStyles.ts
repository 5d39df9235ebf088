import {use} from 'react';
import {ThemeStylesContext} from './ThemeContext';

function useStylesContext() {
    const context = use(ThemeStylesContext);
    if (!context) {
        throw new Error('ThemeStylesContext was null! Are you sure that you wrapped the component under a <ThemeStylesProvider>?');
    }
    return context;
}

/** The named style entries in the colours of the theme in force. */
export function useThemeStyles() {
    return useStylesContext().styles;
}

/** Styles that depend on values known only while drawing. */
export function useStyleUtils() {
    return useStylesContext().StyleUtils;
}
