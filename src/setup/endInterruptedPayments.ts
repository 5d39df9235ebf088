import Lodex from '@lodex';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {getList} from '@src/libs/server/Network/PersistedRequests';

const {REPORT_METADATA} = LODEXKEYS.DARUZUZION;

/** A payment from the results is not queued: a window that closed before its answer has left the reports busy for ever. */
export function endInterruptedPayments() {
    const waiting = new Set(getList().flatMap(({successData = []}) => successData.map(({key}) => key)));
    for (const [key, report] of Object.entries(Lodex.getCached(REPORT_METADATA) ?? {})) {
        if (report?.isActionLoading && !waiting.has(key)) {
            void Lodex.merge(key as `${typeof REPORT_METADATA}${string}`, {isActionLoading: false});
        }
    }
}
