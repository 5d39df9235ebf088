import type {ReactNode} from 'react';
import {ThemeStylesContext} from '@src/hooks/theme/ThemeContext';
import {useTheme} from '@src/hooks/theme/useTheme';
import {createStyles} from '@src/styles';
import type {ThemeColors} from '@src/styles';
import {createStyleUtils} from '@src/styles/utils';

function createContextValue(theme: ThemeColors) {
    const styles = createStyles(theme);
    return {styles, StyleUtils: createStyleUtils(theme, styles)};
}

/** One set of styles for each theme, built when it is first shown. */
const built = new WeakMap<ThemeColors, ReturnType<typeof createContextValue>>();

function getContextValue(theme: ThemeColors) {
    const value = built.get(theme) ?? createContextValue(theme);
    built.set(theme, value);
    return value;
}

/** Hands the style entries and style utilities of the theme in force to everything below. */
export function ThemeStylesProvider({children}: {children: ReactNode}) {
    return <ThemeStylesContext value={getContextValue(useTheme())}>{children}</ThemeStylesContext>;
}
