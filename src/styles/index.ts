/*
 * Joins the groups of style entries into one flat record for a theme and passes on the helpers,
 * types and tokens that go with them. Groups without colours are spread as they stand, while each
 * create function runs again on every call. Two calls with the same theme therefore give two
 * distinct records.
 */
import {dynamicStyles} from './dynamic';
import {createAvatarStyles} from './entries/avatars';
import {createBarStyles} from './entries/bars';
import {createButtonStyles} from './entries/buttons';
import {createControlStyles} from './entries/controls';
import {createFeedbackStyles} from './entries/feedback';
import {createInputStyles} from './entries/inputs';
import {createMediaStyles} from './entries/media';
import {createModalStyles} from './entries/modals';
import {createMoneyStyles} from './entries/money';
import {createRowStyles} from './entries/rows';
import {createTextStyles} from './entries/text';
import {layout} from './layout';
import {positioning} from './positioning';
import {sizing} from './sizing';
import {spacing} from './spacing';
import type {ThemeColors} from './themes';

/** Every named style entry, in the colours of one theme. */
export function createStyles(theme: ThemeColors) {
    // When two groups share a name, the group further down replaces the whole entry; the two are
    // not merged. TypeScript accepts such a clash between spreads, so check a new name against the
    // other groups.
    return {
        ...spacing,
        ...positioning,
        ...sizing,
        ...layout,
        ...dynamicStyles,
        ...createTextStyles(theme),
        ...createButtonStyles(theme),
        ...createInputStyles(theme),
        ...createControlStyles(theme),
        ...createRowStyles(theme),
        ...createBarStyles(theme),
        ...createAvatarStyles(theme),
        ...createFeedbackStyles(theme),
        ...createModalStyles(theme),
        ...createMoneyStyles(theme),
        ...createMediaStyles(theme),
    };
}

/**
 * Follows from the return value, so a new entry needs no listing here.
 */
export type ThemeStyles = ReturnType<typeof createStyles>;

export {colors} from './colors';
export {flattenStyle, toCSS} from './flattenStyle';
export type {Style, StyleProp} from './flattenStyle';
export {FontUtils} from './FontUtils';
export type {FontFamilyKey} from './FontUtils';
export {motion} from './motion';
export {themes} from './themes';
export type {ThemeColors, ThemeName} from './themes';
export {variables} from './variables';
