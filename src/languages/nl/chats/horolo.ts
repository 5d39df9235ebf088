/*
 * Dutch one-line summaries of out-of-office events.
 */
import type {TranslationTable} from '@src/languages/types';

export const horolo = {
    // Just 1 takes the singular: 1 gives "1 dag", 3 gives "3 dagen".
    oooEventSummaryFullDay: ({summary, dayCount, date}) => `${summary}, ${dayCount} ${dayCount === 1 ? 'dag' : 'dagen'} tot ${date}`,
    oooEventSummaryPartialDay: ({summary, timePeriod, date}) => `${summary} van ${timePeriod} op ${date}`,
} satisfies TranslationTable['horolo'];
