/*
 * Builds Japanese one-line summaries of out-of-office events.
 */
import type {TranslationTable} from '@src/languages/types';

export const horolo = {
    // The date is the last day: 旅行, 3 and 5/10 give 旅行（3日間、5/10まで）.
    oooEventSummaryFullDay: ({summary, dayCount, date}) => `${summary}（${dayCount}日間、${date}まで）`,
    // Puts date and time before the event, the reverse of the full-day form.
    oooEventSummaryPartialDay: ({summary, timePeriod, date}) => `${date}の${timePeriod}からの${summary}`,
} satisfies TranslationTable['horolo'];
