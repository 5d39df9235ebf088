import type {TranslationTable} from '@src/languages/types';

export const emojiPicker = {
    skinTonePickerLabel: 'Zmień domyślny odcień skóry',
    headers: {
        activities: 'Aktywności',
        animalsAndNature: 'Zwierzęta i przyroda',
        flags: 'Flagi',
        foodAndDrink: 'Jedzenie i napoje',
        frequentlyUsed: 'Często używane',
        objects: 'Przedmioty',
        peopleAndBody: 'Ludzie i ciało',
        smileysAndEmotion: 'Buźki i emocje',
        symbols: 'Symbole',
        travelAndPlaces: 'Podróże i miejsca',
    },
} satisfies TranslationTable['emojiPicker'];
