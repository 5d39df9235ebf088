import CONST from '@src/constants/CONST';
import {Performance} from '@src/libs/diagnostics/Telemetry/Performance';
import {Timing} from '@src/libs/diagnostics/Telemetry/Timing';
import {traceStep} from '@src/libs/diagnostics/traceStep';
import type {Note} from '@src/libs/diagnostics/traceStep';
import {filterAndOrderOptions} from '@src/libs/reports/OptionListUtils';
import type {getSearchOptions, OptionData} from '@src/libs/reports/OptionListUtils';

const {SEARCH_FILTER_OPTIONS} = CONST.TIMING;
const LIMIT = 20;

type Options = ReturnType<typeof getSearchOptions>;

function filter(options: Options, text: string, countryCode: number, note: Note): OptionData[] {
    if (!text.trim()) {
        note('Filter options completed (empty query path)');
        return options.recentReports;
    }
    const {recentReports, personalDetails, userToInvite} = filterAndOrderOptions(options, text, countryCode, {
        sortByReportTypeInSearch: true,
        preferChatRoomsOverThreads: true,
    });
    const found = [...recentReports, ...personalDetails, ...(userToInvite ? [userToInvite] : [])].slice(0, LIMIT);
    note('Filter options completed (search path)', {
        recentReportsCount: recentReports.length,
        personalDetailsCount: personalDetails.length,
        hasUserToInvite: !!userToInvite,
        resultCount: found.length,
    });
    return found;
}

/** The chats and people that a search field offers for a text; without one, all recent chats. */
export function filterRouterOptions(options: Options, text: string, countryCode: number): OptionData[] {
    Timing.start(SEARCH_FILTER_OPTIONS);
    Performance.markStart(SEARCH_FILTER_OPTIONS);
    const facts = {queryLength: text.length, queryTrimmed: text.trim(), recentReportsCount: options.recentReports.length};
    try {
        return traceStep('Filter options', facts, (note) => filter(options, text, countryCode, note));
    } finally {
        Timing.end(SEARCH_FILTER_OPTIONS);
        Performance.markEnd(SEARCH_FILTER_OPTIONS);
    }
}
