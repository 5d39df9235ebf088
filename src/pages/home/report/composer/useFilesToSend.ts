/*
 * Takes picked files through validation, name cleaning and measuring, then hands them to the
 * attachment screen together with two callbacks. Confirming there sends the files; closing cleans
 * up or moves on to another chat.
 */
import {useAttachmentModalContext} from '@src/components/media/AttachmentModalContext';
import ROUTES from '@src/constants/ROUTES';
import {useFilesValidation} from '@src/hooks/files/useFilesValidation';
import {addImageSize, releaseObjectURL} from '@src/libs/files/FileUtils';
import type {FileObject} from '@src/libs/files/FileUtils';
import {withCleanName} from '@src/libs/files/withCleanName';
import Navigation from '@src/libs/Navigation/Navigation';

/** Checks picked files and shows them to the writer, who sends them from there. `send` names the chat they go to if it is another one. */
export function useFilesToSend(reportID: string, send: (files: FileObject[]) => string | undefined) {
    const {setCurrentAttachment} = useAttachmentModalContext();
    const showFiles = async (files: FileObject[]) => {
        await Promise.all(files.map(addImageSize));
        // Both callbacks share these two variables: `onConfirm` writes them and `onClose` reads
        // them, so confirming has to come before closing.
        let isSent = false;
        let otherID: string | undefined;
        setCurrentAttachment({
            files,
            onConfirm: (confirmed) => {
                isSent = true;
                otherID = send(confirmed);
            },
            onClose: () => {
                // Files that were not sent need their object URLs no more. Those of sent files
                // stay, since `send` has received them.
                if (!isSent) {
                    files.forEach(releaseObjectURL);
                }
                // Moving to the other chat waits for the close. After a cancel `otherID` is still
                // undefined, and the user stays here.
                if (otherID) {
                    Navigation.navigate(ROUTES.REPORT_WITH_ID.getRoute(otherID));
                }
            },
        });
        Navigation.navigate(ROUTES.REPORT_ADD_ATTACHMENT.getRoute(reportID));
    };
    const {validateFiles, errorModal} = useFilesValidation((files) => void showFiles(files.map(withCleanName)));
    return {
        pickFiles: (files: File[], items?: DataTransferItem[]) => validateFiles(files, items, {isValidatingReceipts: false}),
        errorModal,
    };
}
