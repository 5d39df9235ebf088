import {use} from 'react';
import {ThemeContext} from './ThemeContext';

/** The colours of the theme in force. */
export function useTheme() {
    const theme = use(ThemeContext);
    if (!theme) {
        throw new Error('ThemeContext was null! Are you sure that you wrapped the component under a <ThemeProvider>?');
    }
    return theme;
}
