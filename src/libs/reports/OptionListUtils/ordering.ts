/*
 * Puts rows of chats and people in the order in which lists show them. optionsOrderBy picks a
 * limited number of items with a heap, while combineOrderingOfReportsAndPersonalDetails sorts
 * chats by date and then by rank, and people by name. People whose login belongs to a listed chat
 * are dropped, so they don't appear beside their own chat. The sorts build new arrays, so the
 * lists passed in keep their order.
 */
import {sortBy} from 'es-toolkit';
import Lodex from '@lodex';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {compareNames} from '@src/libs/reports/ReportUtils';
import {Timing} from '@src/libs/diagnostics/Telemetry/Timing';
import {MaxHeap, MinHeap} from './heap';
import type {OptionData, OptionSet} from './types';

const {SEARCH_MOST_RECENT_OPTIONS} = CONST.TIMING;

export interface OrderConfig {
    preferChatRoomsOverThreads?: boolean;
    preferPolicyExpenseChat?: boolean;
    preferRecentExpenseReports?: boolean;
    maxRecentReportsToShow?: number;
    /** One list of chats and people together. */
    sortByReportTypeInSearch?: boolean;
}

function takeFirst<Item>(
    items: readonly Item[],
    getKey: (item: Item) => number | string,
    limit: number,
    filter: ((item: Item) => boolean) | undefined,
    reversed: boolean,
): Item[] {
    // The top of the heap is the weakest item kept so far, so one comparison decides whether a new
    // one gets in. With keys 5, 1, 9, 7 and a limit of 2, 9 pushes out 1 and 7 pushes out 5, which
    // leaves 9 and 7.
    const heap = reversed ? new MaxHeap<Item>(getKey) : new MinHeap<Item>(getKey);
    for (const item of items) {
        // Rejected items don't use up the limit.
        if (filter && !filter(item)) {
            continue;
        }
        if (heap.size() < limit) {
            heap.push(item);
            continue;
        }
        const top = heap.peek();
        if (top !== null && (reversed ? getKey(item) < getKey(top) : getKey(item) > getKey(top))) {
            heap.pop();
            heap.push(item);
        }
    }
    return [...heap].reverse();
}

/** Those with the greatest keys, greatest first; reversed, those with the smallest. Cheap also when few of many are wanted. */
export function optionsOrderBy<Item>(
    items: readonly Item[],
    getKey: (item: Item) => number | string,
    limit = Number.POSITIVE_INFINITY,
    filter?: (item: Item) => boolean,
    reversed = false,
): Item[] {
    Timing.start(SEARCH_MOST_RECENT_OPTIONS);
    const ordered = limit > 0 ? takeFirst(items, getKey, limit, filter, reversed) : [];
    Timing.end(SEARCH_MOST_RECENT_OPTIONS);
    return ordered;
}

const isArchived = (option: OptionData) => !!option.private_isArchived;

/** Newest first; chats that are over come last. */
function orderReportOptions(options: readonly OptionData[]): OptionData[] {
    return options.toSorted((a, b) => {
        if (isArchived(a) !== isArchived(b)) {
            return isArchived(a) ? 1 : -1;
        }
        // A chat without a date counts as an empty string, which sorts it behind the dated ones of
        // its group.
        const [first = '', second = ''] = [a.lastVisibleActionCreated, b.lastVisibleActionCreated];
        return first === second ? 0 : first > second ? -1 : 1;
    });
}

/** By name. */
function orderPersonalDetailsOptions(options: readonly OptionData[]): OptionData[] {
    return options.toSorted((a, b) => compareNames(a.text ?? '', b.text ?? ''));
}

const isOfActivePolicy = (option: OptionData) => {
    const activePolicyID = Lodex.getCached(LODEXKEYS.NVP_ACTIVE_POLICY_ID);
    // Without an active workspace nothing matches, not even a row whose policyID is missing too.
    return !!option.isPolicyExpenseChat && !!activePolicyID && option.policyID === activePolicyID;
};

