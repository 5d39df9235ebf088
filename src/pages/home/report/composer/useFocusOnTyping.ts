import {useEffect} from 'react';
import type {RefObject} from 'react';
import {isField} from '@src/libs/focus/focusedElement';
import {useIsScreenFocused} from '@src/hooks/navigation/useIsScreenFocused';
import {areAllModalsHidden} from '@src/libs/actions/interface/ModalActions';

/** Who starts to type while no field has the focus wants to write a message. */
export function useFocusOnTyping(input: RefObject<HTMLElement | null>) {
    const isFocused = useIsScreenFocused();
    useEffect(() => {
        if (!isFocused) {
            return undefined;
        }
        const handleKey = (event: KeyboardEvent) => {
            const isLetter = event.key.length === 1 && event.key !== ' ' && !event.ctrlKey && !event.metaKey && !event.altKey;
            if (isLetter && !event.defaultPrevented && areAllModalsHidden() && !isField(document.activeElement)) {
                // The letter itself goes to whatever has the focus by then
                input.current?.focus();
            }
        };
        document.addEventListener('keydown', handleKey);
        return () => document.removeEventListener('keydown', handleKey);
    }, [input, isFocused]);
}
