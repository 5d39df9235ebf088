import {Str} from '@commonkit/str';
import CONST from '@src/constants/CONST';
import {KEY_COMMAND} from '@src/constants/keyCommands';
import {isField} from '../focusedElement';
import {isMobileChrome} from '@src/libs/platform/device/Browser';
import {getOperatingSystem} from '@src/libs/platform/device/getOperatingSystem';
import {isEnterWhileComposition} from './isEnterWhileComposition';
import {addListener} from './KeyCommand';
import type {KeyTrigger} from './KeyCommand';

/** An entry of the table of shortcuts. */
export interface Shortcut {
    shortcutKey: string;
    modifiers: readonly string[];
    descriptionKey?: string | null;
}

export interface ShortcutOptions {
    /** Also while focus is in a text field. */
    captureOnInputs?: boolean;
    /** Whether the next subscriber gets the key too; a function is asked before the callback runs. */
    shouldBubble?: boolean | (() => boolean);
    /** The place in the chain of this key's subscribers: 0 is in front of all who are there now. */
    priority?: number;
    shouldPreventDefault?: boolean;
    shouldStopPropagation?: boolean;
    /** Node names, such as "TEXTAREA", in which this subscriber leaves the key alone. */
    excludedNodes?: readonly string[];
    /** Asked at each press: whoever is covered by something else doesn't get the key, however late it subscribed. */
    isCovered?: () => boolean;
}

type Handler = Required<Omit<ShortcutOptions, 'priority'>> & {id: string; callback: (event: KeyboardEvent) => void};

const KEY_NAMES: Record<string, string> = {
    [KEY_COMMAND.INPUT_ENTER]: 'ENTER',
    [KEY_COMMAND.INPUT_ESCAPE]: 'ESCAPE',
    [KEY_COMMAND.INPUT_UP_ARROW]: 'ARROWUP',
    [KEY_COMMAND.INPUT_DOWN_ARROW]: 'ARROWDOWN',
    [KEY_COMMAND.INPUT_LEFT_ARROW]: 'ARROWLEFT',
    [KEY_COMMAND.INPUT_RIGHT_ARROW]: 'ARROWRIGHT',
    ' ': 'SPACE',
};

const MODIFIERS_OF_FLAG: Partial<Record<string, readonly string[]>> = {
    [KEY_COMMAND.MODIFIER_CONTROL]: ['CONTROL'],
    [KEY_COMMAND.MODIFIER_COMMAND]: ['META'],
    [KEY_COMMAND.MODIFIER_SHIFT]: ['Shift'],
    [KEY_COMMAND.MODIFIER_SHIFT_CONTROL]: ['CONTROL', 'Shift'],
    [KEY_COMMAND.MODIFIER_SHIFT_COMMAND]: ['META', 'Shift'],
};

/** Keys that people hold to go on and on. Any other acts once, however long it is held: it would close by turns what it has opened. */
const KEYS_TO_HOLD = /^(Arrow|Page)/;

/** The subscribers of each key with its modifiers, in the order in which they get it. */
const chains = new Map<string, readonly Handler[]>();

/** What a key with modifiers is called on the screen, such as "Ctrl + K". Subscribers and key events meet under this name. */
function getDisplayName(key: string, modifiers: string | readonly string[]): string {
    const names: Partial<Record<string, string>> = CONST.KEYBOARD_SHORTCUT_KEY_DISPLAY_NAME;
    const parts = [...(typeof modifiers === 'string' ? [modifiers] : [...modifiers].sort()), KEY_NAMES[key] ?? key.toUpperCase()];
    return parts.map((part) => names[part.toUpperCase()] ?? part).join(' + ');
}

/** Replaces modifiers that are named without regard to systems by those of this one. */
function getPlatformEquivalentForKeys(keys: readonly string[]): string[] {
    const operatingSystem = getOperatingSystem() ?? 'DEFAULT';
    const specificKeys: Partial<Record<string, Partial<Record<string, string>>>> = CONST.PLATFORM_SPECIFIC_KEYS;
    return keys.map((key) => specificKeys[key]?.[operatingSystem] ?? specificKeys[key]?.DEFAULT ?? key);
}

/** Walks the chain as it is now: who subscribes or leaves meanwhile counts from the next key on. */
function dispatch(trigger: KeyTrigger, event: KeyboardEvent) {
    // While an input method offers words, arrows choose among them and Escape turns them down
    if (isEnterWhileComposition(event) || (event.isComposing && !isMobileChrome())) {
        return;
    }
    const {target} = event;
    const nodeName = target instanceof Node ? target.nodeName : '';
    for (const handler of chains.get(getDisplayName(trigger.input, MODIFIERS_OF_FLAG[trigger.modifierFlags ?? ''] ?? [])) ?? []) {
        if (handler.isCovered() || handler.excludedNodes.includes(nodeName) || (!handler.captureOnInputs && isField(target))) {
            continue;
        }
        const {shouldBubble} = handler;
        const isBubbling = typeof shouldBubble === 'function' ? shouldBubble() : shouldBubble;
        if (!event.repeat || KEYS_TO_HOLD.test(event.key)) {
            handler.callback(event);
        }
        if (handler.shouldPreventDefault) {
            event.preventDefault();
        }
        if (handler.shouldStopPropagation) {
            event.stopPropagation();
        }
        if (!isBubbling) {
            return;
        }
    }
}

/** Calls back when the shortcut is pressed. Returns what ends the subscription. Components use `useKeyboardShortcut`. */
function subscribe(shortcut: Shortcut, callback: (event: KeyboardEvent) => void, options: ShortcutOptions = {}): () => void {
    const name = getDisplayName(shortcut.shortcutKey, getPlatformEquivalentForKeys(shortcut.modifiers));
    const handler: Handler = {
        id: Str.guid(),
        callback,
        captureOnInputs: options.captureOnInputs ?? false,
        shouldBubble: options.shouldBubble ?? false,
        shouldPreventDefault: options.shouldPreventDefault ?? true,
        shouldStopPropagation: options.shouldStopPropagation ?? false,
        excludedNodes: options.excludedNodes ?? CONST.EMPTY_ARRAY,
        isCovered: options.isCovered ?? (() => false),
    };
    chains.set(name, (chains.get(name) ?? []).toSpliced(options.priority ?? 0, 0, handler));
    return () => {
        chains.set(
            name,
            (chains.get(name) ?? []).filter(({id}) => id !== handler.id),
        );
    };
}

const operatingSystem = getOperatingSystem() ?? 'DEFAULT';
for (const {trigger} of Object.values(CONST.KEYBOARD_SHORTCUTS)) {
    const triggers: {DEFAULT: KeyTrigger} & Partial<Record<string, KeyTrigger>> = trigger;
    addListener(triggers[operatingSystem] ?? triggers.DEFAULT, dispatch);
}

/** All shortcuts of the client. Several may want the same key: the one in front decides whether the next gets it. */
export const KeyboardShortcut = {subscribe, getDisplayName, getPlatformEquivalentForKeys};
