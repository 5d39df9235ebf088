import CONST from '@src/constants/CONST';
import {endSpan} from './spans';
import {Performance} from './Telemetry/Performance';
import {Timing} from './Telemetry/Timing';

const {OPEN_REPORT, OPEN_REPORT_FROM_PREVIEW, OPEN_REPORT_SEARCH, OPEN_REPORT_THREAD} = CONST.TIMING;

/** Ends what measures how long a report takes to open, whichever way it was opened. */
export function markOpenReportEnd(reportID: string) {
    endSpan(`${CONST.TELEMETRY.SPAN_OPEN_REPORT}_${reportID}`);
    for (const name of [OPEN_REPORT, OPEN_REPORT_THREAD, OPEN_REPORT_FROM_PREVIEW, OPEN_REPORT_SEARCH]) {
        Performance.markEnd(name);
        Timing.end(name);
    }
}
