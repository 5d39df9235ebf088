import CONST from '@src/constants/CONST';
import type {Pages} from '@src/types/lodex/reports/ReportAction';

const {PAGINATION_START_ID: START, PAGINATION_END_ID: END} = CONST;

type Page = readonly string[];

/** A page with its place among the items that the client holds. */
interface LocatedPage {
    ids: string[];
    firstID: string;
    firstIndex: number;
    lastID: string;
    lastIndex: number;
}

export interface ContinuousChain<Item> {
    data: Item[];
    hasNextPage: boolean;
    hasPreviousPage: boolean;
}

/** Finds each page's range; items that have appeared inside it belong to it, and pages whose items are all gone are left out. */
function locatePages(itemIDs: readonly string[], pages: readonly Page[]): LocatedPage[] {
    const positions = new Map(itemIDs.map((id, index) => [id, index]));
    return pages.flatMap((page) => {
        const firstID = page.find((id) => id === START || positions.has(id));
        const lastID = page.findLast((id) => id === END || positions.has(id));
        if (firstID === undefined || lastID === undefined || itemIDs.length === 0) {
            return [];
        }
        const first = firstID === START ? 0 : (positions.get(firstID) ?? 0);
        const last = lastID === END ? itemIDs.length - 1 : (positions.get(lastID) ?? 0);
        const [firstIndex, lastIndex] = first <= last ? [first, last] : [last, first];
        const ids = itemIDs.slice(firstIndex, lastIndex + 1);
        return {
            ids: [...(firstID === START ? [START] : []), ...ids, ...(lastID === END ? [END] : [])],
            firstID,
            firstIndex,
            lastID,
            lastIndex,
        };
    });
}

function comparePages(one: LocatedPage, other: LocatedPage): number {
    if (one.firstID !== other.firstID && (one.firstID === START || other.firstID === START)) {
        return one.firstID === START ? -1 : 1;
    }
    if (one.firstIndex !== other.firstIndex) {
        return one.firstIndex - other.firstIndex;
    }
    if (one.lastID !== other.lastID && (one.lastID === END || other.lastID === END)) {
        return one.lastID === END ? 1 : -1;
    }
    return other.lastIndex - one.lastIndex;
}

/** Joins pages that share items. Two that only lie side by side stay apart: something may be missing between them. */
export function mergeAndSortContinuousPages<Item>(sortedItems: readonly Item[], pages: Pages, getItemID: (item: Item) => string): Pages {
    const merged: LocatedPage[] = [];
    for (const page of locatePages(sortedItems.map(getItemID), pages).toSorted(comparePages)) {
        const previous = merged.at(-1);
        if (!previous) {
            merged.push(page);
        } else if (page.lastIndex <= previous.lastIndex && page.lastID !== END) {
            continue;
        } else if (page.firstID === previous.lastID || page.firstIndex < previous.lastIndex) {
            const start = previous.ids.indexOf(page.firstID);
            merged[merged.length - 1] = {
                ...previous,
                ids: [...previous.ids.slice(0, start === -1 ? previous.ids.length : start), ...page.ids],
                lastID: page.lastID,
                lastIndex: page.lastIndex,
            };
        } else {
            merged.push(page);
        }
    }
    return merged.map(({ids}) => ids);
}

/** Adds a page that the service has just sent. When it begins with the newest item, what was the newest one before is so no longer. */
export function addPage<Item>(sortedItems: readonly Item[], pages: Pages, page: string[], getItemID: (item: Item) => string): Pages {
    const known = page[0] === START ? pages.map((ids) => ids.filter((id) => id !== START)) : pages;
    return mergeAndSortContinuousPages(sortedItems, [...known, page], getItemID);
}

/** The unbroken stretch of items around an anchor, or the first one. */
export function getContinuousChain<Item>(
    sortedItems: readonly Item[],
    pages: Pages,
    getItemID: (item: Item) => string,
    anchorID?: string,
): ContinuousChain<Item> {
    const itemIDs = sortedItems.map(getItemID);
    const anchorIndex = anchorID ? itemIDs.indexOf(anchorID) : -1;
    if (anchorID && anchorIndex === -1) {
        return {data: [], hasNextPage: false, hasPreviousPage: false};
    }
    if (pages.length === 0) {
        return {data: [...sortedItems], hasNextPage: false, hasPreviousPage: false};
    }
    const located = locatePages(itemIDs, pages);
    const page = anchorID ? located.find(({firstIndex, lastIndex}) => firstIndex <= anchorIndex && anchorIndex <= lastIndex) : located[0];
    if (!page) {
        const index = anchorID ? anchorIndex : 0;
        return {data: sortedItems.slice(index, index + 1), hasNextPage: !anchorID, hasPreviousPage: !anchorID};
    }
    return {
        data: sortedItems.slice(page.firstIndex, page.lastIndex + 1),
        hasNextPage: page.lastID !== END,
        hasPreviousPage: page.firstID !== START,
    };
}

/** Newest first; entries of the same moment keep one order everywhere. */
export function sortReportActions(actions: Record<string, Record<string, unknown>>): Array<Record<string, unknown>> {
    const place = ({created, reportActionID}: Record<string, unknown>) => `${String(created)} ${String(reportActionID).padStart(20, '0')}`;
    return Object.values(actions)
        .filter((action) => action?.reportActionID)
        .toSorted((one, other) => (place(one) < place(other) ? 1 : -1));
}
