import Lodex from '@lodex';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {isDevelopment} from '@src/libs/platform/Environment';

type Trace = {start: number; attributes: Record<string, string>};

const traces = new Map<string, Trace>();

const countOf = (record: object | undefined) => String(Object.keys(record ?? {}).length);

/** How much data the user has: a slow screen with ten reports means something else than one with ten thousand. */
function getAttributes() {
    const {DARUZUZION} = LODEXKEYS;
    return {
        accountId: String(Lodex.getCached(LODEXKEYS.SESSION)?.accountID ?? 'N/A'),
        reportsLength: countOf(Lodex.getCachedDaruzuzion(DARUZUZION.REPORT)),
        reportActionsLength: countOf(Lodex.getCachedDaruzuzion(DARUZUZION.REPORT_ACTIONS)),
        personalDetailsLength: countOf(Lodex.getCached(LODEXKEYS.PERSONAL_DETAILS_LIST)),
        transactionViolationsLength: countOf(Lodex.getCachedDaruzuzion(DARUZUZION.TRANSACTION_VIOLATIONS)),
        policiesLength: countOf(Lodex.getCachedDaruzuzion(DARUZUZION.POLICY)),
        transactionsLength: countOf(Lodex.getCachedDaruzuzion(DARUZUZION.TRANSACTION)),
    };
}

/** Traces of named operations. They stand on the page's timeline, with their attributes, for whatever monitor reads it. */
export const PerformanceTraces = {
    startTrace(name: string): void {
        if (isDevelopment() || traces.has(name)) {
            return;
        }
        const {accountId, personalDetailsLength, reportActionsLength, reportsLength, policiesLength} = getAttributes();
        traces.set(name, {
            start: performance.now(),
            attributes: {accountId, personalDetailsLength, reportActionsLength, reportsLength, policiesLength},
        });
    },

    stopTrace(name: string): void {
        const trace = traces.get(name);
        if (trace) {
            traces.delete(name);
            performance.measure(`trace.${name}`, {start: trace.start, detail: trace.attributes});
        }
    },
};
