/** The emoji picker, and the button that opens it for a text field. */
export {EmojiPicker} from './EmojiPicker';
export {EmojiPickerButton} from './EmojiPickerButton';
