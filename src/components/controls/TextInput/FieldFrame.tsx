import {useState} from 'react';
import type {RefObject} from 'react';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {View} from '../View';
import type {ViewProps} from '../View';
import type {TextInputElement} from './types';

interface FieldFrameProps extends Omit<ViewProps, 'ref'> {
    input: RefObject<TextInputElement | null>;
    isDisabled: boolean;
}

/** The frame around a field and its marks. Pressed anywhere, it hands the focus to the field. */
export function FieldFrame({input, isDisabled, style, ...props}: FieldFrameProps) {
    const styles = useThemeStyles();
    const [isHovered, setIsHovered] = useState(false);
    return (
        <View
            {...props}
            style={[styles.textInputContainer, isHovered && !isDisabled && styles.textInputHovered, style]}
            onPointerEnter={() => setIsHovered(true)}
            onPointerLeave={() => setIsHovered(false)}
            onMouseDown={(event) => {
                // a press beside the text, on the frame or a sign, is meant for the field
                if (event.target !== input.current && !event.defaultPrevented) {
                    event.preventDefault();
                    input.current?.focus();
                }
            }}
        />
    );
}
