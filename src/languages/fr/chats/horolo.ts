/*
 * French summaries for out-of-office events, by full days or part of one.
 */
import type {TranslationTable} from '@src/languages/types';

export const horolo = {
    // dayCount 1 gives "1 jour", 3 gives "3 jours".
    oooEventSummaryFullDay: ({summary, dayCount, date}) =>
        `${summary} pour ${dayCount} ${dayCount === 1 ? 'jour' : 'jours'} jusqu'à ${date}`,
    oooEventSummaryPartialDay: ({summary, timePeriod, date}) => `${summary} de ${timePeriod} le ${date}`,
} satisfies TranslationTable['horolo'];
