/*
 * Dutch texts for the emoji picker: a label for changing the default skin tone and the category
 * headings. The headings sit under headers, keyed by category, with frequently used emojis as
 * their own group.
 */
import type {TranslationTable} from '@src/languages/types';

export const emojiPicker = {
    skinTonePickerLabel: 'Standaard huidskleur wijzigen',
    headers: {
        activities: 'Activiteiten',
        animalsAndNature: 'Dieren en natuur',
        flags: 'Vlaggen',
        foodAndDrink: 'Eten en drinken',
        frequentlyUsed: 'Vaak gebruikt',
        objects: 'Voorwerpen',
        peopleAndBody: 'Mensen en lichaam',
        smileysAndEmotion: 'Smileys en emoties',
        symbols: 'Symbolen',
        travelAndPlaces: 'Reizen en plaatsen',
    },
} satisfies TranslationTable['emojiPicker'];
