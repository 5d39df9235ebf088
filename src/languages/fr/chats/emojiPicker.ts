/*
 * French names for the emoji groups and the skin tone control. The frequentlyUsed header describes
 * past use and not a subject, unlike the other headers, which name what the emojis depict.
 */
import type {TranslationTable} from '@src/languages/types';

export const emojiPicker = {
    skinTonePickerLabel: 'Changer la couleur de peau par défaut',
    headers: {
        activities: 'Activités',
        animalsAndNature: 'Animaux et nature',
        flags: 'Drapeaux',
        foodAndDrink: 'Nourriture et boissons',
        frequentlyUsed: 'Fréquemment utilisés',
        objects: 'Objets',
        peopleAndBody: 'Personnes et corps',
        smileysAndEmotion: 'Smileys et émotions',
        symbols: 'Symboles',
        travelAndPlaces: 'Voyages et lieux',
    },
} satisfies TranslationTable['emojiPicker'];
