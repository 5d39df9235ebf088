import type {TranslationTable} from '@src/languages/types';

export const horolo = {
    oooEventSummaryFullDay: ({summary, dayCount, date}) => `${summary} dla ${dayCount} ${dayCount === 1 ? 'dzień' : 'dni'} do ${date}`,
    oooEventSummaryPartialDay: ({summary, timePeriod, date}) => `${summary} z ${timePeriod} dnia ${date}`,
} satisfies TranslationTable['horolo'];
