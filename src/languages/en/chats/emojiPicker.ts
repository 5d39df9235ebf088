/**
 * English headings for emoji categories, plus a skin tone label. Headers are keyed by category, so
 * a renamed key must also change wherever categories are looked up.
 */
export const emojiPicker = {
    skinTonePickerLabel: 'Change default skin tone',
    headers: {
        activities: 'Activities',
        animalsAndNature: 'Animals & nature',
        flags: 'Flags',
        foodAndDrink: 'Food & drink',
        frequentlyUsed: 'Frequently used',
        objects: 'Objects',
        peopleAndBody: 'People & body',
        smileysAndEmotion: 'Smileys & emotion',
        symbols: 'Symbols',
        travelAndPlaces: 'Travel & places',
    },
};
