/*
 * Supplies theme colours in one of two ways. Without a fixed theme, the user's preference passes
 * through a debounce, and the settled theme goes to the context, the root element and the autofill
 * style. With a fixed theme, only a wrapper around the children carries the variables, so the page
 * keeps its own.
 */
import '@src/styles/page.css';
import {useEffect, useLayoutEffect} from 'react';
import type {ReactNode} from 'react';
import {ThemeContext} from '@src/hooks/theme/ThemeContext';
import {useDebouncedState} from '@src/hooks/timing/useDebouncedState';
import {useThemePreference} from '@src/hooks/theme/useThemePreference';
import {themes} from '@src/styles';
import type {ThemeColors, ThemeName} from '@src/styles';
import {updateAutofillStyle} from '@src/styles/autofillStyle';
import {getThemeVariables} from '@src/styles/themes';

interface ThemeProviderProps {
    children: ReactNode;
    /** Keeps everything below in one theme, whatever the user prefers. */
    theme?: ThemeName;
}

function usePageTheme(theme: ThemeColors) {
    // A layout effect runs before the browser paints, so the page's variables change together with
    // the components. Nothing is undone on cleanup: the next theme overwrites the values.
    useLayoutEffect(() => {
        const page = document.documentElement;
        page.dataset.theme = theme.colorScheme;
        page.style.colorScheme = theme.colorScheme;
        for (const [name, value] of Object.entries(getThemeVariables(theme))) {
            page.style.setProperty(name, value);
        }
        updateAutofillStyle(theme.text);
    }, [theme]);
}

function PreferredThemeProvider({children}: {children: ReactNode}) {
    const preference = useThemePreference();
    // The preference is also the starting state, so the first theme shows without a wait and only
    // later changes have to settle.
    const [, settled, setRequested] = useDebouncedState<ThemeName>(preference);
    useEffect(() => setRequested(preference), [preference]);
    const theme = themes[settled];
    usePageTheme(theme);
    return <ThemeContext value={theme}>{children}</ThemeContext>;
}

/** Hands the colours of the theme in force to everything below. */
export function ThemeProvider({children, theme}: ThemeProviderProps) {
    if (!theme) {
        return <PreferredThemeProvider>{children}</PreferredThemeProvider>;
    }
    // The wrapper has display "contents", so it passes its variables down without adding a box to
    // the layout.
    const colors = themes[theme];
    return (
        <ThemeContext value={colors}>
            <div data-theme={theme} style={{display: 'contents', colorScheme: theme, ...getThemeVariables(colors)}}>
                {children}
            </div>
        </ThemeContext>
    );
}
