/**
 * Labels the skin tone picker.
 */
export const emojiPicker = {
    skinTonePickerLabel: 'Skin tone picker label',
};
