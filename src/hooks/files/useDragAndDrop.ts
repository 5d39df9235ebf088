import {use, useEffect, useEffectEvent, useRef, useState} from 'react';
import type {RefObject} from 'react';
import {PopoverContext} from '@src/components/layers/Popover/PopoverContext';
import {DRAG_EVENTS} from './dragEvents';
import {useIsScreenFocused} from '@src/hooks/navigation/useIsScreenFocused';

/** Moving between two elements of the zone leaves the one before it enters the other; this long the zone waits. */
const LEAVE_DELAY = 50;

interface DragAndDropOptions {
    dropZone: RefObject<HTMLElement | null>;
    onDrop?: (event: DragEvent) => void;
    /** False: the zone takes no drops, and says so with the pointer. */
    shouldAllowDrop?: boolean;
    isDisabled?: boolean;
    /** Drags for which this does not hold are left to the page. */
    shouldAcceptDrop?: (event: DragEvent) => boolean;
    /** Whether the pointer tells if the zone takes the drop. */
    shouldHandleDragEvent?: boolean;
    shouldStopPropagation?: boolean;
}

const acceptEvery = () => true;

/** Lets an element take what is dragged onto it while its screen is the one in use. */
export function useDragAndDrop({
    dropZone,
    onDrop,
    shouldAllowDrop = true,
    isDisabled = false,
    shouldAcceptDrop = acceptEvery,
    shouldHandleDragEvent = true,
    shouldStopPropagation = true,
}: DragAndDropOptions) {
    const isActive = useIsScreenFocused() && !isDisabled;
    const {close: closePopover} = use(PopoverContext);
    const [isDraggingOver, setIsDraggingOver] = useState(false);
    const enteredCount = useRef(0);
    const leaveTimer = useRef<number>(undefined);

    const showWhetherAllowed = (event: DragEvent) => {
        if (!shouldHandleDragEvent || !event.dataTransfer) {
            return;
        }
        if (shouldAllowDrop && event.type === 'dragenter') {
            closePopover();
        }
        const effect = shouldAllowDrop ? 'copy' : 'none';
        event.dataTransfer.dropEffect = effect;
        event.dataTransfer.effectAllowed = effect;
    };

    const handle = useEffectEvent((event: DragEvent) => {
        if (!shouldAcceptDrop(event)) {
            return;
        }
        event.preventDefault();
        if (shouldStopPropagation) {
            event.stopPropagation();
        }
        window.clearTimeout(leaveTimer.current);
        if (event.type === 'dragenter' || event.type === 'dragover') {
            showWhetherAllowed(event);
        }
        if (event.type === 'dragenter') {
            enteredCount.current += 1;
            setIsDraggingOver(true);
        } else if (event.type === 'dragleave') {
            enteredCount.current = Math.max(enteredCount.current - 1, 0);
            if (enteredCount.current === 0) {
                leaveTimer.current = window.setTimeout(() => setIsDraggingOver(false), LEAVE_DELAY);
            }
        } else if (event.type === 'drop') {
            enteredCount.current = 0;
            setIsDraggingOver(false);
            onDrop?.(event);
        }
    });

    useEffect(() => {
        const zone = dropZone.current;
        if (!zone || !isActive) {
            return undefined;
        }
        const listener = (event: DragEvent) => handle(event);
        DRAG_EVENTS.forEach((name) => zone.addEventListener(name, listener));
        return () => {
            DRAG_EVENTS.forEach((name) => zone.removeEventListener(name, listener));
            window.clearTimeout(leaveTimer.current);
            enteredCount.current = 0;
            setIsDraggingOver(false);
        };
    }, [dropZone, isActive]);

    return {isDraggingOver};
}
