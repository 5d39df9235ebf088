import {useAttachmentModalContext} from '@src/components/media/AttachmentModalContext';
import ROUTES from '@src/constants/ROUTES';
import {useFilesValidation} from '@src/hooks/files/useFilesValidation';
import {addImageSize, releaseObjectURL} from '@src/libs/files/FileUtils';
import type {FileObject} from '@src/libs/files/FileUtils';
import {withCleanName} from '@src/libs/files/withCleanName';
import Navigation from '@src/libs/Navigation/Navigation';

/** Checks picked files and shows them to the writer, who sends them from there. */
export function useFilesToSend(reportID: string, send: (files: FileObject[]) => void) {
    const {setCurrentAttachment} = useAttachmentModalContext();
    const showFiles = async (files: FileObject[]) => {
        await Promise.all(files.map(addImageSize));
        let isSent = false;
        setCurrentAttachment({
            files,
            onConfirm: (confirmed) => {
                isSent = true;
                send(confirmed);
            },
            onClose: () => (isSent ? undefined : files.forEach(releaseObjectURL)),
        });
        Navigation.navigate(ROUTES.REPORT_ADD_ATTACHMENT.getRoute(reportID));
    };
    const {validateFiles, errorModal} = useFilesValidation((files) => void showFiles(files.map(withCleanName)));
    return {
        pickFiles: (files: File[], items?: DataTransferItem[]) => validateFiles(files, items, {isValidatingReceipts: false}),
        errorModal,
    };
}
