/*
 * Draws a label that moves and shrinks by CSS transition. The owner decides where it stands by
 * passing a vertical offset and a scale; nothing here knows whether the field is empty. Offset and
 * scale go into the transformation, and the scale also picks the line height, so both change
 * together.
 */
import {useTheme} from '@src/hooks/theme/useTheme';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {FontUtils, motion, toCSS, variables} from '@src/styles';

/**
 * Without `for`, or with an empty one, the label gets no `htmlFor` and names no field.
 */
interface TextInputLabelProps {
    /** ID of the field that the label names. */
    for?: string;
    label: string;
    labelTranslateY: number;
    labelScale: number;
    /**
     * A label of a field with several lines goes without the `text-cut` class.
     */
    isMultiline?: boolean;
    isDisabled?: boolean;
}

/** The name of a field: in its middle while it is empty, small at its upper edge otherwise. */
export function TextInputLabel({
    for: inputID = '',
    label,
    labelTranslateY,
    labelScale,
    isMultiline = false,
    isDisabled = false,
}: TextInputLabelProps) {
    const theme = useTheme();
    const styles = useThemeStyles();
    // An exact comparison: a scale that merely comes close to the active one gets the normal line
    // height.
    const isActive = labelScale === variables.labelActiveScale;
    const duration = `${variables.labelAnimationDuration}ms ${motion.easingOut}`;
    return (
        <label
            htmlFor={inputID || undefined}
            className={isMultiline ? 'text' : 'text text-cut'}
            style={toCSS([
                styles.textInputLabelContainer,
                FontUtils.fontFamily.platform.TLV_NEUE,
                {color: theme.textSupporting, lineHeight: isActive ? variables.lineHeightLabel : variables.lineHeightNormal},
                styles.textInputLabel,
                styles.textInputLabelTransformation(labelTranslateY, labelScale),
                {transition: `transform ${duration}, font-size ${duration}, line-height ${duration}`},
                isDisabled && styles.textInputDisabledText,
                styles.pointerEventsNone,
            ])}
        >
            {label}
        </label>
    );
}
