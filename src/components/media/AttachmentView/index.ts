export {AttachmentView} from './AttachmentView';
