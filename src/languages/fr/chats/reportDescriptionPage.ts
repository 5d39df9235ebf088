/*
 * French texts for setting a room description, with a second label that marks the field as
 * optional.
 */
import type {TranslationTable} from '@src/languages/types';

export const reportDescriptionPage = {
    explainerText: 'Définissez une description personnalisée pour la salle.',
    roomDescription: 'Description de la salle',
    roomDescriptionOptional: 'Description de la salle (facultative)',
} satisfies TranslationTable['reportDescriptionPage'];
