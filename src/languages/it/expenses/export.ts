/*
 * Supplies the Italian export texts; the constant is called exportTexts because "export" is a
 * reserved word.
 */
import type {TranslationTable} from '@src/languages/types';

export const exportTexts = {
    basicExport: 'Esportazione di base',
    expenseLevelExport: 'Tutti i dati - livello spesa',
    exportInProgress: 'Esportazione in corso',
    reportLevelExport: 'Tutti i dati - livello report',
    valetorWillSend: 'Valetor ti invierà il file a breve.',
} satisfies TranslationTable['export'];
