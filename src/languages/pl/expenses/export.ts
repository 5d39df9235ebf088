/*
 * Supplies the Polish export texts. The constant is called exportTexts because export is a
 * reserved word, while the table key remains 'export'.
 */
import type {TranslationTable} from '@src/languages/types';

export const exportTexts = {
    basicExport: 'Eksport podstawowy',
    expenseLevelExport: 'Wszystkie dane - poziom wydatków',
    exportInProgress: 'Trwa eksport',
    reportLevelExport: 'Wszystkie dane - poziom raportu',
    valetorWillSend: 'Valetor wkrótce prześle plik.',
} satisfies TranslationTable['export'];
