/*
 * Supplies the Portuguese labels and a short explanation for a room's description, including a
 * label marked optional.
 */
import type {TranslationTable} from '@src/languages/types';

export const reportDescriptionPage = {
    explainerText: 'Defina uma descrição personalizada para a sala.',
    roomDescription: 'Descrição da sala',
    roomDescriptionOptional: 'Descrição da sala (opcional)',
} satisfies TranslationTable['reportDescriptionPage'];
