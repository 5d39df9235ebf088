import {useEffect, useEffectEvent, useRef} from 'react';
import type {RefObject} from 'react';
import {isField} from '@src/libs/focus/focusedElement';
import {setText} from '@src/libs/text/pasteText';
import {isWholeDate} from './typedDate';

/**
 * Puts what has been typed since the calendar of a date opened into the field, and gives it. A press on the field opens the calendar, and
 * some go on to type the date. The focus is then on its way to the calendar or back, so the keys are taken wherever they arrive, until
 * something else is done.
 */
export function useTypingOverCalendar(field: RefObject<HTMLElement | null>, isOpen: boolean, onType: () => void) {
    const typedOver = useRef<string>(undefined);
    const takeKey = useEffectEvent((event: globalThis.KeyboardEvent) => {
        const {key, target, ctrlKey, metaKey, altKey} = event;
        const input = field.current?.querySelector('input');
        if (!input || (!isOpen && typedOver.current === undefined) || key === 'Shift') {
            return;
        }
        const isBeginning = isOpen || isWholeDate(input.value);
        const isElsewhere = target instanceof Element && isField(target) && target !== input;
        if (isElsewhere || ctrlKey || metaKey || altKey || !(isBeginning ? /^\d$/ : /^[\d./-]$/).test(key)) {
            typedOver.current = undefined;
            return;
        }
        event.preventDefault();
        event.stopPropagation();
        typedOver.current = (isBeginning ? '' : (typedOver.current ?? '')) + key;
        // As if it had been typed there, so that it can be taken back
        setText(input, typedOver.current);
        onType();
    });
    useEffect(() => {
        const forget = () => {
            typedOver.current = undefined;
        };
        window.addEventListener('keydown', takeKey, true);
        window.addEventListener('pointerdown', forget, true);
        return () => {
            window.removeEventListener('keydown', takeKey, true);
            window.removeEventListener('pointerdown', forget, true);
        };
    }, []);
    return typedOver;
}
