/*
 * Focus is given in two steps that share the flag `isDue`. Two effects raise it: one after the
 * length of a transition once the screen is focused, the other when the side panel has gone. A
 * third effect spends it as soon as the field is attached, no popover is coming and the splash
 * screen is hidden, whichever of these is met last. The field has to get `inputCallbackRef` as its
 * ref, or `isAttached` stays false and nothing is focused.
 */
import {useEffect, useRef, useState} from 'react';
import {useLodex} from '@src/hooks/useLodex';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {focusAfterEarlyTyping, keepTypingForField} from '@src/libs/focus/earlyTyping';
import {ModalFocusManager} from '@src/libs/focus/ModalFocusManager';
import {moveSelectionToEnd, scrollToBottom} from '@src/libs/focus/textFields';
import type {TextField} from '@src/libs/text/pasteText';
import type {Modal} from '@src/types/lodex/Modal';
import {useSplashScreenStateContext} from '@src/hooks/navigation/SplashScreenStateContext';
import {useIsScreenFocused} from '@src/hooks/navigation/useIsScreenFocused';
import {useSidePanel} from '@src/hooks/layout/useSidePanel';

const willPopoverShow = (modal?: Modal) => !!modal?.willAlertModalBecomeVisible && !!modal.isPopover;

/**
 * Puts the caret into a screen's first field each time the screen has opened. Focus that comes earlier disturbs the
 * opening, and a popover that is about to show wants the focus for itself. What is typed meanwhile waits for the field.
 */
export function useAutoFocusInput<Field extends TextField = HTMLInputElement>(isMultiline = false) {
    const isFocused = useIsScreenFocused();
    const [isPopoverComing = false] = useLodex(LODEXKEYS.MODAL, {selector: willPopoverShow});
    const [isAttached, setIsAttached] = useState(false);
    const [isDue, setIsDue] = useState(false);
    const inputRef = useRef<Field>(null);
    const wasAttached = useRef(false);
    const {splashScreenState} = useSplashScreenStateContext();
    const isStarting = splashScreenState !== CONST.BOOT_SPLASH_STATE.HIDDEN;
    const {shouldHideSidePanel, isSidePanelTransitionEnded} = useSidePanel();
    const wasPanelShown = useRef(false);

    useEffect(() => {
        if (!isFocused) {
            return undefined;
        }
        const stopKeeping = keepTypingForField();
        const timer = window.setTimeout(() => setIsDue(true), CONST.ANIMATED_TRANSITION);
        return () => {
            window.clearTimeout(timer);
            stopKeeping();
            // A request that was still waiting, for a popover say, ends with the screen's focus.
            setIsDue(false);
        };
    }, [isFocused]);

    // The help at the window's edge had the focus: it comes back when the help has gone
    useEffect(() => {
        const isGone = shouldHideSidePanel && isSidePanelTransitionEnded;
        if (!isGone || !wasPanelShown.current) {
            // Set while the panel is open and kept while it closes, so a panel that was hidden
            // from the start asks for no focus.
            wasPanelShown.current ||= !shouldHideSidePanel;
            return undefined;
        }
        wasPanelShown.current = false;
        // The promise can't be called off, so its result is dropped by this flag. A panel that
        // closes while the screen is not focused uses up `wasPanelShown` without any effect.
        let isCancelled = !isFocused;
        void ModalFocusManager.isReadyToFocus().then(() => !isCancelled && setIsDue(true));
        return () => {
            isCancelled = true;
        };
    }, [shouldHideSidePanel, isSidePanelTransitionEnded, isFocused]);

    useEffect(() => {
        const field = inputRef.current;
        if (!isDue || !isAttached || isPopoverComing || isStarting || !field) {
            return;
        }
        if (isMultiline) {
            moveSelectionToEnd(field);
        }
        focusAfterEarlyTyping(field);
        // Spent, or the next popover to go away would pull the caret back here.
        setIsDue(false);
    }, [isDue, isAttached, isPopoverComing, isStarting, isMultiline]);

    const inputCallbackRef = (field: Field | null) => {
        inputRef.current = field;
        if (field && isMultiline && !wasAttached.current) {
            scrollToBottom(field);
        }
        // React may call a ref again with null and then the same field; only the first attachment
        // scrolls.
        wasAttached.current ||= !!field;
        // Kept as state as well, because a change of the ref alone would not run the effect that
        // focuses.
        setIsAttached(!!field);
    };
    return {inputCallbackRef, inputRef};
}
