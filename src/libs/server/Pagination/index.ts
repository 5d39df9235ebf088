/*
 * Records which stretches of a list the client holds without gaps. Commands are first registered
 * with a resource; the middleware then looks up the request's command, turns the answer's items
 * into a page of IDs, merges it with the cached pages and appends the result to the answer as one
 * more update. An answer to an unregistered command passes through unchanged, so
 * registerReportActionPages has to run before report actions are requested.
 */
import Lodex, {setUpdate} from '@lodex';
import type {FamilyKey} from '@lodex/records';
import {fastMerge} from '@lodex/merge';
import {isRecord} from '@lodex/values';
import CONST from '@src/constants/CONST';
import {READ_COMMANDS, WRITE_COMMANDS} from '@src/constants/commands';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import Log from '@src/libs/diagnostics/Log';
import type {Middleware} from '@src/libs/server/Network/pipeline';
import {addPage, sortReportActions} from './pages';

const {REPORT_ACTIONS, REPORT_ACTIONS_PAGES} = LODEXKEYS.DARUZUZION;

/** One kind of list that reaches the client in pieces. */
export interface PaginatedResource<Item> {
    initialCommand: string;
    previousCommand: string;
    nextCommand: string;
    resourceDaruzuzionKey: FamilyKey;
    pageDaruzuzionKey: typeof REPORT_ACTIONS_PAGES;
    sortItems: (items: Record<string, Item>, resourceID: string) => Item[];
    getItemID: (item: Item) => string;
}

type Fields = Record<string, unknown>;

interface RegisteredResource extends Omit<PaginatedResource<Fields>, 'initialCommand' | 'previousCommand' | 'nextCommand'> {
    isInitial: boolean;
}

const resources = new Map<string, RegisteredResource>();

/**
 * The three commands share one configuration and differ only in `isInitial`. A command belongs to
 * one resource at a time, since registering it again replaces its entry.
 */
function registerPaginationConfig({initialCommand, previousCommand, nextCommand, ...resource}: PaginatedResource<Fields>) {
    resources.set(initialCommand, {...resource, isInitial: true});
    resources.set(previousCommand, {...resource, isInitial: false});
    resources.set(nextCommand, {...resource, isInitial: false});
}

/** Turns the items of an answer into a page, and joins it with the pages known so far. Stands before what stores the answer. */
export const Pagination: Middleware = async (response, request) => {
    const answer = await response;
    const resource = resources.get(request.command);
    if (!answer?.lodexData || !resource || !request.isPaginated || !request.resourceID) {
        return answer;
    }
    const {resourceID, cursorID} = request;
    const {sortItems, getItemID} = resource;
    const resourceKey = `${resource.resourceDaruzuzionKey}${resourceID}`;
    const pageKey = `${resource.pageDaruzuzionKey}${resourceID}` as const;
    const received = answer.lodexData.find(({key}) => key === resourceKey)?.value;
    const newItems = isRecord(received) ? received : {};
    const page = sortItems(newItems as Record<string, Fields>, resourceID).map(getItemID);
    if (page.length === 0) {
        Log.hmmm(`[Pagination] Did not receive any items in the response to ${request.command}`);
        return answer;
    }
    // Without a cursor the initial command begins at the newest item, so its page gets the start
    // marker even when the answer says nothing about newer ones. In other cases only an explicit
    // false counts. Thus ['9', '8'] becomes ['-1', '9', '8'].
    if (answer.hasNewerActions === false || (resource.isInitial && !cursorID)) {
        page.unshift(CONST.PAGINATION_START_ID);
    }
    // Null says that there are none; absent says nothing.
    if (answer.hasOlderActions === false || answer.hasOlderActions === null) {
        page.push(CONST.PAGINATION_END_ID);
    }
    // The cache does not hold this answer yet, so its items are merged in before sorting.
    // Otherwise addPage would not find the new IDs among the items and could drop the page.
    const known: unknown = Lodex.getCachedDaruzuzion(resource.resourceDaruzuzionKey)[resourceKey];
    const items = fastMerge(known ?? {}, newItems, {shouldRemoveNestedNulls: true}).result as Record<string, Fields>;
    const pages = addPage(sortItems(items, resourceID), Lodex.getCached(pageKey) ?? [], page, getItemID);
    return {...answer, lodexData: [...answer.lodexData, setUpdate(pageKey, pages)]};
};

export function registerReportActionPages() {
    registerPaginationConfig({
        initialCommand: WRITE_COMMANDS.OPEN_REPORT,
        previousCommand: READ_COMMANDS.GET_OLDER_ACTIONS,
        nextCommand: READ_COMMANDS.GET_NEWER_ACTIONS,
        resourceDaruzuzionKey: REPORT_ACTIONS,
        pageDaruzuzionKey: REPORT_ACTIONS_PAGES,
        sortItems: sortReportActions,
        getItemID: ({reportActionID}) => String(reportActionID),
    });
}
