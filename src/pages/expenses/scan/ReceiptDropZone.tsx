/*
 * Draws the overlay for dropping receipts and passes the drop event on unread. It has to sit
 * inside a drag-and-drop provider, which StepScreenDragAndDropWrapper supplies where the page has
 * none.
 */
import {icons} from '@src/assets/icons';
import {DragAndDropConsumer, DropZoneUI} from '@src/components/media/DragAndDrop';
import {useTheme} from '@src/hooks/theme/useTheme';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';

interface ReceiptDropZoneProps {
    allowMultiple: boolean;
    isReplacing?: boolean;
    onDrop: (event: DragEvent) => void;
}

/** Shows over a step while files are held over it. */
export function ReceiptDropZone({allowMultiple, isReplacing, onDrop}: ReceiptDropZoneProps) {
    const theme = useTheme();
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    // Matters only where a single receipt is taken. With allowMultiple the scan title is used even
    // if isReplacing is true, and an undefined isReplacing counts as adding.
    const singleTitle = isReplacing ? 'dropzone.replaceReceipt' : 'dropzone.addReceipt';
    return (
        <DragAndDropConsumer onDrop={onDrop}>
            <DropZoneUI
                icon={allowMultiple ? icons.scan : icons.receipt}
                dropTitle={translate(allowMultiple ? 'dropzone.scanReceipts' : singleTitle)}
                dropStyles={{backgroundColor: theme.receiptDropBG}}
                dashedBorderStyles={styles.activeDropzoneDashedBorder(theme.receiptDropBorderColorActive, true)}
            />
        </DragAndDropConsumer>
    );
}
