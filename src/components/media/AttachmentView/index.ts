export {AttachmentView} from './AttachmentView';
export {checkIsFileImage, isPdfFile} from './checkIsFileImage';
export {DefaultAttachmentView} from './DefaultAttachmentView';
