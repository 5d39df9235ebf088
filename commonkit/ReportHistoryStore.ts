/*
 * Holds one list of actions for each report and adds to it whatever the API delivers. Both ways of
 * fetching, and both ways of inserting a single action, end in one merge, which drops duplicates,
 * sorts, stores the new list and returns it without the hidden actions. The cache itself keeps the
 * hidden ones, because offsets and gaps are worked out from it. Events on the bus can empty it at
 * any time, so the list is looked up anew after each wait.
 */
import type {API} from './API';
import type {PubSub} from './PubSub';

export type HistoryAction = {
    /** Rises with the report's history. */
    sequenceNumber: number;
    reportActionID: string;
    reportActionTimestamp: number;
    shouldShow: boolean;
};

type NumberField = 'sequenceNumber' | 'reportActionTimestamp';

function isHistory(value: unknown): value is HistoryAction[] {
    return Array.isArray(value) && value.every((action) => typeof action === 'object' && action !== null && 'reportActionID' in action);
}

/** Keeps the histories of reports, newest action first, and fetches what it lacks. */
export class ReportHistoryStore {
    private readonly cache = new Map<string, HistoryAction[]>();

    constructor(
        private readonly api: API,
        private readonly bus: typeof PubSub,
    ) {
        if (!api) {
            throw new Error('Cannot instantiate ReportHistoryStore without API');
        }
    }

    /** Fetches what is newer than the known history. */
    async get(reportID: string, shouldIgnoreCache = false): Promise<HistoryAction[]> {
        if (shouldIgnoreCache) {
            this.cache.delete(reportID);
        }
        // Relies on the newest action standing first: its number is the offset. With nothing
        // cached the offset is 0.
        const offset = this.cache.get(reportID)?.[0]?.sequenceNumber ?? 0;
        return this.merge(reportID, await this.fetch(reportID, offset), 'sequenceNumber', 'sequenceNumber');
    }

    /** Fetches the whole history. */
    async getFlatHistory(reportID: string, shouldIgnoreCache = false): Promise<HistoryAction[]> {
        if (shouldIgnoreCache) {
            this.cache.delete(reportID);
        }
        return this.merge(reportID, await this.fetch(reportID), 'reportActionID', 'reportActionTimestamp');
    }

    /** Adds an action that follows the known ones; when some between are missing, they are fetched. */
    async insertIntoCache(reportID: string, action: HistoryAction): Promise<HistoryAction[]> {
        const known = await this.read(reportID);
        // The length stands for how far the history is known, hidden actions included. With three
        // known, an action numbered 3 is merged directly, while one numbered 5 makes get() fetch
        // from the newest known number on.
        return known.length >= action.sequenceNumber
            ? this.merge(reportID, [action], 'sequenceNumber', 'sequenceNumber')
            : this.get(reportID);
    }

    async insertIntoCacheByActionID(reportID: string, action: HistoryAction): Promise<HistoryAction[]> {
        const known = await this.read(reportID);
        return known.some(({reportActionID}) => reportActionID === action.reportActionID)
            ? this.merge(reportID, [action], 'reportActionTimestamp', 'reportActionTimestamp')
            : this.getFlatHistory(reportID);
    }

    /** Each of these events empties the whole cache. */
    bindCacheClearingEvents(eventNames: readonly string[]): void {
        eventNames.forEach((eventName) => this.bus.subscribe(eventName, () => this.cache.clear()));
    }

    filterHiddenActions(actions: readonly HistoryAction[]): HistoryAction[] {
        return actions.filter(({shouldShow}) => shouldShow);
    }

    private fetch(reportID: string, offset?: number): Promise<HistoryAction[]> {
        return new Promise((resolve, reject) => {
            const deferred = this.api
                .getReportHistory(reportID, offset)
                .done((history) => resolve(isHistory(history) ? history : []))
                .fail((jsonCode) => reject(new Error(`Report_GetHistory failed with ${jsonCode}`)));
            // A promise settles only once, so this rejection counts only where neither callback
            // has settled it before; without it the caller could wait forever.
            deferred.settled.then(() => reject(new Error('Report_GetHistory got no reply')), reject);
        });
    }

    private async read(reportID: string): Promise<HistoryAction[]> {
        // An empty list counts as not yet read, so such a report is fetched again.
        if (!this.cache.get(reportID)?.length) {
            await this.getFlatHistory(reportID);
        }
        return this.cache.get(reportID) ?? [];
    }

    private merge(reportID: string, actions: readonly HistoryAction[], identity: keyof HistoryAction, order: NumberField): HistoryAction[] {
        const merged = [...(this.cache.get(reportID) ?? [])];
        const known = new Set(merged.map((action) => action[identity]));
        // Walking backwards while putting each action in front keeps the incoming order: [5, 4, 3]
        // merged into [3, 2] skips 3, then gives [5, 4, 3, 2]. An action already cached wins over
        // an incoming one of the same identity.
        for (const action of actions.toReversed()) {
            if (!known.has(action[identity])) {
                known.add(action[identity]);
                merged.unshift(action);
            }
        }
        merged.sort((a, b) => b[order] - a[order]);
        this.cache.set(reportID, merged);
        return this.filterHiddenActions(merged);
    }
}
