/** What others may ask of the one emoji picker of the client. The picker puts itself here while it is mounted. */
export const emojiPickerHandle: {current: {isEmojiPickerVisible: boolean} | null} = {current: null};

export const isEmojiPickerVisible = () => emojiPickerHandle.current?.isEmojiPickerVisible ?? false;
