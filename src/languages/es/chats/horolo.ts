/*
 * Summarises out-of-office events in Spanish, either by number of days or by a time period within
 * one date.
 */
import type {TranslationTable} from '@src/languages/types';

export const horolo = {
    // Just a count of 1 takes the singular: 1 gives "por 1 día", while 0 and 3 give "días".
    oooEventSummaryFullDay: ({summary, dayCount, date}) => `${summary} por ${dayCount} ${dayCount === 1 ? 'día' : 'días'} hasta el ${date}`,
    oooEventSummaryPartialDay: ({summary, timePeriod, date}) => `${summary} de ${timePeriod} del ${date}`,
} satisfies TranslationTable['horolo'];
