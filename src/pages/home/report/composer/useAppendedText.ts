import {useEffect, useEffectEvent} from 'react';
import type {RefObject} from 'react';
import {PubSub} from '@commonkit/PubSub';
import type {TextInputElement} from '@src/components/controls/TextInput/types';
import {addToComposer, APPEND_TO_COMPOSER_EVENT} from '@src/libs/actions/reports/ReportChatActions';
import type {AppendToComposer} from '@src/libs/actions/reports/ReportChatActions';
import {isField} from '@src/libs/focus/focusedElement';
import {pasteText} from '@src/libs/text/pasteText';

/**
 * Takes a text that comes back to the composer, such as that of a message that was never sent, behind what is written there. Whoever
 * writes meanwhile, here or in another field, goes on where they are.
 */
export function useAppendedText(reportID: string, input: RefObject<TextInputElement | null>, valueRef: RefObject<string>) {
    const append = useEffectEvent((text: string) => {
        const field = input.current;
        const {current: before} = valueRef;
        if (!field) {
            return false;
        }
        const isWriting = field.isFocused() && !!before.trim();
        const {selectionStart, selectionEnd} = field;
        if (!isField(document.activeElement)) {
            field.focus({preventScroll: true});
        }
        field.setSelectionRange(before.trim() ? before.length : 0, before.length);
        pasteText(field, before.trim() ? `\n${text}` : text, Infinity);
        if (isWriting) {
            field.setSelectionRange(selectionStart, selectionEnd);
        }
        return valueRef.current !== before;
    });
    useEffect(() => {
        const id = PubSub.subscribe(`${APPEND_TO_COMPOSER_EVENT}${reportID}`, (event) => {
            const {text, onTaken} = event as AppendToComposer;
            if (input.current?.isComposing()) {
                const waiting = new AbortController();
                const takeLater = () => {
                    waiting.abort();
                    // The composed text has to be drawn first, or sent, and the chat may have been left by then
                    setTimeout(() => append(text) || addToComposer(reportID, text));
                };
                window.addEventListener('compositionend', takeLater, waiting);
                // A field that goes away says only this
                window.addEventListener('focusout', takeLater, waiting);
                onTaken();
            } else if (append(text)) {
                onTaken();
            }
        });
        return () => PubSub.unsubscribe(id);
    }, [reportID, input]);
}
