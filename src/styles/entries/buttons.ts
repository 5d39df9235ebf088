/*
 * Makes the styles of buttons and their labels from a theme, as parts to be combined. `button`
 * gives the shape and the default fill; a size entry adds height and side padding, a kind entry
 * such as `buttonSuccess` replaces the fill, and a hovered or pressed entry replaces it again. The
 * label is put together the same way, from `buttonText`, a size and a kind. The order therefore
 * matters: state over kind, kind over `button`.
 */
import {defineStyles} from '../defineStyles';
import {FontUtils} from '../FontUtils';
import {keptInHighContrast} from '../keptInHighContrast';
import type {ThemeColors} from '../themes';
import {variables} from '../variables';

/**
 * `buttonExtraSmall` sets its own radius of 6, so it has to win over `button`.
 * `buttonOpacityDisabled` fades the whole button, fill and label alike, and thus works for every
 * kind without a colour of its own. `noLeftBorderRadius` and `noRightBorderRadius` square off one
 * side, so that two buttons can meet at the 1px `buttonDivider`. `buttonTwoLineText` shares its
 * font size with `buttonExtraSmallText` but takes the line height of the extra small font.
 */
export const createButtonStyles = (theme: ThemeColors) =>
    defineStyles({
        button: {
            flexDirection: 'row',
            alignItems: 'center',
            justifyContent: 'center',
            borderRadius: variables.buttonBorderRadius,
            backgroundColor: theme.buttonDefaultBG,
            '--edge': '1px',
        },
        buttonExtraSmall: {height: variables.buttonExtraSmallHeight, paddingHorizontal: 8, borderRadius: 6},
        buttonSmall: {height: variables.buttonSmallHeight, paddingHorizontal: 10},
        buttonMedium: {height: variables.buttonMediumHeight, paddingHorizontal: 16},
        buttonLarge: {height: variables.buttonLargeHeight, paddingHorizontal: 20},
        buttonDefaultHovered: {backgroundColor: theme.buttonHoveredBG},
        buttonDefaultPressed: {backgroundColor: theme.buttonPressedBG},
        buttonSuccess: {...keptInHighContrast, backgroundColor: theme.success},
        buttonSuccessHovered: {backgroundColor: theme.successHover},
        buttonSuccessPressed: {backgroundColor: theme.successPressed},
        buttonDanger: {...keptInHighContrast, backgroundColor: theme.danger},
        buttonDangerHovered: {backgroundColor: theme.dangerHover},
        buttonDangerPressed: {backgroundColor: theme.dangerPressed},
        buttonOpacityDisabled: {opacity: variables.buttonOpacityDisabled},
        buttonDivider: {width: 1, backgroundColor: theme.appBG},
        noLeftBorderRadius: {borderTopLeftRadius: 0, borderBottomLeftRadius: 0},
        noRightBorderRadius: {borderTopRightRadius: 0, borderBottomRightRadius: 0},

        buttonText: {fontWeight: FontUtils.fontWeight.bold, color: theme.text, textAlign: 'center'},
        buttonExtraSmallText: {fontSize: variables.fontSizeSmall, lineHeight: variables.lineHeightSmall},
        buttonSmallText: {fontSize: variables.fontSizeLabel, lineHeight: variables.lineHeightLabel},
        buttonMediumText: {fontSize: variables.fontSizeNormal, lineHeight: variables.lineHeightNormal},
        buttonLargeText: {fontSize: variables.fontSizeNormal, lineHeight: variables.lineHeightNormal},
        buttonSuccessText: {color: theme.textLight},
        buttonDangerText: {color: theme.textLight},
        buttonTwoLineText: {fontSize: variables.fontSizeSmall, lineHeight: variables.lineHeightExtraSmall},

        touchableButtonImage: {
            width: 36,
            height: 36,
            borderRadius: variables.componentBorderRadius,
            alignItems: 'center',
            justifyContent: 'center',
        },
        composerButton: {
            width: 38,
            height: 38,
            borderRadius: variables.componentBorderRadius,
            alignItems: 'center',
            justifyContent: 'center',
        },
        reportActionContextMenuMiniButton: {
            width: 28,
            height: 28,
            borderRadius: variables.componentBorderRadius,
            alignItems: 'center',
            justifyContent: 'center',
        },
    });
