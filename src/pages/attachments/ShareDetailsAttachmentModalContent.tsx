/*
 * Shows the item held by useSharedItem in a modal, where it can also be downloaded.
 */
import {AttachmentModalContainer, useDownloadAttachment} from '@src/components/media/AttachmentModal';
import {AttachmentView} from '@src/components/media/AttachmentView';
import {useSharedItem} from '@src/hooks/files/useSharedItem';

/** The file that is about to be shared, in full. */
export function ShareDetailsAttachmentModalContent() {
    // With no item the address is empty, and the not-found page comes up. The name serves both as
    // the title and as the name of the download.
    const {uri = '', name = '', mimeType} = useSharedItem() ?? {};
    const download = useDownloadAttachment();
    const file = {name, type: mimeType};
    return (
        <AttachmentModalContainer
            headerTitle={name}
            shouldShowNotFoundPage={!uri}
            onDownloadAttachment={() => download({source: uri, file})}
        >
            <AttachmentView source={uri} file={file} isUploaded={false} />
        </AttachmentModalContainer>
    );
}
