/*
 * Gives a dimming pressable a second action beside its normal press. A right click arrives through
 * a native contextmenu listener that an effect puts on the element, a long press through the
 * onLongPress prop, and both end in the same onSecondaryInteraction callback. One inner ref serves
 * the listener, the blurring and the caller's own ref.
 */
import {useEffect, useEffectEvent, useImperativeHandle, useRef} from 'react';
import type {SyntheticEvent} from 'react';
import {useStyleUtils, useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {keepCaretOnRightPress} from '@src/libs/focus/focusedElement';
import {canUseTouchScreen, hasHoverSupport} from '@src/libs/platform/device/DeviceCapabilities';
import {PressableWithDimming} from './PressableWithDimming';
import type {PressableWithDimmingProps} from './PressableWithDimming';

export interface PressableWithSecondaryInteractionProps extends Omit<
    PressableWithDimmingProps,
    'onLongPress' | 'pressDimmingValue' | 'dimAnimationDuration'
> {
    /** Right click, or a long press where nothing can hover. */
    onSecondaryInteraction?: (event: globalThis.MouseEvent | SyntheticEvent<HTMLElement>) => void;
    /** Whether the page's own menu stays away. */
    preventDefaultContextMenu?: boolean;
    withoutFocusOnSecondaryInteraction?: boolean;
    enableLongPressWithHover?: boolean;
    inline?: boolean;
    /**
     * Passed on as the pressed opacity. At the default of 1 a press does not dim, and as the
     * pressed value is looked at before the hovered one, hover dimming lifts during the press too.
     */
    activeOpacity?: number;
    opacityAnimationDuration?: number;
}

/** A pressable with a menu of its own, as rows and reactions have. */
export function PressableWithSecondaryInteraction({
    onSecondaryInteraction,
    preventDefaultContextMenu = true,
    withoutFocusOnSecondaryInteraction = false,
    enableLongPressWithHover = false,
    inline = false,
    activeOpacity = 1,
    opacityAnimationDuration,
    needsOffscreenAlphaCompositing = false,
    style,
    wrapperStyle,
    onMouseDown,
    ref,
    ...props
}: PressableWithSecondaryInteractionProps) {
    const styles = useThemeStyles();
    const StyleUtils = useStyleUtils();
    const element = useRef<HTMLDivElement>(null);
    // The listener and the blur need the element here, so the caller's ref is filled from the
    // inner one.
    useImperativeHandle<HTMLDivElement | null, HTMLDivElement | null>(ref, () => element.current);

    // The listener is attached once, and useEffectEvent lets it see the props of the latest
    // render; a plain closure would keep the first callback.
    const openMenu = useEffectEvent((event: globalThis.MouseEvent) => {
        if (!onSecondaryInteraction) {
            return;
        }
        // Keeps a pressable around this one from opening its own menu for the same click. With no
        // callback the event passes on untouched.
        event.stopPropagation();
        if (preventDefaultContextMenu) {
            event.preventDefault();
        }
        onSecondaryInteraction(event);
        // Blurs after the callback, whereas longPress blurs before it.
        if (withoutFocusOnSecondaryInteraction) {
            element.current?.blur();
        }
    });
    useEffect(() => {
        const target = element.current;
        const listener = (event: globalThis.MouseEvent) => openMenu(event);
        target?.addEventListener('contextmenu', listener);
        return () => target?.removeEventListener('contextmenu', listener);
    }, []);

    const longPress = (event: SyntheticEvent<HTMLElement>) => {
        // Where a pointer can hover, the right click is there for the menu, so a long press counts
        // only on request.
        if (hasHoverSupport() && !enableLongPressWithHover) {
            return;
        }
        if (withoutFocusOnSecondaryInteraction) {
            element.current?.blur();
        }
        onSecondaryInteraction?.(event);
    };

    const inlineStyle = inline && styles.dInline;
    // Goes on the wrapper if wrapperStyle is given, otherwise on the pressable itself.
    const touchStyle = canUseTouchScreen() && [styles.userSelectNone, styles.noSelect];
    return (
        <PressableWithDimming
            {...props}
            ref={element}
            onMouseDown={(event) => {
                onMouseDown?.(event);
                if (onSecondaryInteraction) {
                    keepCaretOnRightPress(event);
                }
            }}
            wrapperStyle={wrapperStyle && [touchStyle, inlineStyle, wrapperStyle]}
            style={(state) => [!wrapperStyle && touchStyle, StyleUtils.parseStyleFromFunction(style, state), inlineStyle]}
            onLongPress={onSecondaryInteraction && longPress}
            pressDimmingValue={activeOpacity}
            dimAnimationDuration={opacityAnimationDuration}
            needsOffscreenAlphaCompositing={needsOffscreenAlphaCompositing}
        />
    );
}
