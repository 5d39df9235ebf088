/*
 * Spanish texts for sharing into the app; nothingToShare reports a file that could not be read.
 */
import type {TranslationTable} from '@src/languages/types';

export const share = {
    messageInputLabel: 'Mensaje',
    nothingToShare: 'No se pudo leer el archivo. Por favor, compártelo de nuevo con Tallivo.',
    shareToTallivo: 'Compartir en Tallivo',
} satisfies TranslationTable['share'];
