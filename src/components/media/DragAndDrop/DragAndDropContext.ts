import {createContext} from 'react';

type DropHandler = (event: DragEvent) => void;

export interface DragAndDropContextValue {
    /** Whether files are held over the area. */
    isDraggingOver?: boolean;
    /** The handler that was set last gets the drop. */
    setOnDropHandler?: (handler: DropHandler) => void;
    /** Names the layer over the area. */
    dropZoneID?: string;
    /** That layer, while files are held over the area. */
    overlay?: HTMLElement | null;
}

export const DragAndDropContext = createContext<DragAndDropContextValue>({});
