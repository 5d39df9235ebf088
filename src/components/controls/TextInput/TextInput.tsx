import {useEffect, useRef} from 'react';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {isMobileChrome} from '@src/libs/platform/device/Browser';
import {mergeRefs} from '../mergeRefs';
import {BaseTextInput} from './BaseTextInput';
import type {TextInputElement, TextInputProps} from './types';

/** A text field with a label that floats, a help line and, where wanted, signs, icons and a size that follows the text. */
export function TextInput({inputStyle, textInputContainerStyles, multiline = false, label = '', ref, ...props}: TextInputProps) {
    const styles = useThemeStyles();
    const element = useRef<TextInputElement>(null);

    // Chrome on Android shows no keyboard for a field that had the focus before the page was hidden.
    useEffect(() => {
        if (!isMobileChrome()) {
            return undefined;
        }
        const refocus = () => {
            if (document.visibilityState === 'visible' && element.current?.isFocused()) {
                element.current.blur();
                element.current.focus();
            }
        };
        document.addEventListener('visibilitychange', refocus);
        return () => document.removeEventListener('visibilitychange', refocus);
    }, []);

    return (
        <BaseTextInput
            {...props}
            label={label}
            multiline={multiline}
            inputStyle={[
                styles.baseTextInput,
                styles.textInputDesktop,
                label ? multiline && styles.textInputMultiline : styles.textInputWithoutLabel,
                inputStyle,
            ]}
            textInputContainerStyles={[textInputContainerStyles, styles.cursorText]}
            ref={mergeRefs(element, ref)}
        />
    );
}
