import {DragAndDropConsumer, getDroppedFiles} from '@src/components/media/DragAndDrop';
import type {Report} from '@src/types/lodex/reports/Report';
import {DualDropZone} from './DropZones';
import {useReceiptDrop} from './useReceiptDrop';

interface FileDropOverlayProps {
    report: Report;
    /** The items tell folders from files. */
    onFilesDropped: (files: File[], items: DataTransferItem[]) => void;
}

/** Covers the drop area around it while files are dragged over that, and says what becomes of them. */
export function FileDropOverlay({report, onFilesDropped}: FileDropOverlayProps) {
    const {errorModal, ...receipts} = useReceiptDrop(report);
    const drop = (event: DragEvent) => {
        const {files, items} = getDroppedFiles(event);
        onFilesDropped(files, items);
    };
    return (
        <>
            <DragAndDropConsumer>
                <DualDropZone {...receipts} onAttachmentDrop={drop} />
            </DragAndDropConsumer>
            {errorModal}
        </>
    );
}
