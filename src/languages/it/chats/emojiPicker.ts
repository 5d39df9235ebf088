/*
 * Labels the emoji picker in Italian. The headers object has one title per emoji category,
 * including the frequently used group, and its keys are identifiers that must stay untranslated.
 */
import type {TranslationTable} from '@src/languages/types';

export const emojiPicker = {
    skinTonePickerLabel: 'Cambia la tonalità della pelle predefinita',
    headers: {
        activities: 'Attività',
        animalsAndNature: 'Animali e natura',
        flags: 'Bandiere',
        foodAndDrink: 'Cibo e bevande',
        frequentlyUsed: 'Usate spesso',
        objects: 'Oggetti',
        peopleAndBody: 'Persone e corpo',
        smileysAndEmotion: 'Faccine ed emozioni',
        symbols: 'Simboli',
        travelAndPlaces: 'Viaggi e luoghi',
    },
} satisfies TranslationTable['emojiPicker'];
