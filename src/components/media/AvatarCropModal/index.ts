export {AvatarFilePicker} from './AvatarFilePicker';
