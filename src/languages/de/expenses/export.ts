/*
 * Holds German export labels; the constant is named exportTexts because export is a reserved word
 * and cannot name a variable.
 */
import type {TranslationTable} from '@src/languages/types';

export const exportTexts = {
    basicExport: 'Basisexport',
    expenseLevelExport: 'Alle Daten - Ausgabenebene',
    exportInProgress: 'Export läuft',
    reportLevelExport: 'Alle Daten - Berichtsebene',
    valetorWillSend: 'Valetor sendet dir die Datei in Kürze.',
} satisfies TranslationTable['export'];