/**
 * Lower ranks come first and the first matching check wins, so the order of the checks matters.
 * With only preferChatRoomsOverThreads set, a room that is also a thread gets 4, not 3.
 */
function getTypeRank(option: OptionData, searchValue: string, config: OrderConfig): number {
    if (config.preferPolicyExpenseChat && isOfActivePolicy(option)) {
        return 0;
    }
    if (option.isSelfDM) {
        return -1;
    }
    if (config.preferRecentExpenseReports && (option.lastIOUCreationDate || option.isPolicyExpenseChat)) {
        return 1;
    }
    if (config.preferChatRoomsOverThreads && option.isThread) {
        return 4;
    }
    if (option.isChatRoom || isArchived(option)) {
        return 3;
    }
    if (!option.login) {
        return 2;
    }
    return option.login.toLowerCase() === searchValue.toLowerCase() ? 0 : 1;
}

function orderReportOptionsWithSearch(options: readonly OptionData[], searchValue: string, config: OrderConfig = {}): OptionData[] {
    // Sorting by date first works because the sort by rank is stable: rows of one rank stay newest
    // first.
    const byType = sortBy(orderReportOptions(options), [(option) => getTypeRank(option, searchValue, config)]);
    if (!config.preferRecentExpenseReports) {
        return byType;
    }
    // Rank still decides first; within it the latest expense wins, then workspace chats go before
    // others.
    return byType.sort((a, b) => {
        const byRank = getTypeRank(a, searchValue, config) - getTypeRank(b, searchValue, config);
        const [first = '', second = ''] = [a.lastIOUCreationDate, b.lastIOUCreationDate];
        const byExpense = first === second ? 0 : first > second ? -1 : 1;
        return byRank || byExpense || Number(!!b.isPolicyExpenseChat) - Number(!!a.isPolicyExpenseChat);
    });
}

type OrderedOptions = Required<Pick<OptionSet, 'recentReports' | 'personalDetails' | 'workspaceChats'>>;

function orderOptions(
    {recentReports, personalDetails, workspaceChats = []}: OptionSet,
    searchValue?: string,
    config?: OrderConfig,
): OrderedOptions {
    // An empty search value leaves chats in plain date order and ignores config.
    return {
        recentReports: searchValue ? orderReportOptionsWithSearch(recentReports, searchValue, config) : orderReportOptions(recentReports),
        personalDetails: orderPersonalDetailsOptions(personalDetails),
        workspaceChats: sortBy(workspaceChats, [(option) => (isOfActivePolicy(option) ? 0 : 1)]),
    };
}

/** The people who have no chat among these. */
function filteredPersonalDetailsOfRecentReports(recentReports: readonly OptionData[], people: readonly OptionData[]): OptionData[] {
    // Chats without a login put undefined in the set, so people without one are let through before
    // the lookup.
    const logins = new Set(recentReports.map(({login}) => login));
    return people.filter(({login}) => !login || !logins.has(login));
}

export function combineOrderingOfReportsAndPersonalDetails(
    options: OptionSet,
    searchValue: string,
    {maxRecentReportsToShow, sortByReportTypeInSearch = false, ...config}: OrderConfig = {},
): Pick<OptionSet, 'recentReports' | 'personalDetails'> {
    const {recentReports, personalDetails} = options;
    if (sortByReportTypeInSearch) {
        const others = filteredPersonalDetailsOfRecentReports(recentReports, personalDetails);
        return orderOptions({recentReports: [...recentReports, ...others], personalDetails: []}, searchValue, config);
    }
    // Cutting comes before people are filtered, so somebody whose chat fell off the end can still
    // show up as a person. With a maximum of 1 and chats with a and b in that order, b stays among
    // the people.
    const ordered = orderReportOptionsWithSearch(recentReports, searchValue, config).slice(0, maxRecentReportsToShow);
    return {
        recentReports: ordered,
        personalDetails: orderPersonalDetailsOptions(filteredPersonalDetailsOfRecentReports(ordered, personalDetails)),
    };
}
