/*
 * Labels in French what dropping files will do: attach, add, replace or scan.
 */
import type {TranslationTable} from '@src/languages/types';

export const dropzone = {
    addAttachments: 'Ajouter des pièces jointes',
    addReceipt: 'Ajouter un reçu',
    replaceReceipt: 'Remplacer le reçu',
    scanReceipts: 'Scanner des reçus',
} satisfies TranslationTable['dropzone'];
