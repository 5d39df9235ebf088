import type {TranslationTable} from '@src/languages/types';

export const exportTexts = {
    basicExport: 'Basis export',
    expenseLevelExport: 'Alle gegevens - per uitgave',
    exportInProgress: 'Bezig met exporteren',
    reportLevelExport: 'Alle gegevens - per rapport',
    valetorWillSend: 'Valetor stuurt je het bestand binnenkort.',
} satisfies TranslationTable['export'];
