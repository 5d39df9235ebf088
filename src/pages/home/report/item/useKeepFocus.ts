/*
 * Hands the field and the stored focus state to the composer's focus helpers whenever the focus or
 * the modal changes, and resets the stored state when it no longer applies.
 */
import {useEffect} from 'react';
import type {RefObject} from 'react';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useLodex} from '@src/hooks/useLodex';
import {composerFocusKeepFocusOn, inputFocusChange} from '@src/libs/actions/interface/Composer';

/** Brings the caret back into a field once a dialog that took it away has gone. */
export function useKeepFocus(input: RefObject<HTMLElement | null>, isFocused: boolean) {
    const [modal] = useLodex(LODEXKEYS.MODAL);
    const [isInputFocusStored] = useLodex(LODEXKEYS.INPUT_FOCUSED);
    const isCovered = !!modal?.isVisible;
    useEffect(() => {
        if (input.current) {
            composerFocusKeepFocusOn(input.current, isFocused, modal, isInputFocusStored);
        }
    }, [input, isFocused, modal, isInputFocusStored]);
    useEffect(() => {
        if (isCovered && !isFocused) {
            inputFocusChange(false);
        }
    }, [isCovered, isFocused]);
    // With no dependencies, the cleanup runs when the component goes away, so the stored focus
    // does not outlive the field.
    useEffect(() => () => inputFocusChange(false), []);
}
