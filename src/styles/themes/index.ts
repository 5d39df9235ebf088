import {dark} from './dark';
import {light} from './light';
import type {ThemeColors, ThemeName} from './types';

export const themes: Record<ThemeName, ThemeColors> = {light, dark};

/** The theme's colours as custom properties, for the style sheet of the page. */
export function getThemeVariables(theme: ThemeColors) {
    const variables: Record<`--${string}`, string> = {};
    for (const [name, value] of Object.entries(theme)) {
        if (typeof value === 'string') {
            variables[`--${name}`] = value;
        }
    }
    for (const [name, shadow] of Object.entries(theme.elevation)) {
        variables[`--shadow-${name}`] = shadow;
    }
    return variables;
}

export type {ThemeColors, ThemeName};
