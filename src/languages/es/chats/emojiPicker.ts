/*
 * Names the emoji categories and the skin tone control in Spanish. The category names sit under
 * headers, keyed by category, so a category added to the picker needs a matching key here to have
 * a Spanish heading.
 */
import type {TranslationTable} from '@src/languages/types';

export const emojiPicker = {
    skinTonePickerLabel: 'Cambiar el tono de piel predeterminado',
    headers: {
        activities: 'Actividades',
        animalsAndNature: 'Animales y naturaleza',
        flags: 'Banderas',
        foodAndDrink: 'Comida y bebida',
        frequentlyUsed: 'Usados con frecuencia',
        objects: 'Objetos',
        peopleAndBody: 'Personas y cuerpo',
        smileysAndEmotion: 'Caras y emociones',
        symbols: 'Símbolos',
        travelAndPlaces: 'Viajes y lugares',
    },
} satisfies TranslationTable['emojiPicker'];
