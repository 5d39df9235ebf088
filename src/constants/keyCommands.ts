/** Names of the modifiers and special keys in the triggers of keyboard shortcuts. */
export const KEY_COMMAND = {
    MODIFIER_CONTROL: 'keyModifierControl',
    MODIFIER_COMMAND: 'keyModifierCommand',
    MODIFIER_SHIFT: 'keyModifierShift',
    MODIFIER_SHIFT_CONTROL: 'keyModifierShiftControl',
    MODIFIER_SHIFT_COMMAND: 'keyModifierShiftCommand',
    INPUT_ESCAPE: 'keyInputEscape',
    INPUT_ENTER: 'keyInputEnter',
    INPUT_UP_ARROW: 'keyInputUpArrow',
    INPUT_DOWN_ARROW: 'keyInputDownArrow',
    INPUT_LEFT_ARROW: 'keyInputLeftArrow',
    INPUT_RIGHT_ARROW: 'keyInputRightArrow',
} as const;

/** The type of the shortcuts that lead to another screen. */
export const NAVIGATION_SHORTCUT = 'NAVIGATION_SHORTCUT';
