import {useEffect, useEffectEvent} from 'react';
import type {RefObject} from 'react';
import {PubSub} from '@commonkit/PubSub';
import type {TextInputElement} from '@src/components/controls/TextInput/types';
import {APPEND_TO_COMPOSER_EVENT, appendToDraft} from '@src/libs/actions/reports/ReportChatActions';
import type {AppendToComposer} from '@src/libs/actions/reports/ReportChatActions';
import {replaceText} from '@src/libs/text/pasteText';

/** Takes a text that comes back to the composer, such as that of a message that was never sent, behind what is written there. */
export function useAppendedText(reportID: string, input: RefObject<TextInputElement | null>, valueRef: RefObject<string>) {
    const append = useEffectEvent(({text, onTaken}: AppendToComposer) => {
        const {current: before} = valueRef;
        const {length: start} = before.trimEnd();
        if (input.current) {
            replaceText(input.current, start, before.length, appendToDraft(before, text).slice(start));
        }
        if (valueRef.current !== before) {
            onTaken();
        }
    });
    useEffect(() => {
        const id = PubSub.subscribe(`${APPEND_TO_COMPOSER_EVENT}${reportID}`, (event) => append(event as AppendToComposer));
        return () => PubSub.unsubscribe(id);
    }, [reportID]);
}
