import {use, useEffect, useEffectEvent} from 'react';
import type {RefObject} from 'react';
import {flushSync} from 'react-dom';
import {getFrontLayer, LayerContext} from '@src/hooks/layout/topLayer';
import type {TextField} from '@src/libs/text/pasteText';

interface TypingOverCalendarProps {
    field: RefObject<TextField | null>;
    /** Closes the calendar. */
    onType: () => void;
}

/** A digit, or a paste. */
function bringsText({key, ctrlKey, metaKey, altKey}: KeyboardEvent) {
    return !altKey && (ctrlKey || metaKey ? key.toLowerCase() === 'v' : /^\d$/.test(key));
}

/**
 * Stands inside the calendar of a field, and lets a typed or pasted date begin there. A press on the field opens the calendar, and some go on
 * to type the date: the focus may still be on its way then, so the key is heard wherever it arrives.
 */
export function TypingOverCalendar({field, onType}: TypingOverCalendarProps) {
    const layer = use(LayerContext);
    const goToField = useEffectEvent((event: KeyboardEvent) => {
        // The list of years lies over the calendar, and is searched by digits
        if (!bringsText(event) || layer !== getFrontLayer()) {
            return;
        }
        // The calendar holds the focus until it is closed, and then lets no key through. The browser types or pastes where the focus is.
        event.stopPropagation();
        flushSync(onType);
        field.current?.focus();
        field.current?.select();
    });
    useEffect(() => {
        const listen = (event: KeyboardEvent) => goToField(event);
        window.addEventListener('keydown', listen, true);
        return () => window.removeEventListener('keydown', listen, true);
    }, []);
    return null;
}
