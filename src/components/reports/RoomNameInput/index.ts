export {RoomNameInput} from './RoomNameInput';
