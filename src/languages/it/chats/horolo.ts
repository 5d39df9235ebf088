/*
 * Words out-of-office events in Italian, either as whole days or as part of one day.
 */
import type {TranslationTable} from '@src/languages/types';

export const horolo = {
    // Only a count of exactly 1 takes the singular: 1 gives "1 giorno", while 3 gives "3 giorni".
    oooEventSummaryFullDay: ({summary, dayCount, date}) =>
        `${summary} per ${dayCount} ${dayCount === 1 ? 'giorno' : 'giorni'} fino al ${date}`,
    oooEventSummaryPartialDay: ({summary, timePeriod, date}) => `${summary} da ${timePeriod} il ${date}`,
} satisfies TranslationTable['horolo'];
