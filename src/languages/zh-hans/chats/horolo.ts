/*
 * Summarises out-of-office events in Chinese, for whole days or part of one.
 */
import type {TranslationTable} from '@src/languages/types';

export const horolo = {
    // With dayCount 3, the middle part reads 共3天, followed by the end date.
    oooEventSummaryFullDay: ({summary, dayCount, date}) => `${summary}，共${dayCount}天，至${date}`,
    oooEventSummaryPartialDay: ({summary, timePeriod, date}) => `${summary}，${date} ${timePeriod}`,
} satisfies TranslationTable['horolo'];
