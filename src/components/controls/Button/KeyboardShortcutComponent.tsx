/*
 * Registers an Enter shortcut for as long as it is mounted, and passes the key to `onPress` when
 * the surroundings and the event allow it. Two checks work in turn: `isActive` decides whether the
 * button listens, and `validateSubmitShortcut` judges each key press. A disabled button fails only
 * the second, so it still holds its place among the listeners.
 */
import CONST from '@src/constants/CONST';
import {useActiveElementRole} from '@src/hooks/focus/useActiveElementRole';
import {useIsInTopLayer} from '@src/hooks/layout/topLayer';
import {useIsScreenFocused} from '@src/hooks/navigation/useIsScreenFocused';
import {useKeyboardShortcut} from '@src/hooks/focus/useKeyboardShortcut';
import {validateSubmitShortcut} from './validateSubmitShortcut';

interface KeyboardShortcutComponentProps {
    isDisabled?: boolean;
    isLoading?: boolean;
    onPress: (event: KeyboardEvent) => void;
    allowBubble?: boolean;
    enterKeyEventListenerPriority?: number;
    isPressOnEnterActive?: boolean;
}

/** Roles of elements that answer the Enter key themselves while they have the focus. */
const rolesWithEnter = new Set<string>(Object.values(CONST.ROLE).filter((role) => role !== CONST.ROLE.PRESENTATION));

/** Lets the Enter key press a button that asks for it. It draws nothing. */
export function KeyboardShortcutComponent({
    isDisabled = false,
    isLoading = false,
    onPress,
    allowBubble = false,
    enterKeyEventListenerPriority = 0,
    isPressOnEnterActive = false,
}: KeyboardShortcutComponentProps) {
    const isFocused = useIsScreenFocused();
    const activeElementRole = useActiveElementRole();
    const isInTopLayer = useIsInTopLayer();
    // A focused button already answers Enter with a click of its own; listening as well would act
    // twice.
    const isActive = isInTopLayer && !rolesWithEnter.has(activeElementRole ?? '') && (isFocused || isPressOnEnterActive);

    // The default action is left alone here because `validateSubmitShortcut` prevents it only for
    // accepted presses, so Enter still breaks the line in a textarea.
    useKeyboardShortcut(
        CONST.KEYBOARD_SHORTCUTS.ENTER,
        (event) => {
            if (validateSubmitShortcut(isDisabled, isLoading, event)) {
                onPress(event);
            }
        },
        {isActive, shouldBubble: allowBubble, priority: enterKeyEventListenerPriority, shouldPreventDefault: false},
    );
    return null;
}
