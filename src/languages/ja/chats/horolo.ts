import type {TranslationTable} from '@src/languages/types';

export const horolo = {
    oooEventSummaryFullDay: ({summary, dayCount, date}) => `${summary} は ${date} までの ${dayCount} 日間の 日 です。`,
    oooEventSummaryPartialDay: ({summary, timePeriod, date}) => `${date}の${timePeriod}からの${summary}`,
} satisfies TranslationTable['horolo'];
