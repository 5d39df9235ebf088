import {useSyncExternalStore} from 'react';
import {useLodex} from '@src/hooks/useLodex';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import type {ThemeName} from '@src/styles';

const DARK = '(prefers-color-scheme: dark)';
const LIGHT = '(prefers-color-scheme: light)';

function subscribe(onChange: () => void) {
    const queries = [window.matchMedia(DARK), window.matchMedia(LIGHT)];
    queries.forEach((query) => query.addEventListener('change', onChange));
    return () => queries.forEach((query) => query.removeEventListener('change', onChange));
}

function getSystemTheme(): ThemeName {
    return window.matchMedia(LIGHT).matches && !window.matchMedia(DARK).matches ? CONST.THEME.LIGHT : CONST.THEME.FALLBACK;
}

/** The theme that the user chose, or that of the operating system. */
export function useThemePreference(): ThemeName {
    const [storedTheme = CONST.THEME.DEFAULT, {status}] = useLodex(LODEXKEYS.PREFERRED_THEME);
    const systemTheme = useSyncExternalStore(subscribe, getSystemTheme);
    // Until the store is open the page stays as it began, or a dark one would flash.
    const preferredTheme = (status === 'loading' && localStorage.getItem('lastTheme')) || storedTheme;
    if (preferredTheme === CONST.THEME.SYSTEM) {
        return systemTheme;
    }
    return preferredTheme === CONST.THEME.LIGHT ? CONST.THEME.LIGHT : CONST.THEME.DARK;
}
