/*
 * Turns size flags and a button state into sizes, padding and colours. Both size functions test
 * the flags from extraSmall up to large and stop at the first that is set, so small wins when
 * small and large are both true. createButtonUtils holds on to one theme and picks its colours by
 * state.
 */
import CONST from '@src/constants/CONST';
import type {ThemeStyles} from '..';
import type {Style, StyleProp} from '../flattenStyle';
import type {ThemeColors} from '../themes';
import {variables} from '../variables';

export type ButtonState = (typeof CONST.BUTTON_STATES)[keyof typeof CONST.BUTTON_STATES];

export interface SizeFlags {
    extraSmall?: boolean;
    small?: boolean;
    medium?: boolean;
    large?: boolean;
}

/** Width and height of an icon by its size name; without one, the given width and height. */
export function getIconWidthAndHeightStyle(
    {extraSmall, small, medium, large}: SizeFlags,
    width: number | string,
    height: number | string,
    isButtonIcon = false,
): {width: number | string; height: number | string} {
    const square = (size: number) => ({width: size, height: size});
    // Inside a button each size name gives the next smaller icon: medium means iconSizeSmall there
    // and iconSizeNormal elsewhere.
    if (extraSmall) {
        return square(isButtonIcon ? variables.iconSizeXXSmall : variables.iconSizeExtraSmall);
    }
    if (small) {
        return square(isButtonIcon ? variables.iconSizeExtraSmall : variables.iconSizeSmall);
    }
    if (medium) {
        return square(isButtonIcon ? variables.iconSizeSmall : variables.iconSizeNormal);
    }
    if (large) {
        return square(isButtonIcon ? variables.iconSizeNormal : variables.iconSizeLarge);
    }
    return {width, height};
}

/** The size entry of a button, with less room on the side where its icon stands. */
export function getButtonStyleWithIcon(
    styles: ThemeStyles,
    {extraSmall, small, medium, large}: SizeFlags,
    hasIcon: boolean,
    hasText: boolean,
    shouldShowRightIcon: boolean,
): StyleProp {
    const withIcon = (size: Style, left: Style, right: Style): StyleProp => {
        // Equal flags mean icons on both sides or on neither, so the padding stays even.
        if (hasIcon === shouldShowRightIcon) {
            return size;
        }
        // The size entry comes first because later entries win. With text and a left icon the list
        // is size, left, false; a lone icon gets ph0, which clears both sides.
        return [size, hasText ? hasIcon && left : styles.ph0, hasText && !hasIcon && right];
    };
    if (extraSmall) {
        return withIcon(styles.buttonExtraSmall, styles.pl2, styles.pr2);
    }
    if (small) {
        return withIcon(styles.buttonSmall, styles.pl2, styles.pr2);
    }
    // Room on the icon's side grows with the button: 8 px up to small, 12 for medium, 16 for
    // large.
    if (medium) {
        return withIcon(styles.buttonMedium, styles.pl3, styles.pr3);
    }
    if (large) {
        return withIcon(styles.buttonLarge, styles.pl4, styles.pr4);
    }
    // Without a size flag, only a left icon with no text gets a style; shouldShowRightIcon plays
    // no part here.
    return hasIcon && !hasText ? [styles.buttonMedium, styles.ph0] : undefined;
}

export const createButtonUtils = (theme: ThemeColors) => ({
    getButtonBackgroundColorStyle: (state: ButtonState = CONST.BUTTON_STATES.DEFAULT, isMenuItem = false): Style => {
        if (state === CONST.BUTTON_STATES.PRESSED) {
            // Menu rows stay one tone quieter: pressed, they take the colour of a hovered plain
            // button.
            return {backgroundColor: isMenuItem ? theme.buttonHoveredBG : theme.buttonPressedBG};
        }
        if (state === CONST.BUTTON_STATES.ACTIVE) {
            return {backgroundColor: isMenuItem ? theme.border : theme.buttonHoveredBG};
        }
        // An empty record leaves the background of earlier entries in place.
        return {};
    },

    getIconFillColor: (state: ButtonState = CONST.BUTTON_STATES.DEFAULT, isMenuIcon = false): string => {
        switch (state) {
            case CONST.BUTTON_STATES.ACTIVE:
            case CONST.BUTTON_STATES.PRESSED:
                return theme.iconHovered;
            case CONST.BUTTON_STATES.COMPLETE:
                return theme.iconSuccessFill;
            default:
                return isMenuIcon ? theme.iconMenu : theme.icon;
        }
    },
});
