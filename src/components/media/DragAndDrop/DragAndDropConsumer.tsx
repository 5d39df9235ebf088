import {use, useEffect} from 'react';
import type {ReactNode} from 'react';
import {createPortal} from 'react-dom';
import {DragAndDropContext} from './DragAndDropContext';

interface DragAndDropConsumerProps {
    /** Shows over the whole area while files are held over it. */
    children: ReactNode;
    onDrop?: (event: DragEvent) => void;
}

/** Takes the files that are dropped on the area around, and says so while they are held over it. */
export function DragAndDropConsumer({children, onDrop}: DragAndDropConsumerProps) {
    const {isDraggingOver, setOnDropHandler, overlay} = use(DragAndDropContext);
    useEffect(() => {
        if (onDrop) {
            setOnDropHandler?.(onDrop);
        }
    }, [onDrop, setOnDropHandler]);
    return isDraggingOver && overlay ? createPortal(children, overlay) : null;
}
