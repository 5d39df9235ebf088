/*
 * Supplies the fixed Dutch labels and the short explanation for giving a room a description.
 */
import type {TranslationTable} from '@src/languages/types';

export const reportDescriptionPage = {
    explainerText: 'Geef de kamer een eigen beschrijving.',
    roomDescription: 'Kamerbeschrijving',
    roomDescriptionOptional: 'Kamerbeschrijving (optioneel)',
} satisfies TranslationTable['reportDescriptionPage'];
