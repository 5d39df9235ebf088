/*
 * Draws a menu entry as a small icon button or as a full row, both with the same press handler. A
 * press runs the caller's action and, where a success icon or text was given, starts a rest in
 * which the entry shows that feedback and refuses further presses. The handler is also handed out
 * through `ref`, so keys take the same path as clicks and are held back by the same rest.
 */
import {useImperativeHandle} from 'react';
import type {Ref} from 'react';
import type {ImageAsset} from '@src/assets/icons';
import {useResponsiveWindowDimensions} from '@src/hooks/layout/useResponsiveWindowDimensions';
import {useStyleUtils, useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useThrottledButtonState} from '@src/hooks/timing/useThrottledButtonState';
import {getButtonState} from '@src/libs/platform/getButtonState';
import type {StyleProp} from '@src/styles';
import {BaseMiniContextMenuItem} from './BaseMiniContextMenuItem';
import {FocusableMenuItem} from '@src/components/lists/FocusableMenuItem';
import {Icon} from '@src/components/controls/Icon';
import type {MenuItemProps} from '@src/components/lists/MenuItem';
import type {PressEvent} from '@src/components/controls/Pressable';

export interface ContextMenuItemHandle {
    /** Does what a press does, for keys. */
    triggerPressAndUpdateSuccess: (event?: PressEvent) => void;
}

interface ContextMenuItemProps extends Pick<
    MenuItemProps,
    'onFocus' | 'onBlur' | 'disabled' | 'shouldShowLoadingSpinnerIcon' | 'isAnonymousAction'
> {
    text: string;
    icon: ImageAsset;
    /** Shown for a moment after a press, like `successIcon`. Entries without either can be pressed again at once. */
    successText?: string;
    successIcon?: ImageAsset;
    onPress: (event?: PressEvent) => void;
    /** Drawn as a small button with a tooltip. */
    isMini?: boolean;
    description?: string;
    isFocused?: boolean;
    /**
     * Whether the row takes the styles worked out from the window's width; the mini form ignores
     * it.
     */
    shouldLimitWidth?: boolean;
    wrapperStyle?: StyleProp;
    shouldPreventDefaultFocusOnPress?: boolean;
    buttonRef?: Ref<HTMLDivElement>;
    ref?: Ref<ContextMenuItemHandle>;
}

/** An entry of a message's menu, which says in place that it has done its work. */
export function ContextMenuItem({
    text,
    icon,
    successText = '',
    successIcon,
    onPress,
    isMini = false,
    description = '',
    isFocused = false,
    shouldLimitWidth = true,
    wrapperStyle,
    shouldPreventDefaultFocusOnPress = true,
    buttonRef,
    ref,
    ...rowProps
}: ContextMenuItemProps) {
    const styles = useThemeStyles();
    const StyleUtils = useStyleUtils();
    const {windowWidth} = useResponsiveWindowDimensions();
    const [isReady, rest] = useThrottledButtonState();

    const triggerPressAndUpdateSuccess = (event?: PressEvent) => {
        // The check is needed here as well as in the drawn control, because a call through `ref`
        // does not pass the row's `interactive`.
        if (!isReady) {
            return;
        }
        // Comes before the rest, so an action that throws leaves the entry ready for another
        // press.
        onPress(event);
        if (successIcon || successText) {
            rest();
        }
    };
    // Has no dependency list, so the handle is renewed with each render and sees the current
    // `isReady` and `onPress`.
    useImperativeHandle(ref, () => ({triggerPressAndUpdateSuccess}));

    // An entry with a success text but no success icon keeps its usual icon during the rest.
    const shownIcon = isReady ? icon : (successIcon ?? icon);
    // Takes `||` because `successText` defaults to an empty string, which `??` would let through:
    // with just a success icon, "Copy" stays "Copy".
    const title = isReady ? text : successText || text;
    if (isMini) {
        return (
            <BaseMiniContextMenuItem
                ref={buttonRef}
                tooltipText={title}
                onPress={triggerPressAndUpdateSuccess}
                isDelayButtonStateComplete={!isReady}
                shouldPreventDefaultFocusOnPress={shouldPreventDefaultFocusOnPress}
            >
                {({hovered, pressed}) => (
                    <Icon src={shownIcon} small fill={StyleUtils.getIconFillColor(getButtonState(hovered, pressed, !isReady))} />
                )}
            </BaseMiniContextMenuItem>
        );
    }
    return (
        <FocusableMenuItem
            {...rowProps}
            title={title}
            icon={shownIcon}
            description={description}
            descriptionTextStyle={styles.breakWord}
            success={!isReady}
            interactive={isReady}
            focused={isFocused}
            shouldShowBasicTitle
            style={shouldLimitWidth && StyleUtils.getContextMenuItemStyles(windowWidth)}
            wrapperStyle={[styles.pr8, wrapperStyle]}
            onPress={triggerPressAndUpdateSuccess}
        />
    );
}
