/*
 * Gives the Italian labels and explanation for setting a room description, including a variant
 * that marks the field as optional.
 */
import type {TranslationTable} from '@src/languages/types';

export const reportDescriptionPage = {
    explainerText: 'Imposta una descrizione personalizzata per la stanza.',
    roomDescription: 'Descrizione della stanza',
    roomDescriptionOptional: 'Descrizione della stanza (facoltativa)',
} satisfies TranslationTable['reportDescriptionPage'];
