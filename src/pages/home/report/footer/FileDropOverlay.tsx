import {createPortal} from 'react-dom';
import {hasFiles} from '@src/components/media/DragAndDrop';
import {useDragAndDrop} from '@src/hooks/files/useDragAndDrop';
import {DualDropZone} from './DropZones';

interface FileDropOverlayProps {
    /** The part of the screen over which files may be dragged. */
    area: HTMLElement | null;
    /** The items tell folders from files. */
    onFilesDropped: (files: File[], items: DataTransferItem[]) => void;
}

/** Covers the chat while files are dragged over it, and says what becomes of them. */
export function FileDropOverlay({area, onFilesDropped}: FileDropOverlayProps) {
    const {isDraggingOver} = useDragAndDrop({dropZone: {current: area}, shouldAcceptDrop: hasFiles});
    if (!isDraggingOver || !area) {
        return null;
    }
    const drop = ({dataTransfer}: DragEvent) =>
        onFilesDropped(
            [...(dataTransfer?.files ?? [])],
            [...(dataTransfer?.items ?? [])].filter(({kind}) => kind === 'file'),
        );
    return createPortal(<DualDropZone isEditing={false} onAttachmentDrop={drop} />, area);
}
