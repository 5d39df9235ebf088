export {DragAndDropConsumer} from './DragAndDropConsumer';
export {DragAndDropContext} from './DragAndDropContext';
export {DragAndDropProvider} from './DragAndDropProvider';
export {DraggableList} from './DraggableList';
export {DropZoneUI} from './DropZoneUI';
export {hasFiles} from './hasFiles';
export {NoDropZone} from './NoDropZone';
export {getDroppedFiles} from './getDroppedFiles';
