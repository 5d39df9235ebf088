/*
 * Keeps the shared selection mode in step with one list's selection, the window's width and the
 * screen's focus. An effect compares them after each change, and a ref remembers whether anything
 * was selected on a narrow window.
 */
import {useEffect, useRef} from 'react';
import {turnOffMobileSelectionMode, turnOnMobileSelectionMode} from '@src/libs/actions/interface/MobileSelectionMode';
import {useIsScreenFocused} from '@src/hooks/navigation/useIsScreenFocused';
import {useMobileSelectionMode} from './useMobileSelectionMode';
import {useResponsiveLayout} from '@src/hooks/layout/useResponsiveLayout';

/** Turns the selection mode on with the first selected item. It stays on when the last one goes, until the screen does. */
export function useHandleSelectionMode(selectedItems: readonly unknown[]) {
    const {isSmallScreenWidth} = useResponsiveLayout();
    const isFocused = useIsScreenFocused();
    const isOn = useMobileSelectionMode();
    const hadSelection = useRef(false);
    const hasSelection = selectedItems.length > 0;

    useEffect(() => {
        // On a narrow window, a screen in the background must not switch the mode for the one in
        // front.
        if (isSmallScreenWidth && !isFocused) {
            return;
        }
        // Once true it stays true, which keeps the mode on after the last item is deselected.
        hadSelection.current ||= isSmallScreenWidth && hasSelection;
        if (isSmallScreenWidth && hasSelection && !isOn) {
            turnOnMobileSelectionMode();
        } else if (isOn && !hasSelection && !(isSmallScreenWidth && hadSelection.current)) {
            turnOffMobileSelectionMode();
        }
    }, [isOn, isSmallScreenWidth, isFocused, hasSelection]);
    useEffect(() => turnOffMobileSelectionMode, []);
}
