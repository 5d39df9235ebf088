/*
 * Draws a pressable of fixed inner size inside a tooltip and decides what a mouse press does to
 * the focus. That decision is made on mouse down, because the browser moves the focus then, before
 * the click that leads to onPress. The look follows from hover, press and whether the action has
 * just succeeded.
 */
import type {MouseEvent, ReactNode, Ref} from 'react';
import CONST from '@src/constants/CONST';
import {useStyleUtils, useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {ComposerFocusManager} from '@src/libs/focus/ComposerFocusManager';
import {blurActiveElement} from '@src/libs/focus/focusedElement';
import {getButtonState} from '@src/libs/platform/getButtonState';
import {variables} from '@src/styles';
import type {InteractionState} from '@src/styles/utils/layout';
import {PressableWithoutFeedback} from '@src/components/controls/Pressable';
import type {PressEvent} from '@src/components/controls/Pressable';
import {keepComposerFocus} from '@src/components/reports/Reactions/keepComposerFocus';
import {PopoverAnchorTooltip} from './Tooltip';
import {View} from '@src/components/controls/View';

interface BaseMiniContextMenuItemProps {
    /**
     * Also the label for screen readers when no other is given.
     */
    tooltipText: string;
    /** Where a screen reader reads something else more clearly than the tooltip. */
    accessibilityLabel?: string;
    /** Of a button that is switched on and off. */
    'aria-pressed'?: boolean;
    onPress: (event: PressEvent) => void;
    /**
     * A function gets the state of the pressable, so that the content can change with hover or
     * press.
     */
    children: ReactNode | ((state: InteractionState) => ReactNode);
    /** The action has just succeeded. */
    isDelayButtonStateComplete?: boolean;
    /**
     * Matters only while a composer or an edit field has the focus; otherwise the handler returns
     * before it looks at this.
     */
    shouldPreventDefaultFocusOnPress?: boolean;
    /**
     * Reaches the pressable itself, not the tooltip around it.
     */
    ref?: Ref<HTMLDivElement>;
}

/** A small button over a message. Whoever is writing keeps the caret. */
export function BaseMiniContextMenuItem({
    tooltipText,
    accessibilityLabel = tooltipText,
    onPress,
    children,
    isDelayButtonStateComplete = true,
    shouldPreventDefaultFocusOnPress = true,
    ref,
    ...props
}: BaseMiniContextMenuItemProps) {
    const styles = useThemeStyles();
    const StyleUtils = useStyleUtils();

    // Runs ahead of onPress and does not replace it: the action still comes with the press.
    const handleMouseDown = (event: MouseEvent<HTMLElement>) => {
        // The main composer and the field for editing a message are asked separately, and either
        // one having the focus is enough to go on.
        if (!ComposerFocusManager.isFocused() && !ComposerFocusManager.isEditFocused()) {
            // Nobody is writing, so there is no caret to keep, and whatever else has the focus
            // gives it up.
            blurActiveElement();
            return;
        }
        if (shouldPreventDefaultFocusOnPress) {
            // Gets the event itself, since the move of the focus can only be stopped while mouse
            // down is being handled.
            keepComposerFocus(event);
        }
    };
    return (
        <PopoverAnchorTooltip text={tooltipText}>
            <PressableWithoutFeedback
                {...props}
                ref={ref}
                role={CONST.ROLE.BUTTON}
                accessibilityLabel={accessibilityLabel}
                onPress={onPress}
                onMouseDown={handleMouseDown}
                style={({hovered, pressed}) => [
                    styles.reportActionContextMenuMiniButton,
                    StyleUtils.getButtonBackgroundColorStyle(getButtonState(hovered, pressed, isDelayButtonStateComplete), true),
                    isDelayButtonStateComplete && styles.cursorDefault,
                ]}
            >
                {(state) => (
                    <View
                        style={[
                            StyleUtils.getWidthAndHeightStyle(variables.iconSizeNormal),
                            styles.alignItemsCenter,
                            styles.justifyContentCenter,
                        ]}
                    >
                        {typeof children === 'function' ? children(state) : children}
                    </View>
                )}
            </PressableWithoutFeedback>
        </PopoverAnchorTooltip>
    );
}
