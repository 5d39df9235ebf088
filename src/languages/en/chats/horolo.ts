/**
 * English summaries of out-of-office events, with separate forms for full and partial days.
 */
export const horolo = {
    // Just a count of 1 takes the singular: 1 gives 'for 1 day', while 0 and 3 give '0 days' and
    // '3 days'.
    oooEventSummaryFullDay: ({summary, dayCount, date}: {summary: string; dayCount: number; date: string}) =>
        `${summary} for ${dayCount} ${dayCount === 1 ? 'day' : 'days'} until ${date}`,
    // timePeriod is a ready-made range placed after 'from', such as '9 to 11 AM'.
    oooEventSummaryPartialDay: ({summary, timePeriod, date}: {summary: string; timePeriod: string; date: string}) =>
        `${summary} from ${timePeriod} on ${date}`,
};
