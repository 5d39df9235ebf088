/*
 * German summaries of out-of-office events, for whole days or part of a day.
 */
import type {TranslationTable} from '@src/languages/types';

export const horolo = {
    // Only the number 1 takes the singular: 1 gives "1 Tag", while 0 and 2 give "0 Tage" and "2
    // Tage". The date is the end of the absence.
    oooEventSummaryFullDay: ({summary, dayCount, date}) => `${summary} für ${dayCount} ${dayCount === 1 ? 'Tag' : 'Tage'} bis ${date}`,
    // The time period follows "von", so a range such as "9 bis 12 Uhr" fits.
    oooEventSummaryPartialDay: ({summary, timePeriod, date}) => `${summary} von ${timePeriod} am ${date}`,
} satisfies TranslationTable['horolo'];
