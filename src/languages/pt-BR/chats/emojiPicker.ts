/*
 * Names the emoji categories in Portuguese and labels the skin tone control. The category titles
 * sit together under headers, where frequently used emojis count as a category too.
 */
import type {TranslationTable} from '@src/languages/types';

export const emojiPicker = {
    skinTonePickerLabel: 'Alterar tom de pele padrão',
    headers: {
        activities: 'Atividades',
        animalsAndNature: 'Animais e natureza',
        flags: 'Bandeiras',
        foodAndDrink: 'Comidas e bebidas',
        frequentlyUsed: 'Mais usados',
        objects: 'Objetos',
        peopleAndBody: 'Pessoas e corpo',
        smileysAndEmotion: 'Carinhas e emoções',
        symbols: 'Símbolos',
        travelAndPlaces: 'Viagens e lugares',
    },
} satisfies TranslationTable['emojiPicker'];
