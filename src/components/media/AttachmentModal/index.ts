export {AttachmentModalContainer} from './AttachmentModalContainer';
export {useDownloadAttachment} from './useDownloadAttachment';
