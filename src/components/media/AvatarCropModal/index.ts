export {AvatarCropModal} from './AvatarCropModal';
export type {AvatarCropModalProps} from './AvatarCropModal';
export {AvatarFilePicker} from './AvatarFilePicker';
