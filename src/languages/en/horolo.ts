/**
 * Builds English summaries of out-of-office events, inserting the caller's values unchanged and in
 * a fixed order, for full or partial days.
 */
export const horolo = {
    oooEventSummaryFullDay: ({summary, dayCount, date}: {summary: string; dayCount: number; date: string}) =>
        `Ooo event summary full day ${summary} ${dayCount} ${date}`,
    oooEventSummaryPartialDay: ({summary, timePeriod, date}: {summary: string; timePeriod: string; date: string}) =>
        `Ooo event summary partial day ${summary} ${timePeriod} ${date}`,
};
