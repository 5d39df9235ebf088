export {RoomNameInput} from './RoomNameInput';
export type {RoomNameInputProps} from './RoomNameInput';
