/*
 * Gathers the style helpers of the sibling modules into one flat object for a given theme. Plain
 * functions go in as they are, while the create functions are called first, so that their helpers
 * keep the theme, and in two cases the ready styles, in a closure. As all names land in one
 * object, a later spread replaces an equal name before it.
 */
import type {ThemeStyles} from '..';
import type {ThemeColors} from '../themes';
import {createButtonUtils, getButtonStyleWithIcon, getIconWidthAndHeightStyle} from './buttons';
import {createColorUtils} from './colors';
import {
    getAmountFontSizeAndLineHeight,
    getEmojiPickerListHeight,
    getModalPaddingStyles,
    getPlatformSafeAreaPadding,
    getSignInWordmarkWidthStyle,
    getZoomSizingStyle,
    plainUtils,
} from './layout';
import {createRecordUtils} from './records';
import {createTooltipUtils} from './tooltip';

/** Styles that depend on values known only while drawing. None keeps a state, so one set serves a whole theme. */
export function createStyleUtils(theme: ThemeColors, styles: ThemeStyles) {
    return {
        ...plainUtils,
        getAmountFontSizeAndLineHeight,
        getButtonStyleWithIcon,
        getEmojiPickerListHeight,
        getIconWidthAndHeightStyle,
        getModalPaddingStyles,
        getPlatformSafeAreaPadding,
        getSignInWordmarkWidthStyle,
        getZoomSizingStyle,
        ...createButtonUtils(theme),
        ...createColorUtils(theme),
        ...createRecordUtils(theme, styles),
        ...createTooltipUtils(theme, styles),
    };
}

/**
 * Derived from the returned object, so a helper added there appears in this type by itself.
 */
export type StyleUtilsType = ReturnType<typeof createStyleUtils>;
export type {AvatarSizeName} from './records';
