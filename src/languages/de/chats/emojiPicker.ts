/*
 * German emoji picker texts: the skin tone label and one header per emoji group. The header keys
 * identify the groups, so translate the values and leave the keys alone.
 */
import type {TranslationTable} from '@src/languages/types';

export const emojiPicker = {
    skinTonePickerLabel: 'Standard-Hautton ändern',
    headers: {
        activities: 'Aktivitäten',
        animalsAndNature: 'Tiere & Natur',
        flags: 'Flaggen',
        foodAndDrink: 'Essen & Trinken',
        frequentlyUsed: 'Häufig verwendet',
        objects: 'Objekte',
        peopleAndBody: 'Menschen & Körper',
        smileysAndEmotion: 'Smileys & Emotionen',
        symbols: 'Symbole',
        travelAndPlaces: 'Reisen & Orte',
    },
} satisfies TranslationTable['emojiPicker'];
