import {use, useEffect, useEffectEvent} from 'react';
import CONST from '@src/constants/CONST';
import {getFrontLayer, LayerContext} from '@src/hooks/layout/topLayer';
import {KeyboardShortcut} from '@src/libs/focus/KeyboardShortcut';
import type {Shortcut, ShortcutOptions} from '@src/libs/focus/KeyboardShortcut';

/**
 * Calls back when the shortcut is pressed while the component is there, also from within text fields. A key without modifiers belongs to
 * the layer in front: while a menu or dialog is open, nothing below it is called.
 * A new callback takes the place of the old one; it does not move in front of those who subscribed later.
 */
export function useKeyboardShortcut(
    {shortcutKey, modifiers}: Shortcut,
    callback: (event: KeyboardEvent) => void,
    options: Omit<ShortcutOptions, 'isCovered'> & {isActive?: boolean} = {},
) {
    const {
        captureOnInputs = true,
        shouldBubble = false,
        priority = 0,
        shouldPreventDefault = true,
        shouldStopPropagation = false,
        excludedNodes = CONST.EMPTY_ARRAY,
        isActive = true,
    } = options;
    const handle = useEffectEvent(callback);
    const askWhetherToBubble = useEffectEvent(() => (typeof shouldBubble === 'function' ? shouldBubble() : shouldBubble));
    const layer = use(LayerContext);
    const isCovered = useEffectEvent(() => modifiers.length === 0 && layer !== getFrontLayer());
    const modifierNames = modifiers.join();
    const excludedNames = excludedNodes.join();

    useEffect(() => {
        if (!isActive) {
            return;
        }
        return KeyboardShortcut.subscribe(
            {shortcutKey, modifiers: modifierNames ? modifierNames.split(',') : []},
            (event) => handle(event),
            {
                captureOnInputs,
                shouldBubble: () => askWhetherToBubble(),
                priority,
                shouldPreventDefault,
                shouldStopPropagation,
                excludedNodes: excludedNames ? excludedNames.split(',') : CONST.EMPTY_ARRAY,
                isCovered: () => isCovered(),
            },
        );
    }, [shortcutKey, modifierNames, captureOnInputs, priority, shouldPreventDefault, shouldStopPropagation, excludedNames, isActive]);
}
