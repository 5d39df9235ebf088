/*
 * Provides the Spanish copy-URL label and its confirmation.
 */
import type {TranslationTable} from '@src/languages/types';

export const qrCodes = {
    copied: '¡Copiado!',
    copy: 'Copiar URL',
} satisfies TranslationTable['qrCodes'];
