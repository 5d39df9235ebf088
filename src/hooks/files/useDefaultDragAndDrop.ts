import {useEffect} from 'react';
import {DRAG_EVENTS} from './dragEvents';

/** A file dropped beside a drop zone would otherwise take the place of the client in the window. */
function refuseDrop(event: DragEvent) {
    // Drop zones have had their turn: they lie below the document
    const isTaken = event.defaultPrevented;
    event.preventDefault();
    if (event.dataTransfer && !isTaken) {
        event.dataTransfer.dropEffect = 'none';
    }
}

/** Keeps stray drops from doing anything. */
export function useDefaultDragAndDrop() {
    useEffect(() => {
        DRAG_EVENTS.forEach((name) => document.addEventListener(name, refuseDrop));
        return () => DRAG_EVENTS.forEach((name) => document.removeEventListener(name, refuseDrop));
    }, []);
}
