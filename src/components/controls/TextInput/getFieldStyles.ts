import type {useTheme} from '@src/hooks/theme/useTheme';
import type {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {flattenStyle, variables} from '@src/styles';
import type {StyleProp} from '@src/styles';
import type {TextInputProps} from './types';

type Look = Pick<
    TextInputProps,
    'inputStyle' | 'maxAutoGrowHeight' | 'prefixCharacter' | 'suffixCharacter' | 'shouldApplyPaddingToContainer'
> & {
    hasLabel: boolean;
    isMultiline: boolean;
    isPale: boolean;
};

/** How the frame of a field, its text, and the signs before and behind the text make room for each other and for the label. */
export function getFieldStyles(look: Look, styles: ReturnType<typeof useThemeStyles>, theme: ReturnType<typeof useTheme>) {
    const {inputStyle, shouldApplyPaddingToContainer, hasLabel, isMultiline} = look;
    // The label keeps its place above a field of several lines while their text scrolls, so its room belongs to the frame.
    const labelRoom = variables.inputHeight - variables.lineHeightNormal - 8;
    const centred = (variables.inputHeight - variables.lineHeightNormal) / 2;
    const frame: StyleProp = shouldApplyPaddingToContainer
        ? [styles.ph3, hasLabel ? {paddingTop: labelRoom, paddingBottom: 8} : {paddingVertical: centred}]
        : isMultiline && hasLabel && {paddingTop: labelRoom};
    const text: StyleProp = [
        {flex: 1, minWidth: 0, width: '100%', border: 0, margin: 0, backgroundColor: 'transparent', resize: 'none'},
        inputStyle,
        isMultiline && {maxHeight: look.maxAutoGrowHeight ?? 'none'},
        isMultiline && hasLabel && {paddingTop: 0, minHeight: 0},
        shouldApplyPaddingToContainer && {padding: 0},
        !!look.prefixCharacter && {paddingLeft: 0},
        !!look.suffixCharacter && {paddingRight: 0},
        look.isPale && styles.textInputDisabledText,
    ];
    const sign = {
        color: theme.text,
        fontSize: Number(flattenStyle(inputStyle).fontSize ?? variables.fontSizeNormal),
        lineHeight: flattenStyle(inputStyle).lineHeight,
    };
    const signRoom = hasLabel && !isMultiline ? {paddingTop: labelRoom, paddingBottom: 8} : styles.justifyContentCenter;
    return {frame, text, sign, signRoom};
}
