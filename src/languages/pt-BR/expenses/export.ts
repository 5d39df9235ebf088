/*
 * Supplies the Portuguese export choices and progress texts.
 */
import type {TranslationTable} from '@src/languages/types';

/**
 * export is a reserved word and cannot name a constant, though the type still comes from the
 * 'export' key.
 */
export const exportTexts = {
    basicExport: 'Exportação básica',
    expenseLevelExport: 'Todos os dados - por despesa',
    exportInProgress: 'Exportação em andamento',
    reportLevelExport: 'Todos os dados - por relatório',
    valetorWillSend: 'Valetor enviará o arquivo em breve.',
} satisfies TranslationTable['export'];
