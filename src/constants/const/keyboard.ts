/*
 * Builds the table of keyboard shortcuts, along with the names that modifiers and keys get on each
 * system. Three small helpers turn a key into a trigger: a map from operating system to key and
 * modifier flags, with DEFAULT for systems that have no entry of their own. The helpers run while
 * the module loads, so the key commands and the platform constants must be ready by then. The
 * display tables are separate from the triggers, and changing one side does not change the other.
 */
import {KEY_COMMAND, NAVIGATION_SHORTCUT} from '../keyCommands';
import {platformConstants} from './platform';

/**
 * Read once at load, because the system names become computed keys in the triggers and in the
 * modifier table below. An import cycle that reached this line before the platform constants were
 * set would fail here.
 */
const {OS} = platformConstants;

/** The same key on every system. */
function pressed(input: string) {
    // There is no modifierFlags property at all, and no entry per system, so a reader of the map
    // has to fall back to DEFAULT on each system.
    return {DEFAULT: {input}};
}

/** A key with Control, or with Command on the systems that have it. */
function withControl(input: string) {
    // The macOS and iOS entries share this one object, so changing it through either entry would
    // change both.
    const command = {input, modifierFlags: KEY_COMMAND.MODIFIER_COMMAND};
    // withControl('k') gives k with Control under DEFAULT and k with Command under the macOS and
    // iOS keys. A system's own entry has to be looked up before DEFAULT, or Apple systems would
    // get the Control variant.
    return {DEFAULT: {input, modifierFlags: KEY_COMMAND.MODIFIER_CONTROL}, [OS.MAC_OS]: command, [OS.IOS]: command};
}

/**
 * Differs from withControl in the flags alone, which is what keeps search (k) and new chat (k with
 * Shift) apart: both have the same input, so a match must compare the modifiers too.
 */
function withControlAndShift(input: string) {
    // Command and Shift are one combined flag here, not a list of two.
    const command = {input, modifierFlags: KEY_COMMAND.MODIFIER_SHIFT_COMMAND};
    return {DEFAULT: {input, modifierFlags: KEY_COMMAND.MODIFIER_SHIFT_CONTROL}, [OS.MAC_OS]: command, [OS.IOS]: command};
}

/**
 * Each shortcut states its keys twice: shortcutKey and modifiers in words, trigger in the form
 * that is matched. Change both together, or the list will name a key that does nothing. A null
 * descriptionKey keeps a shortcut working but off the list. For the display, 'CTRL' is first
 * resolved per system and the result looked up among the display names: on macOS CTRL gives META,
 * which reads 'Cmd'; elsewhere, apart from iOS, it gives CONTROL, which reads 'Ctrl'.
 */
export const keyboardConstants = {
    /** A shortcut fires by its trigger; those with a description are listed for the user. */
    KEYBOARD_SHORTCUTS: {
        SEARCH: {
            descriptionKey: 'search',
            shortcutKey: 'K',
            modifiers: ['CTRL'],
            trigger: withControl('k'),
            type: NAVIGATION_SHORTCUT,
        },
        NEW_CHAT: {
            descriptionKey: 'newChat',
            shortcutKey: 'K',
            modifiers: ['CTRL', 'SHIFT'],
            trigger: withControlAndShift('k'),
            type: NAVIGATION_SHORTCUT,
        },
        SHORTCUTS: {
            descriptionKey: 'openShortcutDialog',
            shortcutKey: 'J',
            modifiers: ['CTRL'],
            trigger: withControl('j'),
            type: NAVIGATION_SHORTCUT,
        },
        MARK_ALL_MESSAGES_AS_READ: {
            descriptionKey: 'markAllMessagesAsRead',
            shortcutKey: 'Escape',
            modifiers: ['SHIFT'],
            trigger: {DEFAULT: {input: KEY_COMMAND.INPUT_ESCAPE, modifierFlags: KEY_COMMAND.MODIFIER_SHIFT}},
        },
        ESCAPE: {
            descriptionKey: 'escape',
            shortcutKey: 'Escape',
            modifiers: [],
            trigger: pressed(KEY_COMMAND.INPUT_ESCAPE),
        },
        COPY: {
            descriptionKey: 'copy',
            shortcutKey: 'C',
            modifiers: ['CTRL'],
            trigger: withControl('c'),
        },
        DEBUG: {
            descriptionKey: 'openDebug',
            shortcutKey: 'D',
            modifiers: ['CTRL'],
            trigger: withControl('d'),
        },
        ENTER: {
            descriptionKey: null,
            shortcutKey: 'Enter',
            modifiers: [],
            trigger: pressed(KEY_COMMAND.INPUT_ENTER),
        },
        ARROW_UP: {
            descriptionKey: null,
            shortcutKey: 'ArrowUp',
            modifiers: [],
            trigger: pressed(KEY_COMMAND.INPUT_UP_ARROW),
        },
        ARROW_DOWN: {
            descriptionKey: null,
            shortcutKey: 'ArrowDown',
            modifiers: [],
            trigger: pressed(KEY_COMMAND.INPUT_DOWN_ARROW),
        },
        ARROW_LEFT: {
            descriptionKey: null,
            shortcutKey: 'ArrowLeft',
            modifiers: [],
            trigger: pressed(KEY_COMMAND.INPUT_LEFT_ARROW),
        },
        ARROW_RIGHT: {
            descriptionKey: 'enterMessage',
            shortcutKey: 'ArrowRight',
            modifiers: [],
            trigger: pressed(KEY_COMMAND.INPUT_RIGHT_ARROW),
        },
        TAB: {
            descriptionKey: null,
            shortcutKey: 'Tab',
            modifiers: [],
            trigger: pressed('tab'),
        },
        HOME: {
            descriptionKey: null,
            shortcutKey: 'Home',
            modifiers: [],
            trigger: pressed('home'),
        },
        END: {
            descriptionKey: null,
            shortcutKey: 'End',
            modifiers: [],
            trigger: pressed('end'),
        },
        PAGE_UP: {
            descriptionKey: null,
            shortcutKey: 'PageUp',
            modifiers: [],
            trigger: pressed('pageup'),
        },
        PAGE_DOWN: {
            descriptionKey: null,
            shortcutKey: 'PageDown',
            modifiers: [],
            trigger: pressed('pagedown'),
        },
    },

    /** What a key or modifier is called on the screen. Each needs a text of its own. */
    KEYBOARD_SHORTCUT_KEY_DISPLAY_NAME: {
        CONTROL: 'Ctrl',
        META: 'Cmd',
        SHIFT: 'Shift',
        ALT: 'Alt',
        ESCAPE: 'Esc',
        ENTER: 'Enter',
        TAB: 'Tab',
        SPACE: 'Space',
        ARROWUP: '↑',
        ARROWDOWN: '↓',
        ARROWLEFT: '←',
        ARROWRIGHT: '→',
    },

    /** Which modifier a system uses for one that shortcuts name without regard to systems. */
    PLATFORM_SPECIFIC_KEYS: {
        CTRL: {
            DEFAULT: 'CONTROL',
            [OS.MAC_OS]: 'META',
            [OS.IOS]: 'META',
        },
        SHIFT: {
            DEFAULT: 'Shift',
        },
    },
} as const;
