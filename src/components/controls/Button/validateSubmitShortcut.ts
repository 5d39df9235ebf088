import CONST from '@src/constants/CONST';

/** Whether an Enter press may press a button. Multi-line fields and one-time codes keep the key for themselves. */
export function validateSubmitShortcut(isDisabled: boolean, isLoading: boolean, event: KeyboardEvent) {
    if (isDisabled || isLoading) {
        return false;
    }
    const {target} = event;
    if (target instanceof HTMLElement) {
        const isCodeField = target.nodeName === CONST.ELEMENT_NAME.INPUT && target.getAttribute('autocomplete') === 'one-time-code';
        const isMultilineEditor = target.getAttribute('contenteditable') === 'true' && !!target.getAttribute('aria-multiline');
        if (target.nodeName === CONST.ELEMENT_NAME.TEXTAREA || isCodeField || isMultilineEditor) {
            return false;
        }
    }
    event.preventDefault();
    return true;
}
