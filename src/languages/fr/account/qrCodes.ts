/*
 * Supplies the French copy-URL label and its confirmation.
 */
import type {TranslationTable} from '@src/languages/types';

export const qrCodes = {
    copied: 'Copié !',
    copy: "Copier l'URL",
} satisfies TranslationTable['qrCodes'];
