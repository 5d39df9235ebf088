/*
 * Holds the fixed German texts shown after expenses were submitted automatically. The description
 * ends in a colon because the submitted and pending entries, each a title with its explanation,
 * are worded to follow it.
 */
import type {TranslationTable} from '@src/languages/types';

export const autoSubmitModal = {
    description: 'Alle Warnungen und Verstöße wurden beseitigt, daher:',
    pendingExpensesDescription: 'Ausstehende Kartenausgaben wurden in einen eigenen Bericht verschoben, bis sie verbucht sind.',
    pendingExpensesTitle: 'Ausstehende Ausgaben wurden verschoben',
    submittedExpensesDescription:
        'Diese Ausgaben wurden an Ihren Genehmiger gesendet, können aber bis zur Genehmigung noch bearbeitet werden.',
    submittedExpensesTitle: 'Diese Ausgaben wurden eingereicht',
    title: 'Alles klar und eingereicht!',
} satisfies TranslationTable['autoSubmitModal'];
