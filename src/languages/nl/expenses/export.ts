/*
 * Supplies the Dutch names of the export choices and the messages shown while an export runs.
 */
import type {TranslationTable} from '@src/languages/types';

/**
 * export is a reserved word and cannot name a constant, so this name differs from the table key.
 */
export const exportTexts = {
    basicExport: 'Basisexport',
    expenseLevelExport: 'Alle gegevens - per uitgave',
    exportInProgress: 'Bezig met exporteren',
    reportLevelExport: 'Alle gegevens - per rapport',
    valetorWillSend: 'Valetor stuurt je het bestand binnenkort.',
} satisfies TranslationTable['export'];
