import CONST from '@src/constants/CONST';

const {DARK, LIGHT, SYSTEM} = CONST.THEME;

/** The themes that can be chosen, in the order in which they are offered. */
export const THEMES = [DARK, LIGHT, SYSTEM] as const;
