/*
 * Lays out the areas that take dropped files and passes each drop to the callback of its area. The
 * outer component decides which areas there are and what they are called, the middle one gives
 * each its colours, and the inner one watches the drag over its own element and hands that state
 * to a render function. The files are not read here: the callbacks get the drag event itself.
 */
import {useRef} from 'react';
import type {ReactNode} from 'react';
import {icons} from '@src/assets/icons';
import type {ImageAsset} from '@src/assets/icons';
import {View} from '@src/components/controls/View';
import {DropZoneUI, hasFiles} from '@src/components/media/DragAndDrop';
import {useDragAndDrop} from '@src/hooks/files/useDragAndDrop';
import {useResponsiveLayout} from '@src/hooks/layout/useResponsiveLayout';
import {useTheme} from '@src/hooks/theme/useTheme';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';

interface DropZoneWrapperProps {
    onDrop: (event: DragEvent) => void;
    /**
     * A function, since the dragging state lives in the wrapper while the look that depends on it
     * is made by the caller.
     */
    children: (state: {isDraggingOver: boolean}) => ReactNode;
}

/** An area that takes files. The drop goes on to what lies around it, which has its own state to end. */
function DropZoneWrapper({onDrop, children}: DropZoneWrapperProps) {
    const styles = useThemeStyles();
    // The same ref goes to the hook and to the view, which ties the dragging state to this one
    // element: of two areas, each has its own.
    const dropZone = useRef<HTMLDivElement>(null);
    const {isDraggingOver} = useDragAndDrop({
        dropZone,
        onDrop,
        shouldAcceptDrop: hasFiles,
        shouldHandleDragEvent: false,
        shouldStopPropagation: false,
    });
    return (
        <View ref={dropZone} style={[styles.flex1, styles.pRelative]}>
            {children({isDraggingOver})}
        </View>
    );
}

interface DropZoneProps {
    icon: ImageAsset;
    title: string;
    /**
     * Chooses the colours only; what happens to the file is up to onDrop.
     */
    kind: 'attachment' | 'receipt';
    onDrop: (event: DragEvent) => void;
}

/** Says what becomes of a file that is dropped here. */
function DropZone({icon, title, kind, onDrop}: DropZoneProps) {
    const theme = useTheme();
    const styles = useThemeStyles();
    const ground = kind === 'receipt' ? theme.receiptDropBG : theme.attachmentDropBG;
    const border = kind === 'receipt' ? theme.receiptDropBorderColorActive : theme.attachmentDropBorderColorActive;
    return (
        <DropZoneWrapper onDrop={onDrop}>
            {({isDraggingOver}) => (
                <DropZoneUI
                    icon={icon}
                    dropTitle={title}
                    dropStyles={{backgroundColor: ground}}
                    dropWrapperStyles={styles.p0}
                    dashedBorderStyles={styles.activeDropzoneDashedBorder(border, isDraggingOver)}
                />
            )}
        </DropZoneWrapper>
    );
}

interface DualDropZoneProps {
    /** An expense is being edited. */
    isEditing: boolean;
    onAttachmentDrop: (event: DragEvent) => void;
    /** Without it the report takes no receipts, and attachments have the whole place. */
    onReceiptDrop?: (event: DragEvent) => void;
    /**
     * Changes the title only: the cut to one file is made in useReceiptDrop, where the drop is
     * handled.
     */
    shouldAcceptSingleReceipt?: boolean;
}

/** Where files can be dropped on a chat: on one side as attachments, on the other as receipts. */
export function DualDropZone({isEditing, onAttachmentDrop, onReceiptDrop, shouldAcceptSingleReceipt = false}: DualDropZoneProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {shouldUseNarrowLayout, isMediumScreenWidth} = useResponsiveLayout();
    // Used only while isEditing is false. An expense that has no receipt yet gives addReceipt, a
    // report without an expense gives scanReceipts; with isEditing true the title is
    // replaceReceipt, whatever this holds.
    const addTitle = shouldAcceptSingleReceipt ? 'dropzone.addReceipt' : 'dropzone.scanReceipts';
    // The areas get the row style only where the layout is not narrow and the screen is not
    // medium.
    return (
        <View style={[styles.dropWrapper, styles.appBG, styles.gap3, !shouldUseNarrowLayout && !isMediumScreenWidth && styles.flexRow]}>
            <DropZone icon={icons.paperclip} title={translate('dropzone.addAttachments')} kind="attachment" onDrop={onAttachmentDrop} />
            {onReceiptDrop && (
                <DropZone
                    icon={isEditing ? icons.transfer : icons.scan}
                    title={translate(isEditing ? 'dropzone.replaceReceipt' : addTitle)}
                    kind="receipt"
                    onDrop={onReceiptDrop}
                />
            )}
        </View>
    );
}
