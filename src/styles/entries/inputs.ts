/*
 * Makes the styles of text fields, their labels and the lines of help or error from a theme. The
 * container draws the outline and `textInputDesktop` removes that of the inner input, so states
 * such as focus or error are outline entries laid over `textInputContainer`. Since they all set
 * `boxShadow`, the one that wins replaces the others instead of adding to them.
 */
import {defineStyles} from '../defineStyles';
import {dynamicStyles} from '../dynamic';
import type {ThemeColors} from '../themes';
import {variables} from '../variables';

/**
 * Can be taken off its object because it is an arrow function and uses no `this`.
 */
const {fieldOutline} = dynamicStyles;

/**
 * `textInputWithoutLabel` centres a single line: for example, a field 52 high with a line of 20
 * gets (52 - 20) / 2 = 16 above and below, in place of the 24 and 8 in `baseTextInput`, which
 * leave room for a label. In `textInputErrorFocused` the 2px `cardBG` shadow covers the inner half
 * of the 4px one, so a 2px focus ring shows outside a gap.
 */
export const createInputStyles = (theme: ThemeColors) =>
    defineStyles({
        textInputContainer: {
            minHeight: variables.inputHeight,
            flexDirection: 'row',
            borderRadius: variables.inputBorderRadius,
            backgroundColor: theme.cardBG,
            ...fieldOutline(1, theme.borderStrong),
        },
        textInputHovered: fieldOutline(1, theme.textSupporting),
        textInputFocused: fieldOutline(2, theme.borderFocus),
        textInputError: fieldOutline(2, theme.danger),
        /** A field without a caret that is wrong: the ring stands around the red line. */
        textInputErrorFocused: {boxShadow: `inset 0 0 0 2px ${theme.danger}, 0 0 0 2px ${theme.cardBG}, 0 0 0 4px ${theme.borderFocus}`},
        textInputDisabled: {backgroundColor: theme.highlightBG, ...fieldOutline(1, theme.border)},
        textInputDisabledText: {opacity: variables.buttonOpacityDisabled},
        searchField: {
            height: variables.componentSizeNormal,
            flexDirection: 'row',
            alignItems: 'center',
            gap: 8,
            paddingHorizontal: variables.inputPaddingHorizontal,
            borderRadius: variables.inputBorderRadius,
            backgroundColor: theme.cardBG,
            ...fieldOutline(1, theme.borderQuiet),
        },
        baseTextInput: {
            fontSize: variables.fontSizeNormal,
            lineHeight: variables.lineHeightNormal,
            color: theme.text,
            padding: '24px 12px 8px',
        },
        textInputWithoutLabel: {paddingVertical: (variables.inputHeight - variables.lineHeightNormal) / 2},
        textInputDesktop: {outline: 'none', boxShadow: 'none'},
        textInputMultiline: {paddingTop: 24, minHeight: variables.inputHeight, maxHeight: variables.textInputAutoGrowMaxHeight},
        textInputLabelContainer: {position: 'absolute', left: 12, right: 12, top: 0},
        textInputLabel: {color: theme.textSupporting},
        formError: {fontSize: variables.fontSizeLabel, lineHeight: variables.lineHeightLabel, color: theme.danger, marginTop: 6},
        formHelp: {fontSize: variables.fontSizeLabel, lineHeight: variables.lineHeightLabel, color: theme.textSupporting, marginTop: 6},
        formDisclaimer: {fontSize: variables.fontSizeSmall, lineHeight: variables.lineHeightSmall, color: theme.textSupporting},
    });
