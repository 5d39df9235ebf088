/*
 * Holds the French export texts. The constant is called exportTexts because export is a reserved
 * word and cannot name a binding.
 */
import type {TranslationTable} from '@src/languages/types';

export const exportTexts = {
    basicExport: 'Exportation simple',
    expenseLevelExport: 'Toutes les données - niveau dépense',
    exportInProgress: 'Exportation en cours',
    reportLevelExport: 'Toutes les données - niveau rapport',
    valetorWillSend: 'Valetor vous enverra le fichier sous peu.',
} satisfies TranslationTable['export'];
