import {useState} from 'react';
import type {ComponentPropsWithRef, KeyboardEvent, MouseEvent, PointerEvent, ReactNode, SyntheticEvent} from 'react';
import type {StyleProp} from '@src/styles';
import {parseStyleFromFunction} from '@src/styles/utils/layout';
import type {InteractionState, StateStyle} from '@src/styles/utils/layout';
import type {KitProps} from '../domProps';
import {View} from '../View';
import type {ViewProps} from '../View';
import {LongPress} from './LongPress';

/** What presses an element: a click or tap, or a key. */
export type PressEvent = MouseEvent<HTMLElement> | KeyboardEvent<HTMLElement>;

type DivProps = Omit<ComponentPropsWithRef<'div'>, 'style' | 'children' | 'onClick'>;

export interface BasePressableProps extends Omit<KitProps, 'style'>, DivProps {
    onPress?: (event: PressEvent) => void;
    onLongPress?: (event: SyntheticEvent<HTMLElement>) => void;
    onPressIn?: (event: SyntheticEvent<HTMLElement>) => void;
    onPressOut?: (event: SyntheticEvent<HTMLElement>) => void;
    onHoverIn?: () => void;
    onHoverOut?: () => void;
    onLayout?: ViewProps['onLayout'];
    disabled?: boolean;
    /** Whether keys and screen readers reach the element. */
    accessible?: boolean;
    /** Lies inside another pressable: no control of its own for screen readers. */
    isNested?: boolean;
    /** Whether a press does anything; without it the element looks and acts like a plain box. */
    interactive?: boolean;
    style?: StateStyle;
    hoverStyle?: StateStyle;
    pressStyle?: StateStyle;
    focusStyle?: StateStyle;
    disabledStyle?: StateStyle;
    screenReaderActiveStyle?: StateStyle;
    /** A box around the pressable; it is drawn only with a style. */
    wrapperStyle?: StyleProp;
    children?: ReactNode | ((state: InteractionState) => ReactNode);
    suppressHighlighting?: boolean;
    /** Buzzing is for telephones: a desktop has nothing to buzz with. */
    shouldUseHapticsOnPress?: boolean;
    shouldUseHapticsOnLongPress?: boolean;
}

/** These change their state with the Space key only: Enter belongs to the form around them. */
const SPACE_ONLY_ROLES = new Set(['checkbox', 'radio', 'switch', 'menuitemcheckbox', 'menuitemradio']);

function isPressKey(event: KeyboardEvent<HTMLElement>, role: string | undefined) {
    if (event.key === 'Enter') {
        return !SPACE_ONLY_ROLES.has(role ?? '');
    }
    return event.key === ' ' && role !== 'link';
}

/** Whether an event comes from another pressable inside this one. */
function isFromInnerPressable(event: SyntheticEvent<HTMLElement>) {
    return event.target instanceof Element && event.target.closest('.pressable') !== event.currentTarget;
}

/**
 * Everything that can be pressed: by mouse, finger and key. Space and Enter press it by themselves; a key handler that
 * cancels the event's default action keeps the key for itself.
 */
export function BasePressable({
    onPress,
    onLongPress,
    onPressIn,
    onPressOut,
    onHoverIn,
    onHoverOut,
    onKeyDown,
    onPointerDown,
    onPointerUp,
    onPointerEnter,
    onPointerLeave,
    onPointerCancel,
    onFocus,
    onBlur,
    disabled = false,
    accessible = true,
    isNested = false,
    interactive = true,
    role,
    accessibilityRole,
    accessibilityState,
    tabIndex,
    className,
    style,
    hoverStyle,
    pressStyle,
    focusStyle,
    disabledStyle,
    screenReaderActiveStyle: _screenReaderActiveStyle,
    wrapperStyle,
    children,
    suppressHighlighting: _suppressHighlighting,
    shouldUseHapticsOnPress: _shouldUseHapticsOnPress,
    shouldUseHapticsOnLongPress: _shouldUseHapticsOnLongPress,
    ...props
}: BasePressableProps) {
    const [hovered, setHovered] = useState(false);
    const [pressed, setPressed] = useState(false);
    const [focused, setFocused] = useState(false);
    const [longPress] = useState(() => new LongPress());

    const isActive = interactive && !disabled;
    const state: InteractionState = {
        pressed: pressed && isActive,
        hovered: hovered && isActive,
        focused,
        isDisabled: disabled,
        isScreenReaderActive: false,
    };
    const shownRole = accessibilityRole ?? role ?? (isNested ? 'presentation' : 'button');

    const endPress = (event: SyntheticEvent<HTMLElement>) => {
        longPress.end();
        if (pressed) {
            setPressed(false);
            onPressOut?.(event);
        }
    };
    const startPress = (event: PointerEvent<HTMLDivElement>) => {
        onPointerDown?.(event);
        if (!isActive || event.button !== 0 || isFromInnerPressable(event)) {
            return;
        }
        setPressed(true);
        onPressIn?.(event);
        longPress.begin(onLongPress && (() => onLongPress(event)));
    };
    const press = (event: PressEvent) => {
        if (!interactive || !onPress) {
            return;
        }
        // A press on a disabled button in a row is not meant for the row either
        event.stopPropagation();
        if (!disabled) {
            onPress(event);
        }
    };

    const pressable = (
        <View
            {...props}
            role={interactive ? shownRole : undefined}
            tabIndex={tabIndex ?? (interactive && accessible && !disabled ? 0 : -1)}
            aria-hidden={accessible ? props['aria-hidden'] : true}
            accessibilityState={{...accessibilityState, ...(disabled && {disabled})}}
            className={['pressable', !interactive && 'pressable-still', className].filter(Boolean).join(' ')}
            style={[
                parseStyleFromFunction(style, state),
                state.focused && parseStyleFromFunction(focusStyle, state),
                state.hovered && parseStyleFromFunction(hoverStyle, state),
                state.pressed && parseStyleFromFunction(pressStyle, state),
                disabled && parseStyleFromFunction(disabledStyle, state),
            ]}
            onClick={(event) => {
                if (!longPress.takesClick()) {
                    press(event);
                }
            }}
            onKeyDown={(event) => {
                onKeyDown?.(event);
                if (
                    event.defaultPrevented ||
                    event.target !== event.currentTarget ||
                    !isPressKey(event, shownRole) ||
                    !isActive ||
                    !onPress
                ) {
                    return;
                }
                // Space would scroll the page, Enter would submit the form around
                event.preventDefault();
                if (!event.repeat) {
                    press(event);
                }
            }}
            onPointerDown={startPress}
            onPointerUp={(event) => {
                onPointerUp?.(event);
                endPress(event);
            }}
            onPointerCancel={(event) => {
                onPointerCancel?.(event);
                endPress(event);
            }}
            onPointerEnter={(event) => {
                onPointerEnter?.(event);
                if (event.pointerType !== 'touch') {
                    setHovered(true);
                    onHoverIn?.();
                }
            }}
            onPointerLeave={(event) => {
                onPointerLeave?.(event);
                endPress(event);
                if (hovered) {
                    setHovered(false);
                    onHoverOut?.();
                }
            }}
            onFocus={(event) => {
                onFocus?.(event);
                if (event.target === event.currentTarget) {
                    setFocused(true);
                }
            }}
            onBlur={(event) => {
                onBlur?.(event);
                setFocused(false);
            }}
        >
            {typeof children === 'function' ? children(state) : children}
        </View>
    );
    return wrapperStyle ? <View style={wrapperStyle}>{pressable}</View> : pressable;
}
