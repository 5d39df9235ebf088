import {createPortal} from 'react-dom';
import {useDragAndDrop} from '@src/hooks/useDragAndDrop';
import {DualDropZone, hasFiles} from './DropZones';

interface FileDropOverlayProps {
    /** The part of the screen over which files may be dragged. */
    area: HTMLElement | null;
    onFilesDropped: (files: File[]) => void;
}

/** Covers the chat while files are dragged over it, and says what becomes of them. */
export function FileDropOverlay({area, onFilesDropped}: FileDropOverlayProps) {
    const {isDraggingOver} = useDragAndDrop({dropZone: {current: area}, shouldAcceptDrop: hasFiles});
    if (!isDraggingOver || !area) {
        return null;
    }
    const drop = (event: DragEvent) => onFilesDropped([...(event.dataTransfer?.files ?? [])]);
    return createPortal(<DualDropZone isEditing={false} onAttachmentDrop={drop} />, area);
}
