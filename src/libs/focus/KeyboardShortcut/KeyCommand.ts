import {KEY_COMMAND} from '@src/constants/keyCommands';

export interface KeyTrigger {
    /** The key as the page names it, or one of the named inputs. */
    input: string;
    modifierFlags?: string;
}

type TriggerListener = (trigger: KeyTrigger, event: KeyboardEvent) => void;

/** Keys that also answer while modifiers are held that no trigger of their own asks for. */
const NAMED_INPUTS: Record<string, string> = {
    [KEY_COMMAND.INPUT_ENTER]: 'enter',
    [KEY_COMMAND.INPUT_ESCAPE]: 'escape',
    [KEY_COMMAND.INPUT_UP_ARROW]: 'arrowup',
    [KEY_COMMAND.INPUT_DOWN_ARROW]: 'arrowdown',
    [KEY_COMMAND.INPUT_LEFT_ARROW]: 'arrowleft',
    [KEY_COMMAND.INPUT_RIGHT_ARROW]: 'arrowright',
};

const MODIFIER_FLAGS: Record<string, string> = {
    Shift: KEY_COMMAND.MODIFIER_SHIFT,
    Control: KEY_COMMAND.MODIFIER_CONTROL,
    Option: 'keyModifierOption',
    Command: KEY_COMMAND.MODIFIER_COMMAND,
    'Shift,Control': KEY_COMMAND.MODIFIER_SHIFT_CONTROL,
    'Control,Command': 'keyModifierControlCommand',
    'Control,Option': 'keyModifierControlOption',
    'Option,Command': 'keyModifierOptionCommand',
    'Shift,Command': KEY_COMMAND.MODIFIER_SHIFT_COMMAND,
};

const registered: Array<{trigger: KeyTrigger; listener: TriggerListener}> = [];

/** The flag of the modifiers held; other combinations are named by all of them, and no trigger asks for those. */
function getModifierFlags({shiftKey, ctrlKey, altKey, metaKey}: KeyboardEvent) {
    const held = [shiftKey && 'Shift', ctrlKey && 'Control', altKey && 'Option', metaKey && 'Command'].filter(Boolean).join(',');
    return MODIFIER_FLAGS[held] ?? held;
}

function handleKeyDown(event: KeyboardEvent) {
    // Browsers send key events without a key when they fill a field in.
    const input = event.key?.toLowerCase();
    if (!input) {
        return;
    }
    const flags = getModifierFlags(event);
    const match =
        registered.find(
            ({trigger}) =>
                (trigger.modifierFlags ?? '') === flags && (NAMED_INPUTS[trigger.input] ?? trigger.input.toLowerCase()) === input,
        ) ?? registered.find(({trigger}) => !trigger.modifierFlags && NAMED_INPUTS[trigger.input] === input);
    match?.listener(match.trigger, event);
}

/** Calls the listener whenever the trigger's key goes down. The first trigger that fits an event gets it. */
export function addListener(trigger: KeyTrigger, listener: TriggerListener) {
    if (registered.length === 0) {
        document.addEventListener('keydown', handleKeyDown);
    }
    registered.push({trigger, listener});
}
