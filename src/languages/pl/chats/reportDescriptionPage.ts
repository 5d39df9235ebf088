/*
 * Supplies the Polish labels and the short explanation for editing a room's description.
 */
import type {TranslationTable} from '@src/languages/types';

export const reportDescriptionPage = {
    explainerText: 'Ustaw własny opis pokoju.',
    roomDescription: 'Opis pokoju',
    roomDescriptionOptional: 'Opis pokoju (opcjonalnie)',
} satisfies TranslationTable['reportDescriptionPage'];
