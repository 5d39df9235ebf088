import {canUseTouchScreen} from '@src/libs/platform/device/DeviceCapabilities';

/** Puts a text in place of the selected one. @public */
export function insertText(text: string, selection: {start: number; end: number}, newText: string): string {
    return text.slice(0, selection.start) + newText + text.slice(selection.end);
}

/** @public */
export function insertWhiteSpaceAtIndex(text: string, index: number): string {
    return `${text.slice(0, index)} ${text.slice(index)}`;
}

/** On touch layouts Enter begins a new line. */
export function canSkipTriggerHotkeys(isNarrowLayout: boolean, isKeyboardShown: boolean): boolean {
    return (isNarrowLayout && canUseTouchScreen()) || isKeyboardShown;
}

/** How many characters two texts share at their ends, behind the cursor in the first. @public */
export function findCommonSuffixLength(text: string, other: string, cursorPosition: number): number {
    const longest = Math.min(text.length - cursorPosition, other.length);
    for (let length = 0; length < longest; length += 1) {
        if (text.at(-1 - length) !== other.at(-1 - length)) {
            return length;
        }
    }
    return Math.max(longest, 0);
}
