/*
 * Holds the fixed German labels and help text for editing a room description, checked against the
 * shared table.
 */
import type {TranslationTable} from '@src/languages/types';

export const reportDescriptionPage = {
    explainerText: 'Legen Sie eine eigene Beschreibung für den Raum fest.',
    roomDescription: 'Raumbeschreibung',
    roomDescriptionOptional: 'Raumbeschreibung (optional)',
} satisfies TranslationTable['reportDescriptionPage'];
