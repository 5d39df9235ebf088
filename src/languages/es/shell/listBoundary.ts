/*
 * Spanish error text and retry label for a failure while loading more messages.
 */
import type {TranslationTable} from '@src/languages/types';

export const listBoundary = {
    errorMessage: 'Se ha producido un error al cargar más mensajes',
    tryAgain: 'Inténtalo de nuevo',
} satisfies TranslationTable['listBoundary'];
