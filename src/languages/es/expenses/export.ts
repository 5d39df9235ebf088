/*
 * Names the export choices and their progress in Spanish; the constant is exportTexts because
 * export is a reserved word.
 */
import type {TranslationTable} from '@src/languages/types';

export const exportTexts = {
    basicExport: 'Exportación básica',
    expenseLevelExport: 'Todos los datos - a nivel de gasto',
    exportInProgress: 'Exportación en curso',
    reportLevelExport: 'Todos los datos - a nivel de informe',
    valetorWillSend: 'Valetor te enviará el archivo en breve.',
} satisfies TranslationTable['export'];
