/*
 * Shows a list of choices as one radio group and reports the chosen value. A press and an arrow
 * key both end in choose, which updates the group's own state and then tells onInputChange and
 * onPress. The parent's value, if there is one, decides what is drawn as checked.
 */
import {useId, useState} from 'react';
import type {Ref} from 'react';
import CONST from '@src/constants/CONST';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import type {StyleProp} from '@src/styles';
import {FormHelpMessage} from '../FormHelpMessage';
import {View} from '@src/components/controls/View';
import {RadioButtonWithLabel} from './RadioButtonWithLabel';

export interface RadioItem {
    label: string;
    value: string;
}

export interface RadioButtonsProps {
    items: readonly RadioItem[];
    onPress?: (value: string) => void;
    /** The choice of the form around; it goes before the group's own. */
    value?: string;
    defaultCheckedValue?: string;
    onInputChange?: (value: string) => void;
    radioButtonStyle?: StyleProp;
    /** A text or the key of one. */
    errorText?: string;
    accessibilityLabel?: string;
    ref?: Ref<HTMLDivElement>;
}

/**
 * Other keys have no entry and give undefined, which the key handler takes as nothing to do.
 */
const STEPS: Partial<Record<string, number>> = {ArrowDown: 1, ArrowRight: 1, ArrowUp: -1, ArrowLeft: -1};

/** A group of choices, one of which holds. */
export function RadioButtons({
    items,
    onPress = () => {},
    value,
    defaultCheckedValue = '',
    onInputChange = () => {},
    radioButtonStyle,
    errorText = '',
    accessibilityLabel,
    ref,
}: RadioButtonsProps) {
    const styles = useThemeStyles();
    const [ownValue, setOwnValue] = useState(defaultCheckedValue);
    // Only undefined or null falls back to the group's own state. An empty string from the parent
    // still counts, and leaves the choice to the parent.
    const checkedValue = value ?? ownValue;
    const errorID = useId();

    const choose = (next: string) => {
        setOwnValue(next);
        onInputChange(next);
        onPress(next);
    };
    return (
        <View
            ref={ref}
            role={CONST.ROLE.RADIOGROUP}
            aria-label={accessibilityLabel}
            aria-invalid={!!errorText || undefined}
            aria-describedby={errorText ? errorID : undefined}
            onKeyDown={(event) => {
                const step = STEPS[event.key];
                // Looked up in the page on each key press. The index is then used for items as
                // well, so there must be one radio element for each item, in the same order.
                const buttons = [...event.currentTarget.querySelectorAll<HTMLElement>('[role="radio"]')];
                const index = buttons.findIndex((button) => button === document.activeElement);
                if (!step || index < 0) {
                    return;
                }
                // Keeps the arrow key from scrolling the page as well.
                event.preventDefault();
                // A list on the same page would move too
                event.stopPropagation();
                // Wraps at both ends. With 3 items, down from the last gives (2 + 1 + 3) % 3 = 0,
                // and up from the first gives (0 - 1 + 3) % 3 = 2; without the added length the
                // latter would be -1.
                const next = (index + step + items.length) % items.length;
                buttons[next]?.focus();
                choose(items[next]?.value ?? '');
            }}
        >
            {items.map((item) => (
                <RadioButtonWithLabel
                    key={item.value}
                    label={item.label}
                    isChecked={item.value === checkedValue}
                    hasError={!!errorText}
                    style={[styles.pv2, radioButtonStyle]}
                    onPress={() => choose(item.value)}
                />
            ))}
            <FormHelpMessage nativeID={errorID} message={errorText} />
        </View>
    );
}
