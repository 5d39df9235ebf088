/*
 * Words event summaries in Portuguese, by whole days or by a time period.
 */
import type {TranslationTable} from '@src/languages/types';

export const horolo = {
    // A dayCount of 1 selects "dia"; other counts, 0 included, select "dias".
    oooEventSummaryFullDay: ({summary, dayCount, date}) => `${summary} por ${dayCount} ${dayCount === 1 ? 'dia' : 'dias'}, até ${date}`,
    oooEventSummaryPartialDay: ({summary, timePeriod, date}) => `${summary} de ${timePeriod} em ${date}`,
} satisfies TranslationTable['horolo'];
