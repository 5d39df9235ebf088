/*
 * Picks the chats and people that a search field offers for a typed text, and times that work. The
 * exported function starts the timers and runs the filter inside a traced step, which hands it a
 * callback for noting what was found. A blank text takes a short path through the recent chats.
 * Any other text goes through the shared option filter, then a reordering by name, then the cut to
 * the limit.
 */
import {partition} from 'es-toolkit';
import CONST from '@src/constants/CONST';
import {Performance} from '@src/libs/diagnostics/Telemetry/Performance';
import {Timing} from '@src/libs/diagnostics/Telemetry/Timing';
import {traceStep} from '@src/libs/diagnostics/traceStep';
import type {Note} from '@src/libs/diagnostics/traceStep';
import {filterAndOrderOptions, isFamiliar, isSearchStringMatch} from '@src/libs/reports/OptionListUtils';
import type {getSearchOptions, OptionData} from '@src/libs/reports/OptionListUtils';

const {SEARCH_FILTER_OPTIONS} = CONST.TIMING;
const LIMIT = 20;

type Options = ReturnType<typeof getSearchOptions>;

function filter(options: Options, text: string, countryCode: number, note: Note): OptionData[] {
    // A text of blanks alone counts as empty. This path returns before the cut, so its list may be
    // longer than LIMIT.
    if (!text.trim()) {
        note('Filter options completed (empty query path)');
        return options.recentReports.filter(isFamiliar);
    }
    const {recentReports, personalDetails, userToInvite} = filterAndOrderOptions(options, text, countryCode, {
        sortByReportTypeInSearch: true,
        preferChatRoomsOverThreads: true,
    });
    // What is called so comes first: the addresses of a whole company may hold the name of its chat
    const words = text.trim().split(/\s+/);
    // Each word is tested by itself, so their order in the name doesn't matter. An option without
    // a text is tested as an empty name.
    const isCalledSo = ({text: name = ''}: OptionData) => words.every((word) => isSearchStringMatch(word, name));
    const all = [...recentReports, ...personalDetails, ...(userToInvite ? [userToInvite] : [])];
    // Both halves keep the order they came in, so the earlier ranking still holds within each. The
    // cut has to come last: a name match in 21st place would otherwise be lost.
    const found = partition(all, isCalledSo).flat().slice(0, LIMIT);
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
    // The result is returned from inside the try, so the timers also stop when the filter throws.
    try {
        return traceStep('Filter options', facts, (note) => filter(options, text, countryCode, note));
    } finally {
        Timing.end(SEARCH_FILTER_OPTIONS);
        Performance.markEnd(SEARCH_FILTER_OPTIONS);
    }
}
